/*
 * Shows the bookmarks as a listing, narrowed by the category and brand that the route may carry.
 * The route's parameters become the filter, the facets and the React key of the listing, while two
 * bookmark hooks supply its version and its refresh handler. For a library without results it
 * hands the listing a label followed by the links of NoBookmarks.
 */
import { type RouteProp, useRoute } from '@react-navigation/native';
import { PageType } from '@/platform/api/generated/schema';
import { Text } from '@/platform/components/elementary/Text';
import { withError } from '@/platform/components/errors/ErrorBoundary';
import { CommonListing } from '@/platform/components/listing/CommonListing';
import { platformConfigStore } from '@/platform/config/store';
import { FilterId, FilterItems } from '@/platform/constants/filters';
import { OFFSET } from '@/platform/constants/limits';
import type { AllRoutes } from '@/platform/constants/routeParams';
import { useBookmarkRefresh } from '@/platform/marks/useBookmarkRefresh';
import { useBookmarkVersion } from '@/platform/marks/useBookmarkVersion';
import { useTranslations } from '@/platform/translations/useTranslations';
import { NoBookmarks } from './NoBookmarks';

/**
 * Read once when the module loads, so the platform styles must be in the store before the first
 * import.
 */
const look = platformConfigStore.platformStyles.library['no-bookmarks'];

function MyLibrary() {
  // A route opened without parameters falls back to an empty object, which leaves the three values
  // undefined instead of throwing.
  const { params = {} } = useRoute<RouteProp<AllRoutes, 'My Library'>>();
  const { categoryId, brandId, timestamp } = params;
  const { f, t } = useTranslations();
  const refresh = useBookmarkRefresh();
  // With a brandId of 'x' the facets are { [FilterItems.Brand]: ['x'] }; without one the spread
  // adds nothing and they stay an empty object.
  return (
    <CommonListing
      // Whoever comes from the menu again begins at the start.
      key={timestamp}
      filter={{ filterId: FilterId.Bookmarks, offset: OFFSET, categoryId }}
      facets={{ ...(brandId && { [FilterItems.Brand]: [brandId] }) }}
      hero={{ pageType: PageType.LibraryListing, title: f('pages.library.title'), titleColor: 'primaryWhite' }}
      noContentComponent={
        <>
          <Text type={look.titleSize} color="primary3" style={look.titleStyle} testID="bookmarks-label">
            {t('library.listing.noResults')}
          </Text>
          <NoBookmarks testID="bookmarks-noContent" />
        </>
      }
      version={useBookmarkVersion()}
      refreshEnabled
      onRefresh={refresh}
      showSort
      testID="bookmarks"
    />
  );
}

export const MyLibraryScreen = withError(MyLibrary);
