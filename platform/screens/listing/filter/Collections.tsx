/*
 * Offers the collections as a group of radio rows above a toggle for the longer lists. The values
 * come from the filter page's context, and a press goes back to it through toggleRadio. Only
 * whether the list is expanded is kept here.
 */
import { useState } from 'react';
import { LayoutAnimation, StyleSheet, View } from 'react-native';
import { LinkAE } from '@/platform/components/elementary/Link';
import { Text } from '@/platform/components/elementary/Text';
import { TouchableOpacity } from '@/platform/components/elementary/TouchableOpacity';
import { platformConfigStore } from '@/platform/config/store';
import { useTranslations } from '@/platform/translations/useTranslations';
import { IS_TABLET_SCREEN } from '@/platform/utils/responsive/screenConstants';
import { rootTestID, useFilterScreenContext } from './FilterScreenContext';

const { platformConstants, platformFonts } = platformConfigStore;
const { titleText, collections: look } = platformConstants.filter;
const linkFont = platformFonts.filter.collections.footer.link.text;

const MAX_VISIBLE_COLLECTIONS_COUNT = 5;

/** One collection may be chosen, which then has a list of its own. */
export function Collections() {
  const { f } = useTranslations();
  const { collections, isCollection, facetsLoading, toggleRadio } = useFilterScreenContext();
  // Tablets start expanded and get no toggle, so the value stays true there. Other screens start
  // with the short list.
  const [isExpanded, setExpanded] = useState(IS_TABLET_SCREEN);
  const items = collections?.items ?? [];
  // Nothing is shown on a collection's own page, where the facet is absent or not offered for this
  // filter, or where it has no values. The return must stay below the hooks so that they run on
  // every render.
  if (isCollection || !collections || items.length === 0) return null;

  const toggle = () => {
    // The animation applies to the next layout change, so it has to be configured before the state
    // is set.
    LayoutAnimation.configureNext(LayoutAnimation.Presets.easeInEaseOut);
    setExpanded(!isExpanded);
  };
  const testID = `${rootTestID}-filters-collections`;
  // With eight collections a phone shows five rows and 'showMore'; a press brings all eight and
  // 'showLess'. With exactly five there is no toggle. Rows are locked while the facets load.
  return (
    <View style={styles.block}>
      <Text type="body-large" accessibilityRole="header">
        {f(titleText)}
      </Text>
      {(isExpanded ? items : items.slice(0, MAX_VISIBLE_COLLECTIONS_COUNT)).map(({ id, name, active }, index) => (
        <TouchableOpacity
          key={id}
          accessibilityRole="radio"
          aria-checked={Boolean(active)}
          disabled={facetsLoading}
          onPress={() => toggleRadio(collections.field, id)}
          testID={`${testID}-element-${index}`}
        >
          <Text type="body" color={facetsLoading ? 'inactive1' : 'primaryBlack'}>
            {name}
          </Text>
        </TouchableOpacity>
      ))}
      {!IS_TABLET_SCREEN && items.length > MAX_VISIBLE_COLLECTIONS_COUNT && (
        <LinkAE
          label={f(isExpanded ? 'actions.showLess' : 'actions.showMore')}
          analyticsID={isExpanded ? 'facet-less' : 'facet-more'}
          fontType={linkFont}
          hideTextDecorationLine={look.hideTextDecorationLine}
          onPress={toggle}
          containerStyle={styles.more}
          testID={`${testID}-toggle-show`}
        />
      )}
    </View>
  );
}

const styles = StyleSheet.create({ block: { gap: 16, paddingVertical: 24 }, more: { alignSelf: 'flex-start' } });
