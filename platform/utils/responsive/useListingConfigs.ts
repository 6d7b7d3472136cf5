import type { ViewStyle } from 'react-native';
import { IS_TABLET_SCREEN } from './screenConstants';
import { useScreenOriented } from './useScreenOriented';

type ListingConfigs = {
  numColumns: number;
  /** Style that lets a list reach into the padding of its page */
  listOutContentStyle: ViewStyle;
  listInContentStyle: ViewStyle;
  listItemStyle: ViewStyle;
  columnWrapperStyle: ViewStyle | undefined;
};

const ITEM_MARGIN = IS_TABLET_SCREEN ? 8 : 24;
const PAGE_MARGINS = 96 + 2 * ITEM_MARGIN;

const frame = IS_TABLET_SCREEN
  ? { listOutContentStyle: { marginHorizontal: -40 }, listInContentStyle: { paddingHorizontal: 40 }, columnWrapperStyle: { flexGrow: 1 } }
  : { listOutContentStyle: { marginHorizontal: 0 }, listInContentStyle: { paddingHorizontal: 0 }, columnWrapperStyle: undefined };
const item: ViewStyle = { marginBottom: 32, marginHorizontal: ITEM_MARGIN };

const listing = (screenWidth: number, tabletColumns: number): ListingConfigs => ({
  ...frame,
  numColumns: IS_TABLET_SCREEN ? tabletColumns : 1,
  // Where columns don't fit in whole, all give way alike, whatever their cards hold.
  listItemStyle: IS_TABLET_SCREEN
    ? { ...item, flex: 1, maxWidth: (screenWidth - PAGE_MARGINS) / tabletColumns }
    : { ...item, maxWidth: '100%' },
});

/** The grid of listing screens */
export const useListingConfigs = (): ListingConfigs =>
  useScreenOriented(({ screenWidth }) => ({ portrait: listing(screenWidth, 2), landscape: listing(screenWidth, 3) }));
