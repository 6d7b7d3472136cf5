/*
 * Opens a popup with the sort orders of the current list and passes the chosen one to the filters
 * context. The choice isn't kept here: the context's sorting comes back on a later render and
 * decides which row is checked. Only the open state of the popup is local.
 */
import { StyleSheet, View } from 'react-native';
import { withSortButtonAnalyticsContext } from '@/platform/analytics/wrappers/listingControls';
import { OptionKeys } from '@/platform/components/dialogs/OptionKeys';
import { Popup } from '@/platform/components/dialogs/Popup';
import { Icon } from '@/platform/components/elementary/Icon';
import { Text } from '@/platform/components/elementary/Text';
import { TouchableOpacity } from '@/platform/components/elementary/TouchableOpacity';
import { platformConfigStore } from '@/platform/config/store';
import { useFiltersContext } from '@/platform/filters/FiltersContext';
import { listings, type SortItem } from '@/platform/filters/listings';
import { useTranslations } from '@/platform/translations/useTranslations';
import { useStateSwitcher } from '@/platform/utils/useStateSwitcher';
import { ControlOutlined, iconColor } from './ControlOutlined';
import type { ControlProps } from './FilterButton';

const { text } = platformConfigStore.platformFonts.filter['sort-popup'];
/**
 * Shared by the row style and the height of the popup's content, which must agree: five orders
 * make a content of 5 * 45 = 225.
 */
const ROW_HEIGHT = 45;

/**
 * The control's own press just opens the popup, so the inherited onPress is replaced by one that
 * receives the chosen item.
 */
type Props = Omit<ControlProps, 'onPress'> & {
  /** Called with the choice once it is made */
  onPress?: (item: SortItem) => void;
};

/** Offers the orders of the list around. */
export function SortButton({ onPress, disabled, labelFontType, style, testID = '' }: Props) {
  const { f } = useTranslations();
  const { filterId, sorting, updateSorting } = useFiltersContext();
  const [isOpen, open, close] = useStateSwitcher(false);
  // A list without sort items gives an empty popup of height 0. The filterId itself must be a key
  // of listings, since reading sortItems of a missing entry throws.
  const items = listings[filterId].sortItems ?? [];

  // Updates the context and closes the popup before it tells the caller. Pressing the row that is
  // already checked takes the same path, so onPress can report an unchanged order.
  const choose = (item: SortItem) => {
    updateSorting(item.sorting);
    close();
    onPress?.(item);
  };
  return (
    <Popup
      isVisible={isOpen}
      onClose={close}
      label={f('common.sorting')}
      contentStyle={{ height: items.length * ROW_HEIGHT }}
      content={
        <OptionKeys>
          {items.map((item) => {
            // Field and direction must both match, because two items may sort by the same field in
            // opposite directions. While the context has no sorting, undefined matches no item
            // that names its field.
            const isChosen = sorting?.by === item.sorting.by && sorting?.dir === item.sorting.dir;
            return (
              <TouchableOpacity
                key={item.titleKey}
                accessibilityRole="radio"
                aria-checked={isChosen}
                onPress={() => choose(item)}
                style={styles.row}
                testID={`${testID}-${item.sorting.by}-${item.sorting.dir}`}
              >
                <Text type={text} color="primaryBlack" numberOfLines={1} style={styles.label}>
                  {f<string>(item.titleKey)}
                </Text>
                {isChosen && <Icon.ColorSVG name="Check" />}
              </TouchableOpacity>
            );
          })}
        </OptionKeys>
      }
    >
      <ControlOutlined
        label={f('common.sorting')}
        endIcon={
          <View style={isOpen && styles.turned}>
            <Icon.ColorSVG name="ArrowSort" style={{ width: 16, height: 16, stroke: iconColor(disabled) }} />
          </View>
        }
        fontType={labelFontType}
        aria-expanded={isOpen}
        disabled={disabled}
        onPress={open}
        style={style}
        testID={testID}
      />
    </Popup>
  );
}

export const SortButtonAE = withSortButtonAnalyticsContext<SortItem, Props>(SortButton);

const styles = StyleSheet.create({
  row: { height: ROW_HEIGHT, flexDirection: 'row', alignItems: 'center', justifyContent: 'space-between', paddingHorizontal: 16 },
  label: { flexShrink: 1 },
  turned: { transform: [{ rotate: '180deg' }] },
});
