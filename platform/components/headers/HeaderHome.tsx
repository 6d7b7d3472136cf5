/*
 * Lays out a full-width row with the brand logo on one side and the controls on the other. The
 * caller's buttons come before the search button, and a line may part the two. Colours, border and
 * the line's presence come from the configuration, which is read once when the module loads.
 */
import type { ReactNode } from 'react';
import { type StyleProp, StyleSheet, View, type ViewStyle } from 'react-native';
import { commonStyles } from '@/platform/components/elementary/commonStyles';
import { colors } from '@/platform/config/assets';
import { platformConfigStore } from '@/platform/config/store';
import { screenSized } from '@/platform/utils/responsive/screenSized';
import { BrandLogo } from './BrandLogo';
import { SearchButton } from './SearchButton';
import { VerticalLine } from './VerticalLine';

/**
 * Only the search colour has a fallback; the background and the border may stay undefined.
 */
const { backgroundColor, borderBottom, searchButtonColor = colors.primaryWhite } = platformConfigStore.platformStyles.header['header-home'];
/**
 * The line also needs children. An element that itself renders nothing still counts as one, so
 * pass no children when there are no buttons.
 */
const { showSeparator } = platformConfigStore.platformConstants.header['header-home'];

type Props = {
  style?: StyleProp<ViewStyle>;
  testID?: string;
  /** Buttons beside the search */
  children?: ReactNode;
};

/** The header of the home tab; home pages in a page frame have another of this name. */
export const HeaderHome = ({ style, testID, children }: Props) => (
  <View style={[styles.header, commonStyles.headerBottomBorder, borderBottom, style]} testID={testID}>
    <BrandLogo testID={testID} />
    <View style={styles.controls}>
      {children}
      {Boolean(children) && showSeparator && <VerticalLine height={24} color={colors.separator} />}
      <SearchButton color={searchButtonColor} testID={testID} />
    </View>
  </View>
);

/**
 * The background sits in the base style, so the platform's border style and then the caller's
 * style can override it.
 */
const styles = StyleSheet.create({
  header: {
    width: '100%',
    height: screenSized({ small: 122, tablet: 106, default: 146 }),
    flexDirection: 'row',
    alignItems: 'center',
    justifyContent: 'space-between',
    paddingHorizontal: 24,
    backgroundColor,
  },
  controls: { flexDirection: 'row', alignItems: 'center', gap: 16 },
});
