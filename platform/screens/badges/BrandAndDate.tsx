/*
 * Shows the brand and the date of an achievement, side by side when the name is short and stacked
 * when it is long. Either part may be missing, and with neither of them nothing is rendered, not
 * even an empty block that would take up a gap in the parent.
 */
import { StyleSheet, View } from 'react-native';
import { Icon } from '@/platform/components/elementary/Icon';
import { Text } from '@/platform/components/elementary/Text';
import { colors } from '@/platform/config/assets';
import { platformConfigStore } from '@/platform/config/store';
import type { Achievement } from '@/platform/constants/routeParams';
import { useSessionContext } from '@/platform/storage/SessionContext';
import { getLocalizedDate } from '@/platform/utils/dates/format';

const { showBrandName, achievementBrandNameDateColor: color } = platformConfigStore.platformConstants['badge-details'];
const { brandAndDateLabel: font = 'body-small-bold' } = platformConfigStore.platformFonts['badge-details'];

/** Longer names leave no room for the date beside them. */
const LONG_NAME = 16;

/** Who gives the achievement, and when it was earned */
export function BrandAndDate({ item: { brand, achievementDate } }: { item: Achievement }) {
  // While the session has no language, the date's text stays empty beside its icon.
  const { language } = useSessionContext().sessionState;
  // With `showBrandName` off, the name counts as missing in all that follows, layout included.
  const name = showBrandName ? brand?.name : undefined;
  if (!name && !achievementDate) return null;
  // 'Solvane' has 7 characters and stands beside the date, while a name of 16 goes above it. No
  // name counts as length 0, so a lone date uses the line layout.
  const isBeside = (name?.length ?? 0) < LONG_NAME;
  return (
    <View style={[styles.block, isBeside && styles.line]}>
      {name && (
        <Text type={font} color={color} style={styles.text}>
          {name}
        </Text>
      )}
      {name && isBeside && achievementDate && (
        <Text type="body-small-bold" color={color}>
          •
        </Text>
      )}
      {achievementDate && (
        <View style={styles.line}>
          <Icon.SVG name="BadgeCheck" style={{ color: color && colors[color] }} />
          <Text type={font} color={color} testID="badge-details-date">
            {language && getLocalizedDate(language, achievementDate).format()}
          </Text>
        </View>
      )}
    </View>
  );
}

const styles = StyleSheet.create({
  block: { alignItems: 'center', gap: 4 },
  line: { flexDirection: 'row', alignItems: 'center', gap: 8 },
  text: { textAlign: 'center' },
});
