/*
 * Wraps the recent badges in a centred block of full width and hands on whatever else the caller
 * passes. `style` lands on the outer block, `sectionStyle` on the title and badges inside.
 */
import type { ComponentProps } from 'react';
import { type StyleProp, StyleSheet, View, type ViewStyle } from 'react-native';
import { platformConfigStore } from '@/platform/config/store';
import { rootTestID as profileTestID } from '@/platform/screens/profile/UserProfileContext';
import { IS_TABLET_SCREEN } from '@/platform/utils/responsive/screenConstants';
import { RecentBadges } from './RecentBadges';

type Props = Omit<ComponentProps<typeof RecentBadges>, 'testID'> & {
  /** Style of the title and the badges together */
  sectionStyle?: StyleProp<ViewStyle>;
  /**
   * Start of the test id. The finished id is built from it below, so callers can't pass `testID`
   * itself.
   */
  rootTestID?: string;
};

/**
 * Undefined on a platform without this entry, which a style array skips.
 */
const look = platformConfigStore.platformStyles['user-profile']['recent-badges']?.['recent-badges-section'];

/** The latest badges as a block of their own */
export const RecentBadgeSection = ({ rootTestID = profileTestID, style, sectionStyle, ...badges }: Props) => (
  <View style={[styles.block, style]}>
    <RecentBadges {...badges} style={[styles.section, look?.section, sectionStyle]} testID={`${rootTestID}-recent-badges`} />
  </View>
);

const styles = StyleSheet.create({
  block: { width: '100%', alignItems: 'center' },
  section: { width: '100%', marginBottom: IS_TABLET_SCREEN ? 50 : 42 },
});
