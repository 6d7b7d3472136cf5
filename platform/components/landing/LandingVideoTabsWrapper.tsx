/*
 * Shows the videos of one category in a grid, with the categories as tabs above it. The facets are
 * fetched on mount, the chosen or first category becomes the filter of the video query, and a tap
 * on a tab changes that filter. Heading, tabs and videos all follow from the same `category`, so
 * they can't name different ones. The button at the end opens the full list for it.
 */
import { type ReactNode, useEffect, useState } from 'react';
import { StyleSheet, View } from 'react-native';
import { useAE_ScreenViewed } from '@/platform/analytics/screenViews';
import { PageType } from '@/platform/api/generated/schema';
import { useCategoryVideosQuery } from '@/platform/api/operations';
import { Card } from '@/platform/components/cards/Card';
import { ButtonAE } from '@/platform/components/elementary/Button';
import { Text } from '@/platform/components/elementary/Text';
import { Form } from '@/platform/components/form/containers';
import { HeaderFloating } from '@/platform/components/headers/HeaderFloating';
import { EmptyView } from '@/platform/components/listing/EmptyView';
import { Subnavigation } from '@/platform/components/subnavigation/Subnavigation';
import { colors } from '@/platform/config/assets';
import { platformConfigStore } from '@/platform/config/store';
import { FilterItems } from '@/platform/constants/filters';
import { VIDEO_CARDS_LIMIT } from '@/platform/constants/limits';
import { moreRoutes } from '@/platform/constants/routes';
import { useLandingBackButton } from '@/platform/navigation/useLandingBackButton';
import { useOpenPage } from '@/platform/navigation/useOpenPage';
import { useTranslations } from '@/platform/translations/useTranslations';
import { IS_TABLET_SCREEN } from '@/platform/utils/responsive/screenConstants';
import { useListingConfigs } from '@/platform/utils/responsive/useListingConfigs';
import { type LandingPageType, landings } from './landings';
import { PrimaryHeader } from './PrimaryHeader';

type Props = {
  pageType: LandingPageType;
  /** Draws a header in place of the landing's own. */
  renderCustomHeader?: () => ReactNode;
  testID: string;
};

/**
 * Falls back to the white gradient where the configuration has no entry for the status bar or no
 * type in it.
 */
const statusBarParams = { type: platformConfigStore.platformConstants['status-bar']?.wrapperType ?? 'white-gradient' } as const;
/**
 * Lives outside the component so that the tabs get the same object on each render.
 */
const themed = { colors: { subnavigationAccent: colors.primaryBlack }, constants: { withoutBorder: true } };

