/*
 * Lays out a page as one full-size frame: the status bar settings, a top header if the page has
 * one, the children, and a loading overlay on top while `loading` is set. The same properties go
 * to `getHeaderByType` for the header element and to `headerThemeOf` for the colours around it.
 */
import type { ReactNode } from 'react';
import { type StyleProp, StyleSheet, View, type ViewStyle } from 'react-native';
import { LoadingOverlay } from '@/platform/components/heroes/LoadingOverlay';
import { FocusedStatusBar } from './FocusedStatusBar';
import { getHeaderByType } from './headers/getHeaderByType';
import { headerThemeOf, type PageHeaderProps } from './headers/headerTheme';
import { useSafeAreaStyles } from './useSafeAreaStyles';

type StaticPageProps = PageHeaderProps & {
  screenBackgroundColor?: string;
  /**
   * The overlay comes over the children, which stay mounted beneath it.
   */
  loading?: boolean;
  contentStyle?: StyleProp<ViewStyle>;
  children?: ReactNode;
};

/** The frame of a page that does not scroll by itself */
export function StaticPage(props: StaticPageProps) {
  const { screenBackgroundColor, loading, contentStyle, testID, children } = props;
  const { headerBackgroundColor, barStyle } = headerThemeOf(props);
  // Floating and sticky headers are not taken up here. Without a top header the frame goes without
  // `safeArea.root` and the coloured strip too.
  const { topHeaderComponent } = getHeaderByType(props);
  const safeArea = useSafeAreaStyles();
  return (
    <View style={[styles.page, { backgroundColor: screenBackgroundColor }, topHeaderComponent && safeArea.root]}>
      <FocusedStatusBar barStyle={barStyle} />
      {topHeaderComponent && <View style={[safeArea.statusBarView, { backgroundColor: headerBackgroundColor }]} />}
      {topHeaderComponent}
      <View style={contentStyle}>{children}</View>
      {loading && <LoadingOverlay backgroundColor={headerBackgroundColor} testID={testID} />}
    </View>
  );
}

// Filling the parent serves tablets as well: the window's own size would ignore split screens.
const styles = StyleSheet.create({ page: { flex: 1, width: '100%' } });
