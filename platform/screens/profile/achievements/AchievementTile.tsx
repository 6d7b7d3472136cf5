/*
 * Draws one tile of the achievements box, a value above its label. The index decides on the
 * dividing line and on the style for that place, while colours and further styles come from the
 * configuration, which is read once as the module loads.
 */
import { StyleSheet, View } from 'react-native';
import { Text } from '@/platform/components/elementary/Text';
import { colors } from '@/platform/config/assets';
import { platformConfigStore } from '@/platform/config/store';
import type { MessageKey } from '@/platform/config/types/constants/values';
import { useTranslations } from '@/platform/translations/useTranslations';
import { IS_TABLET_SCREEN } from '@/platform/utils/responsive/screenConstants';

/**
 * The index names a fixed place and is no running count: when tile 3 is left out, tile 4 keeps its
 * number and with it its style.
 */
type Props = { index: 1 | 2 | 3 | 4; name: string; value?: number | string | null; label?: MessageKey; testID: string };

const { labelColor } = platformConfigStore.platformConstants['user-profile'].achievementsSection.tile;
const look = platformConfigStore.platformStyles['user-profile'].achievements;
/** Only phones have a second row, which the first two tiles are set off from. */
const places = {
  1: IS_TABLET_SCREEN ? undefined : look?.first,
  2: IS_TABLET_SCREEN ? undefined : look?.second,
  3: look?.third,
  4: undefined,
};

/**
 * A value that is null, undefined or 0 shows as 0, while a text such as "3 / 10" is shown
 * unchanged.
 */
export function AchievementTile({ index, name, value, label, testID }: Props) {
  const { f } = useTranslations();
  // The line lies at the end edge of a tile. On a phone, where the tiles wrap, only tile 1 has it;
  // on a tablet tiles 1 and 2 do.
  const hasLine = index === 1 || (index === 2 && IS_TABLET_SCREEN);
  return (
    <View style={[styles.tile, look?.tile.item, hasLine && styles.line, places[index]]} testID={`${testID}-item${index}`}>
      <Text type="heading-xs" color="accent1" testID={`${testID}-${name}`}>
        {value || 0}
      </Text>
      <Text type="body-small" color={labelColor} style={styles.label} testID={`${testID}-${name}-label`}>
        {label && f(label, { quantity: Number(value) })}
      </Text>
    </View>
  );
}

const styles = StyleSheet.create({
  tile: { alignItems: 'center', justifyContent: 'center', borderColor: colors.borderDark },
  line: { borderEndWidth: 1 },
  label: { textAlign: 'center' },
});