/** The videos of one category at a time, for builds that prefer them to a row for each */
export function LandingVideoTabsWrapper({ pageType, renderCustomHeader, testID }: Props) {
  const { f } = useTranslations();
  const openPage = useOpenPage();
  const { showBack } = useLandingBackButton();
  // The landing's entry supplies the title for the floating header, the text for an empty list and
  // the source of the categories.
  const { headerKey, emptyKey, useLazyLandingFacets } = landings[pageType];
  const { typeFacets: categories = [], fetchFacets, loading } = useLazyLandingFacets(true);
  // `void` drops the returned value, since React would take whatever an effect returns for its
  // cleanup.
  useEffect(() => void fetchFacets(), [fetchFacets]);
  // The landing's own header reports the view itself.
  useAE_ScreenViewed({}, Boolean(renderCustomHeader));

  // Stays undefined until a tab is tapped. Keeping the id instead of the category means that the
  // name comes from the latest facets.
  const [chosenId, setChosenId] = useState<string>();
  // Takes the first category before a tap, and also when the chosen one is no longer among the
  // facets. With categories a and b and b chosen, a reload that brings just a selects a.
  const category = categories.find(({ id }) => id === chosenId) ?? categories[0];
  // Runs before the categories are known, too, and then with an empty filter. With `no-cache`
  // nothing is kept in Apollo's cache, so going back to an earlier tab asks the server again.
  const { data, loading: isWaiting } = useCategoryVideosQuery({
    variables: { facets: { [FilterItems.VideoCategory]: category ? [category.id] : [] } },
    fetchPolicy: 'no-cache',
  });
  // Holds back the answer to the unfiltered query while the categories load, so those videos don't
  // flash up before the first tab's. If the load ends without categories, that answer is shown
  // after all.
  const isCategoryAwaited = !category && loading;
  // Cuts the answer to the limit. While the category is awaited or data is missing, the left side
  // is false or undefined, and the list becomes empty.
  const videos = (!isCategoryAwaited && data?.blogBFF?.items?.slice(0, VIDEO_CARDS_LIMIT)) || [];
  const name = category?.name ?? '';

  const { numColumns, listItemStyle, listInContentStyle, listOutContentStyle, columnWrapperStyle } = useListingConfigs();
  // React Native's `FlatList` does not allow `numColumns` to change while mounted, so the key
  // mounts a new list when the number differs, as after a rotation. In the header, a custom
  // renderer that gives null or undefined leaves the place to `PrimaryHeader`, which gets a fixed
  // view mode and a handler that does nothing, because the tabs here do the switching. The footer
  // needs at least one video.
  return (
    <Form.FlatList
      key={numColumns}
      keepsPlace
      items={videos}
      keyExtractor={({ id }) => id}
      renderItem={({ item, index }) => (
        <Card
          type={IS_TABLET_SCREEN ? 'secondary' : 'primary'}
          data={item}
          containerStyle={listItemStyle}
          testID={`${testID}-card-${index}`}
        />
      )}
      flatListProps={{
        numColumns,
        columnWrapperStyle,
        contentContainerStyle: [styles.content, categories.length > 0 && styles.ground, listInContentStyle],
      }}
      renderHeader={() => (
        <View style={[styles.header, listOutContentStyle]}>
          {renderCustomHeader?.() ?? (
            <PrimaryHeader pageType={pageType} hasFacets={false} viewMode="type" onViewModeChange={() => undefined} testID={testID} />
          )}
          {category && (
            <>
              <Subnavigation
                options={categories.map((option) => ({ id: option.id, name: option.name ?? '' }))}
                selectedValue={category.id}
                onSelectedValueChange={setChosenId}
                themed={themed}
                testID={`${testID}-categories`}
              />
              <Text type="heading-s" accessibilityRole="header" style={styles.name}>
                {name}
              </Text>
            </>
          )}
        </View>
      )}
      renderFooter={() =>
        videos.length > 0 && (
          <ButtonAE
            label={f('pages.videosLanding.viewAllButton.dynamic', { category: name })}
            analyticsID="section-card-swiper-all"
            onPress={() => openPage({ route: moreRoutes.VIDEOS_LIST, params: { pageType: PageType.VideoListing, typeId: category?.id } })}
            style={styles.button}
            testID={`${testID}-view-all-button`}
          />
        )
      }
      renderFloatingHeader={() => <HeaderFloating title={f<string>(headerKey)} showBack={showBack} testID={`${testID}-floating`} />}
      loading={loading || isWaiting}
      noContentComponent={<EmptyView title={f<string>(emptyKey)} testID={testID} />}
      statusBarParams={statusBarParams}
      testID={`${testID}-screen`}
    />
  );
}

/**
 * `ground` colours the content just when there are categories. The header has a white background
 * of its own, so it stands out from that colour.
 */
const styles = StyleSheet.create({
  content: { paddingBottom: 64 },
  ground: { backgroundColor: colors.primary4 },
  header: { backgroundColor: colors.whiteAbsolute, marginBottom: 32 },
  name: { textAlign: 'center', marginVertical: 32, paddingHorizontal: 24 },
  button: { alignSelf: 'center', minWidth: 210 },
});
