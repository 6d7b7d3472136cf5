import type { ComponentProps, ReactNode } from 'react';
import { type StyleProp, StyleSheet, View, type ViewStyle } from 'react-native';
import { SafeAreaView } from 'react-native-safe-area-context';
import { commonStyles } from '@/platform/components/elementary/commonStyles';
import { Loading } from '@/platform/components/elementary/Loading';
import { colors } from '@/platform/config/assets';
import { RefreshControl } from '@/platform/device/refreshControl';
import { FLOATING_HEADER_THRESHOLD } from '@/platform/utils/responsive/screenConstants';
import { Form, type FormProps } from './Form';
import { FormScrollView } from './FormScrollView';

type ScrollViewFormProps = FormProps & {
  /** Whether a spinner takes the place of the content */
  loading?: boolean;
  /** Called when the content is pulled down */
  refetchData?: () => unknown;
  /** Called with the result of `refetchData` */
  refreshScreenData?: (result: never) => void;
  /** Draws a header that scrolls with the content. */
  renderHeader?: () => ReactNode;
  scrollViewProps?: ComponentProps<typeof FormScrollView>;
  onEndReached?: () => void;
  renderStickyFooter?: () => ReactNode;
  stickyFooterStyle?: StyleProp<ViewStyle>;
  hideFooterSafeArea?: boolean;
};

export class ScrollViewForm extends Form<ScrollViewFormProps> {
  onScrollDirectionChange = (_isUp: boolean, offset: number) => {
    const { floatingHeaderThreshold = FLOATING_HEADER_THRESHOLD } = this.props;
    this.setState({ isFloatingHeaderShown: offset > floatingHeaderThreshold });
  };

  onRefreshData = async () => {
    const { refetchData, refreshScreenData } = this.props;
    try {
      const result = await refetchData?.();
      refreshScreenData?.(result as never);
    } catch (error) {
      console.warn('A screen failed to refresh', error);
    }
  };

  renderLoadingControl() {
    return (
      <RefreshControl refreshing={Boolean(this.props.loading)} onRefresh={() => void this.onRefreshData()} tintColor={colors.transparent} />
    );
  }

  override renderContent() {
    const {
      loading,
      useScrollview = true,
      scrollViewProps,
      renderHeader,
      refetchData,
      refreshBarParams,
      children,
      testID = '',
    } = this.props;
    if (loading) return <Loading style={styles.loading} testID={`${testID}-loading`} />;
    if (!useScrollview) return children;
    return (
      <FormScrollView
        {...scrollViewProps}
        style={[styles.scroll, scrollViewProps?.style]}
        contentContainerStyle={[styles.content, scrollViewProps?.contentContainerStyle]}
        enableOnScroll={Boolean(this.props.renderFloatingHeader?.())}
        onScrollDirectionChange={this.onScrollDirectionChange}
        onScrollOffsetChange={refreshBarParams?.setOffsetY}
        onResponderRelease={refreshBarParams?.onResponderRelease}
        onEndReached={this.props.onEndReached}
        refreshControl={refetchData ? this.renderLoadingControl() : undefined}
      >
        {renderHeader && <View>{renderHeader()}</View>}
        {children}
      </FormScrollView>
    );
  }

  override renderStickyFooter() {
    const { renderStickyFooter, stickyFooterStyle, hideFooterSafeArea } = this.props;
    if (!renderStickyFooter) return null;
    return (
      <>
        <View style={[styles.stickyFooter, stickyFooterStyle]}>{renderStickyFooter()}</View>
        {!hideFooterSafeArea && <SafeAreaView edges={['bottom']} style={styles.belowFooter} />}
      </>
    );
  }
}

const styles = StyleSheet.create({
  scroll: { flex: 1 },
  // The ground of the form may be dark, and the spinner is.
  loading: { backgroundColor: colors.whiteAbsolute },
  content: { flexGrow: 1, backgroundColor: colors.whiteAbsolute },
  stickyFooter: {
    width: '100%',
    height: 96,
    backgroundColor: colors.whiteAbsolute,
    zIndex: 10,
    ...commonStyles.tileShadow,
    shadowOpacity: 0.22,
    shadowRadius: 32,
  },
  belowFooter: { backgroundColor: colors.whiteAbsolute, zIndex: 10 },
});
