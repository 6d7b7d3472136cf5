/*
 * Shows the current filter as a link that opens a dialog with all filters. Names are translated
 * once into options, which serve both the link and the dialog. Whether the dialog is open is local
 * state, while the chosen filter belongs to the caller, who learns of a new choice through
 * onLocationChanged.
 */
import { StyleSheet, View } from 'react-native';
import { BottomSelectionDialog } from '@/platform/components/dialogs/BottomSelectionDialog';
import { Link } from '@/platform/components/elementary/Link';
import { Text } from '@/platform/components/elementary/Text';
import { colors } from '@/platform/config/assets';
import { isRightToLeft } from '@/platform/device/layoutDirection';
import { useTranslations } from '@/platform/translations/useTranslations';
import { useInternetContext } from '@/platform/utils/InternetContext';
import { useStateSwitcher } from '@/platform/utils/useStateSwitcher';

/** The name is a key of the texts. */
type Option = { id: string; name: string };

/**
 * The selected filter is looked up by id among the filters, so it should be one of them; otherwise
 * the link has an empty label.
 */
type Props = { selectedFilter: Option; filters: readonly Option[]; onLocationChanged: (id: string) => void; testID?: string };

/** Whose posts are shown */
export function FilterButton({ selectedFilter, filters, onLocationChanged, testID }: Props) {
  const { f } = useTranslations();
  // Without a connection the link is disabled, so the dialog cannot be opened from it.
  const { isInternetReachable } = useInternetContext();
  const [isOpen, open, close] = useStateSwitcher(false);
  const options = filters.map(({ id, name }) => ({ id, name: f(name) }));
  // The colon is added by hand below, ahead of the title in right-to-left layouts and after it in
  // the others.
  const title = f('pages.socialFeed.filters.title');
  return (
    <View style={styles.row}>
      <Text type="body-bold-caps" color="whiteAbsolute">
        {isRightToLeft() ? `:${title}` : `${title}:`}
      </Text>
      <Link
        label={options.find(({ id }) => id === selectedFilter.id)?.name ?? ''}
        type="secondary"
        fontType="body-bold-caps"
        color="accent1"
        disabledColor="primary3"
        disabled={!isInternetReachable}
        hideTextDecorationLine
        style={[styles.selected, !isInternetReachable && styles.inactive]}
        onPress={open}
        testID={testID}
      />
      <BottomSelectionDialog
        visible={isOpen}
        onClose={close}
        selectionItems={options}
        initialIndex={0}
        onConfirm={(item) => item?.id && onLocationChanged(item.id)}
        testID={testID && `${testID}-options`}
      />
    </View>
  );
}

/**
 * The inactive style follows selected in the link's style array, so its border colour replaces the
 * accent while offline and the width stays 2.
 */
const styles = StyleSheet.create({
  row: { flexDirection: 'row', alignItems: 'center', gap: 8 },
  selected: { borderBottomWidth: 2, borderColor: colors.accent1 },
  inactive: { borderColor: colors.primary3 },
});
