/*
 * Draws two buttons that switch the landing page between its groupings. The selection is kept here
 * for the highlight, while the loading is done by the page through initialLoading from the list
 * context. A press reports the choice to analytics, moves the highlight and asks for a load with
 * the new facet.
 */
import { useState } from 'react';
import { StyleSheet, View } from 'react-native';
import { useAnalyticsFilterEvents } from '@/platform/analytics/filterEvents';
import { useListPageContext } from '@/platform/components/page/ListPageContext';
import { CategoryButton } from '@/platform/components/sections/CategoryButton';
import { colors } from '@/platform/config/assets';
import { platformConfigStore } from '@/platform/config/store';
import type { MessageKey } from '@/platform/translations/messages';
import { useTranslations } from '@/platform/translations/useTranslations';

/**
 * These names are more than labels: SocialAssetsScreen uses them to pick the sections from the
 * answer, and ClientelingItem uses them as the facet key in its query.
 */
export type ClientelingLandingFacetName = 'clientelingCategory' | 'productCategory';

const selectedColor = platformConfigStore.platformConstants.clienteling?.categoryBackgroundColor ?? colors.primary4;
const tabs: { facet: ClientelingLandingFacetName; labelKey: MessageKey }[] = [
  { facet: 'clientelingCategory', labelKey: 'pages.clientelingLanding.tabs.clientelingCategories.title' },
  { facet: 'productCategory', labelKey: 'pages.clientelingLanding.tabs.productCategories.title' },
];

/** Tabs that choose what the assets are grouped by */
export function CategoryTabs({ testID }: { testID: string }) {
  // Must start with the same facet as the refs and state in SocialAssetsScreen, or the highlight
  // would not match the first list.
  const [selected, setSelected] = useState<ClientelingLandingFacetName>('clientelingCategory');
  const { initialLoading } = useListPageContext();
  const { sendAE_FilterButtonUsed } = useAnalyticsFilterEvents();
  const { f } = useTranslations();
  return (
    <View style={styles.row}>
      {tabs.map(({ facet, labelKey }) => (
        <CategoryButton
          key={facet}
          label={f(labelKey)}
          isSelected={facet === selected}
          onPress={() => {
            void sendAE_FilterButtonUsed({ filter_button: facet });
            setSelected(facet);
            // The facet is passed along because the new state is seen only at the next render.
            // Pressing the tab that is already selected loads again, since nothing compares the
            // two.
            void initialLoading?.(facet);
          }}
          style={facet === selected && [styles.selected, { backgroundColor: selectedColor }]}
          testID={`${testID}-${facet}`}
        />
      ))}
    </View>
  );
}

const styles = StyleSheet.create({
  row: { position: 'absolute', left: 0, right: 0, bottom: 64, flexDirection: 'row', justifyContent: 'center' },
  selected: { zIndex: 1 },
});
