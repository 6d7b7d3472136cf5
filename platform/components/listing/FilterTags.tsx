import { ScrollView, type StyleProp, StyleSheet, View, type ViewStyle } from 'react-native';
import { Icon } from '@/platform/components/elementary/Icon';
import { Text } from '@/platform/components/elementary/Text';
import { TouchableOpacity } from '@/platform/components/elementary/TouchableOpacity';
import { colors } from '@/platform/config/assets';
import { platformConfigStore } from '@/platform/config/store';
import type { FilterTag as Tag } from '@/platform/filters/facets';
import { useTranslations } from '@/platform/translations/useTranslations';
import { ClearAllButtonAE } from './ClearAllButton';

const { text } = platformConfigStore.platformFonts.filter['filter-tag'];
const look = platformConfigStore.platformStyles.filter['filter-tag'].container;

type TagProps = { tag: Tag; onDelete: (tag: Tag) => void; disabled?: boolean; testID?: string };

export function FilterTag({ tag, onDelete, disabled, testID }: TagProps) {
  const { translateIfPossible } = useTranslations();
  return (
    <TouchableOpacity hitSlop={2} disabled={disabled} onPress={() => onDelete(tag)} style={[styles.tag, look]} testID={testID}>
      <Text type={text} color={disabled ? 'inactive1' : 'primaryBlack'} numberOfLines={1} style={styles.label}>
        {translateIfPossible(tag.labelKey, tag.label)}
      </Text>
      <Icon.SVG name="Delete" />
    </TouchableOpacity>
  );
}

type Props = {
  items: readonly Tag[];
  onTap: (tag: Tag) => void;
  onClear?: () => void;
  disabled?: boolean;
  /** Whether the tags stand in one row that scrolls, not in several */
  isScrollable?: boolean;
  showClearButton?: boolean;
  style?: StyleProp<ViewStyle>;
  testID?: string;
};

/** The filters in use, each of which a press takes away */
export function FilterTags({ items, onTap, onClear, disabled, isScrollable, showClearButton, style, testID = '' }: Props) {
  const content = (
    <>
      {showClearButton && <ClearAllButtonAE onPress={onClear} disabled={disabled} testID={`${testID}-clear`} />}
      {items.map((tag, index) => (
        <FilterTag key={`${tag.facetId} ${tag.id}`} tag={tag} onDelete={onTap} disabled={disabled} testID={`filter-results-tag-${index}`} />
      ))}
    </>
  );
  return isScrollable ? (
    <ScrollView
      horizontal
      keyboardShouldPersistTaps="handled"
      showsHorizontalScrollIndicator={false}
      contentContainerStyle={[styles.row, style]}
      testID={testID}
    >
      {content}
    </ScrollView>
  ) : (
    <View style={[styles.row, styles.wrapped, style]} testID={testID}>
      {content}
    </View>
  );
}

const styles = StyleSheet.create({
  row: { flexDirection: 'row', alignItems: 'center', gap: 8 },
  wrapped: { flexWrap: 'wrap' },
  tag: {
    minHeight: 32,
    maxWidth: 300,
    flexDirection: 'row',
    alignItems: 'center',
    gap: 4,
    paddingHorizontal: 12,
    borderRadius: 16,
    backgroundColor: colors.tag1,
  },
  label: { flexShrink: 1 },
});
