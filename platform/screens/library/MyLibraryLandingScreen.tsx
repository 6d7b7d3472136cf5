/*
 * Shows the user's bookmarks grouped by kind, one carousel for each. The page works in two steps:
 * ListPage loads the kinds through loadData, then each row loads the bookmarks of its own kind. A
 * change of the bookmark version reloads the list of kinds. Failures are handled at both levels,
 * so one kind that does not load leaves the others in place.
 */
import { type NavigationProp, useNavigation } from '@react-navigation/native';
import { useRef } from 'react';
import { StyleSheet, View } from 'react-native';
import { useAE_ScreenViewed } from '@/platform/analytics/screenViews';
import { PageType } from '@/platform/api/generated/schema';
import { SectionCardSwiper } from '@/platform/components/carousels/SectionCardSwiper';
import { Loading } from '@/platform/components/elementary/Loading';
import { Separator } from '@/platform/components/elementary/Separator';
import { withError } from '@/platform/components/errors/ErrorBoundary';
import { SearchButton } from '@/platform/components/headers/SearchButton';
import { HeroImageTitle } from '@/platform/components/heroes/HeroImageTitle';
import { ListPage, type ListPageHandle } from '@/platform/components/page/ListPage';
import { LoadFailure } from '@/platform/components/page/LoadFailure';
import { colors } from '@/platform/config/assets';
import { platformConfigStore } from '@/platform/config/store';
import { BOOKMARKS_CARDS_LIMIT } from '@/platform/constants/limits';
import type { AllRoutes } from '@/platform/constants/routeParams';
import { moreRoutes } from '@/platform/constants/routes';
import { useBookmarkVersion } from '@/platform/marks/useBookmarkVersion';
import { useTranslations } from '@/platform/translations/useTranslations';
import { useOnChange } from '@/platform/utils/useOnChange';
import { NoBookmarks } from './NoBookmarks';
import { useBookmarksByBundle } from './useBookmarksByBundle';
import { type LibraryFacet, useBookmarksFacets } from './useBookmarksFacets';

const { headerTextColor } = platformConfigStore.platformConstants['screen-headers'].primary;
/**
 * A brand may leave this section out; the separator then gets no extra style.
 */
const separator = platformConfigStore.platformStyles['library-landing']?.separator;
/**
 * A translation key, not a text. Header and hero both take it.
 */
const title = 'pages.libraryLanding.title';

/** The newest bookmarks of each kind, with the way to all of them */
function MyLibraryLanding() {
  useAE_ScreenViewed();
  const { f } = useTranslations();
  const navigation = useNavigation<NavigationProp<AllRoutes>>();
  // Serves the first load and the pull to refresh alike, so both fill the list in the same way.
  const { loadData } = useBookmarksFacets();
  // Null until the list is mounted, hence the optional call below.
  const page = useRef<ListPageHandle>(null);
  // A bookmark can be set on a screen above this one while the list stays mounted, so coming back
  // would not load it anew. Watching the version brings in a kind that had no bookmarks before.
  useOnChange(useBookmarkVersion(), () => page.current?.reload());
  return (
    <ListPage
      ref={page}
      headerType="title-action-header"
      headerThemeType="primary"
      headerTitle={title}
      heroImageTitle={title}
      headerBackButton
      headerAction={<SearchButton color={headerTextColor} testID="my-library-landing-action" />}
      heroImageComponent={<HeroImageTitle pageType={PageType.LibraryLanding} heroImageTitle={title} testID="my-library-landing" />}
      screenBackgroundColor={colors.primaryWhite}
      enableRefresh
      onInit={loadData}
      onRefresh={loadData}
      emptyStateLabel={f('library.listing.noResults')}
      emptyStateSubtitleComponent={<NoBookmarks testID="my-library-landing" />}
      renderItem={({ item, index }) => (
        <MyLibraryLandingItem
          facet={item}
          isFirst={index === 0}
          onViewAllPress={() => navigation.navigate(moreRoutes.MY_LIBRARY, { categoryId: item.id })}
          testID={`my-library-landing-${index}`}
        />
      )}
      testID="my-library-landing"
    />
  );
}

/**
 * Use this export for the screen: the bare component has no error boundary around it.
 */
export const MyLibraryLandingScreen = withError(MyLibraryLanding);

/**
 * `isFirst` leaves out the separator, which stands between kinds and not above the first.
 */
type ItemProps = { facet: LibraryFacet; onViewAllPress: () => void; isFirst: boolean; testID: string };

/**
 * The order of the checks matters: loading, then error, then items. A request that failed may
 * leave no items, and without the earlier check it would look like a kind without bookmarks.
 */
export function MyLibraryLandingItem({ facet, onViewAllPress, isFirst, testID }: ItemProps) {
  const { synonymsF } = useTranslations();
  // Each row has its own request and its own retry, so a press on Refresh asks for this kind
  // alone.
  const { items, loading, error, refetch } = useBookmarksByBundle(facet);
  // The fallback to '' keeps toUpperCase from throwing when there is neither a translation nor a
  // name. The result also serves as the slider's name in analytics, so a change of case here
  // changes what is reported.
  const name = (synonymsF(facet.translationKey, facet.name) ?? '').toUpperCase();
  if (loading) return <Loading testID={`${testID}-loading`} />;
  // Keeps the kind's name as the title, so the user can tell which of several rows failed.
  if (error) return <LoadFailure title={name} onRetry={refetch} testID={`${testID}-failure`} />;
  // The swiper is mounted only with items, so a kind without them shows no title and no way to
  // view all.
  return (
    <View>
      {!isFirst && <Separator style={separator} />}
      {items.length > 0 && (
        <View style={styles.section}>
          <SectionCardSwiper
            data={items}
            title={name}
            titleType="all-caps"
            showViewAll
            alwaysEnableViewAll
            cardsLimit={BOOKMARKS_CARDS_LIMIT}
            onViewAllPress={onViewAllPress}
            sliderName_AE={name}
            sliderType_AE="mylibrarylandingsection"
            testID={`${testID}-bookmarks`}
          />
        </View>
      )}
    </View>
  );
}

const styles = StyleSheet.create({ section: { paddingTop: 40 } });
