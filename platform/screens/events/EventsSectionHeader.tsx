/*
 * Draws the title of a day on a white ground that spans the full width, so that cards scrolling
 * under a stuck header stay hidden. The title is exposed to screen readers as a header.
 */
import { StyleSheet, View } from 'react-native';
import { Separator } from '@/platform/components/elementary/Separator';
import { Text } from '@/platform/components/elementary/Text';
import { colors } from '@/platform/config/assets';
import { platformConfigStore } from '@/platform/config/store';
import { IS_TABLET_SCREEN } from '@/platform/utils/responsive/screenConstants';

const { sectionHeader: font } = platformConfigStore.platformFonts['events-list'];
/**
 * The list reads the same setting to draw lines between rows. When it is off, the line stands
 * beside the date instead, so just one of the two kinds appears.
 */
const { showSectionSeparator } = platformConfigStore.platformConstants['events-list'];
const look = platformConfigStore.platformStyles['events-list'];

/** The date above its events */
export const EventsSectionHeader = ({ title }: { title: string }) => (
  // While it sticks, no event shows through its margin.
  <View style={styles.ground}>
    <View style={[styles.header, look.sectionHeaderWrapper]}>
      <Text type={font} accessibilityRole="header" style={look.sectionHeader}>
        {title}
      </Text>
      {!showSectionSeparator && <Separator style={look.sectionHeaderLine} />}
    </View>
  </View>
);

const styles = StyleSheet.create({
  ground: { backgroundColor: colors.primaryWhite },
  header: {
    flexDirection: 'row',
    gap: 16,
    paddingHorizontal: IS_TABLET_SCREEN ? 48 : 24,
  },
});
