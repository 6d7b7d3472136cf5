/*
 * Puts the search's title above the filter controls, in one form for the top of the list and
 * another for the header that floats. The floating form is bare: it has the title and the filter
 * buttons, but no separator, categories or tags, and no block around them. The form in the page
 * adds these, with the separator depending on the config, and takes the listing's outer style.
 */
import { StyleSheet, View } from 'react-native';
import { useSafeAreaInsets } from 'react-native-safe-area-context';
import { Separator } from '@/platform/components/elementary/Separator';
import { Categories } from '@/platform/components/listing/Categories';
import { FilterButtonsSection } from '@/platform/components/listing/FilterButtonsSection';
import { colors } from '@/platform/config/assets';
import { platformConfigStore } from '@/platform/config/store';
import { OUTSIDE_UNREACHABLE_MARGIN } from '@/platform/constants/limits';
import { useListingConfigs } from '@/platform/utils/responsive/useListingConfigs';
import { Header, type HeaderProps } from './Header';
import { SIDE } from './layout';

const { platformConstants, platformStyles } = platformConfigStore;
const { statusBarWithGradient, showHeaderSeparator } = platformConstants.search['search-results'];
const look = platformStyles.search['search-results'].header?.root;

/** What was searched for, above the results' categories and controls */
export function HeaderFilter({ isFloating = false, testID = '', ...queries }: Omit<HeaderProps, 'testID'> & { testID?: string }) {
  const { top } = useSafeAreaInsets();
  const { listOutContentStyle } = useListingConfigs();
  // Both forms share this content. The title has a fixed test id, while the ids of the other parts
  // start with the one passed in.
  const content = (
    <>
      <View style={[styles.title, !isFloating && look]}>
        <Header {...queries} isFloating={isFloating} testID="search-misspelled" />
      </View>
      {!isFloating && showHeaderSeparator && <Separator />}
      {!isFloating && <Categories aeMode="all" containerStyles={styles.categories} testID={`${testID}-categories`} />}
      <FilterButtonsSection showSorting showTags={!isFloating} showClearButton testID={`${testID}-filters-section`} />
    </>
  );
  if (isFloating) return content;
  // With a gradient status bar the block pads itself by the top inset, so its colour lies behind
  // the bar while the title starts below it.
  return (
    <View style={[styles.block, listOutContentStyle, statusBarWithGradient && { paddingTop: top }]}>
      {statusBarWithGradient && <View style={styles.mask} />}
      {content}
    </View>
  );
}

/**
 * `bottom: '100%'` sets the mask right above the block, so the block's colour goes on there when
 * the list is pulled down past its top.
 */
const styles = StyleSheet.create({
  block: { marginBottom: 24, backgroundColor: colors.primary4 },
  mask: {
    position: 'absolute',
    bottom: '100%',
    left: 0,
    right: 0,
    height: OUTSIDE_UNREACHABLE_MARGIN,
    backgroundColor: colors.primary4,
  },
  title: { paddingHorizontal: SIDE, paddingTop: 16 },
  categories: { justifyContent: 'flex-start', paddingHorizontal: SIDE },
});
