/*
 * Renders the values of one filter group as checkbox rows, or the children of a single value once
 * that value is opened. Which value is open is local state, whereas showing the full list is
 * decided by the owner through showAll and onShowAll. Presses in either view go through one
 * handler, which adds the opened parent to what it reports.
 */
import { useState } from 'react';
import { StyleSheet, View } from 'react-native';
import { CheckboxCounter } from '@/platform/components/elementary/CheckboxCounter';
import { CheckboxItem } from '@/platform/components/elementary/CheckboxItem';
import { Icon } from '@/platform/components/elementary/Icon';
import { LinkAE } from '@/platform/components/elementary/Link';
import { Text } from '@/platform/components/elementary/Text';
import { TouchableOpacity } from '@/platform/components/elementary/TouchableOpacity';
import { platformConfigStore } from '@/platform/config/store';
import { isRightToLeft } from '@/platform/device/layoutDirection';
import type { Facet as FacetGroup, FacetItem } from '@/platform/filters/facets';
import { useTranslations } from '@/platform/translations/useTranslations';
import { IS_TABLET_SCREEN } from '@/platform/utils/responsive/screenConstants';

type Props = {
  facet: FacetGroup;
  /**
   * parentId is set only for a press inside an opened value; in the plain list it is undefined.
   */
  onToggleChange: (press: { facetId: string; itemId: string; parentId?: string }) => void;
  /**
   * Held by the owner, so the choice outlives this component when it is unmounted.
   */
  showAll: boolean;
  onShowAll: (field: string) => void;
  disabled?: boolean;
  testID?: string;
};

const { platformConstants, platformFonts, applicationType } = platformConfigStore;
const { showMoreLabel, showMoreColor, hideTextDecorationLine } = platformConstants.filter.facet;
const linkFont = platformFonts.elementary.link.text;
const openedFont = platformFonts.filter['opened-facet-name'];

const VISIBLE_COUNT = 3;

/**
 * Values open into a view of their children only in a monobrand application. Elsewhere the
 * children get no arrow, though Row still looks at them for its prechecked state.
 */
const isParent = ({ children }: Pick<FacetItem, 'children'>) => applicationType.isMonobrand && Boolean(children?.length);

/** The values of one filter. Those with values of their own open a view of them. */
export function Facet({ facet, onToggleChange, showAll, onShowAll, disabled, testID = '' }: Props) {
  const { f } = useTranslations();
  const [openId, setOpenId] = useState<string>();
  const items = facet.items ?? [];
  // Only the id is stored and the value is looked up on each render, so the opened view follows
  // fresh counts and states. If a new answer no longer holds that id, parent is undefined and the
  // plain list returns.
  const parent = items.find(({ id }) => id === openId);
  // Pressing child 'c' in the opened value 'p' of field 'f' reports { facetId: 'f', itemId: 'c',
  // parentId: 'p' }.
  const press = (itemId: string) => onToggleChange({ facetId: facet.field, itemId, parentId: parent?.id });
  const row = { disabled, onPress: press };

  if (parent)
    return (
      <View style={styles.list}>
        <TouchableOpacity onPress={() => setOpenId(undefined)} style={styles.opened} testID={`${testID}-parent`}>
          <Arrow name={isRightToLeft() ? 'ArrowRight' : 'ArrowLeft'} />
          <Text type={openedFont}>{parent.name}</Text>
          <CheckboxCounter count={parent.count ?? 0} disabled={disabled} />
        </TouchableOpacity>
        {parent.children?.map((child, index) => (
          <Row key={child.id} {...row} item={child} testID={`${testID}-item-${index}`} />
        ))}
      </View>
    );

  const isLong = items.length > VISIBLE_COUNT;
  // Two columns need a tablet, more than three values and no value with an arrow. A single parent
  // keeps the whole group in one column.
  const isWide = IS_TABLET_SCREEN && isLong && !items.some(isParent);
  // With ten values a phone shows three, and the link below gets a count of 7. Tablets show all of
  // them and have no such link.
  const visible = showAll || IS_TABLET_SCREEN ? items : items.slice(0, VISIBLE_COUNT);
  return (
    <View style={styles.list}>
      <View style={isWide && styles.columns}>
        {visible.map((item, index) => (
          <View key={item.id} style={[styles.item, isWide && styles.half]}>
            <Row {...row} item={item} testID={`${testID}-item-${index}`} />
            {isParent(item) && (
              <TouchableOpacity
                accessibilityLabel={item.name ?? undefined}
                hitSlop={12}
                onPress={() => setOpenId(item.id)}
                testID={`${testID}-item-${index}-open`}
              >
                <Arrow name={isRightToLeft() ? 'ArrowLeft' : 'ArrowRight'} />
              </TouchableOpacity>
            )}
          </View>
        ))}
      </View>
      {isLong && !IS_TABLET_SCREEN && (
        <LinkAE
          label={showAll ? f('actions.showLess') : f(showMoreLabel, { count: items.length - VISIBLE_COUNT })}
          analyticsID={showAll ? 'facet-less' : 'facet-more'}
          fontType={linkFont}
          {...(showMoreColor && { color: showMoreColor })}
          hideTextDecorationLine={hideTextDecorationLine}
          onPress={() => onShowAll(facet.field)}
          containerStyle={styles.more}
          testID={`${testID}-toggle-show`}
        />
      )}
    </View>
  );
}

type RowProps = {
  /**
   * Makes children optional, so that a child value, which need not have any, fits the row as well
   * as a top-level one.
   */
  item: Omit<FacetItem, 'children'> & Partial<FacetItem>;
  disabled?: boolean;
  onPress: (id: string) => void;
  testID: string;
};

/**
 * One checkbox for a value or for a child. A value that is active itself is checked; one that is
 * not, but has an active child, is only prechecked. The two states therefore never apply together.
 */
function Row({ item, disabled, onPress, testID }: RowProps) {
  const { synonymsF } = useTranslations();
  return (
    <CheckboxItem
      id={item.id}
      label={synonymsF(item.translationKey, item.name)}
      isChecked={Boolean(item.active)}
      isPrechecked={!item.active && item.children?.some(({ active }) => active)}
      count={item.count ?? 0}
      disabled={disabled}
      onPress={onPress}
      style={styles.row}
      testID={testID}
    />
  );
}

/**
 * The callers choose the direction: in a right-to-left layout the way back points right and the
 * way in points left, the reverse of the usual layout.
 */
const Arrow = ({ name }: { name: 'ArrowLeft' | 'ArrowRight' }) => <Icon.ColorSVG name={name} style={{ width: 20, height: 20 }} />;

const styles = StyleSheet.create({
  list: { paddingBottom: 24, gap: 12 },
  columns: { flexDirection: 'row', flexWrap: 'wrap' },
  half: { width: '50%' },
  item: { flexDirection: 'row', alignItems: 'center', justifyContent: 'space-between', gap: 16, minHeight: 44 },
  row: { flexShrink: 1 },
  opened: { flexDirection: 'row', alignItems: 'center', gap: 8, minHeight: 44 },
  more: { alignSelf: 'flex-start' },
});
