/*
 * Lists terms as rows under a translated title, with a link beside the title when the caller can
 * clear them. A press hands the row's own term to `onLinkPress`; the list keeps no state and
 * leaves opening and clearing to its caller. The searched text goes on to the rows, which make the
 * matching parts stand out.
 */
import { StyleSheet, View } from 'react-native';
import { Link } from '@/platform/components/elementary/Link';
import { Text } from '@/platform/components/elementary/Text';
import { platformConfigStore } from '@/platform/config/store';
import type { MessageKey } from '@/platform/config/types/constants/values';
import { useTranslations } from '@/platform/translations/useTranslations';
import { SearchLink } from './SearchLink';
import { SIDE } from './layout';

const look = platformConfigStore.platformStyles.search['links-list'];
const font = platformConfigStore.platformFonts.search['links-list'].title;

type Props = {
  /**
   * Shown in the given order. Terms may repeat, since the row keys carry the index: `oil 0` and
   * `oil 2`.
   */
  items: readonly string[];
  onLinkPress: (title: string) => void;
  headerTitle: MessageKey;
  /**
   * Has an effect only along with `onClearAll`, which decides whether the link is there at all.
   */
  buttonTitle?: MessageKey;
  onClearAll?: () => void;
  /**
   * Left out for recent and trending terms, where nothing has been typed yet; the titles then stay
   * plain.
   */
  searchValue?: string;
  testID?: string;
};

/** Terms to search for, under a title */
export function LinksList({ items, onLinkPress, headerTitle, buttonTitle, onClearAll, searchValue, testID = '' }: Props) {
  const { f } = useTranslations();
  return (
    <View style={[styles.list, look.container]} testID={testID}>
      <View style={styles.header}>
        <Text type={font} accessibilityRole="header" style={[styles.title, look.title]} testID={`${testID}-title`}>
          {f(headerTitle)}
        </Text>
        {onClearAll && (
          <Link
            type="primary"
            label={buttonTitle && f(buttonTitle)}
            fontType={look.clearButtonFontType}
            color={look.clearButtonColorName}
            onPress={onClearAll}
            testID={`${testID}-button`}
          />
        )}
      </View>
      {items.map((item, index) => (
        <SearchLink
          key={`${item} ${index}`}
          title={item}
          onLinkPress={onLinkPress}
          searchValue={searchValue}
          testID={`${testID}-link-${index}`}
        />
      ))}
    </View>
  );
}

const styles = StyleSheet.create({
  list: { paddingHorizontal: SIDE, paddingVertical: 16 },
  header: { flexDirection: 'row', alignItems: 'center', justifyContent: 'space-between', gap: 16, marginBottom: 4 },
  title: { flexShrink: 1 },
});
