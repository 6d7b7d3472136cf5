import type { ReactNode } from 'react';
import { type StyleProp, StyleSheet, View, type ViewStyle } from 'react-native';
import { Bundle } from '@/platform/api/generated/schema';
import { platformConfigStore } from '@/platform/config';
import { PointsMetadata } from '../cards/PointsMetadata';

const { showPointsPlusIcon, iconsGap = 24 } = platformConfigStore.platformConstants.header['header-details'];

/** What the headers of detail screens know of the shown item */
export type MarkedItem = { id: string; uuid?: string | null; points?: number | null; commentCount?: number | null };

type Props = {
  item?: MarkedItem | null;
  bundle?: Bundle;
  color: string;
  showPoints?: boolean;
  style?: StyleProp<ViewStyle>;
  testID: string;
  children?: ReactNode;
};

/** What an item is worth, and what can be done with it */
export const ItemMarks = ({ item, bundle, color, showPoints = true, style, testID, children }: Props) => (
  <View style={[styles.marks, style]}>
    {showPoints && (
      <PointsMetadata
        value={item?.points}
        showPlusIcon={bundle === Bundle.LearningPath && showPointsPlusIcon}
        color={color}
        testID={`${testID}-points-icon`}
      />
    )}
    {children}
  </View>
);

const styles = StyleSheet.create({ marks: { flexDirection: 'row', alignItems: 'center', gap: iconsGap } });
