import { PureComponent, type ReactNode } from 'react';
import { type StyleProp, StyleSheet, View, type ViewStyle } from 'react-native';
import { KeyboardAvoidingView, type KeyboardAvoidingViewProps } from '@/platform/device/keyboard';
import { commonStyles } from '@/platform/components/elementary/commonStyles';
import { ScreenFrame } from '@/platform/components/page/ScreenFrame';
import { colors } from '@/platform/config/assets';
import { FormFloatingHeader } from './FormFloatingHeader';
import { FormRefreshBar } from './FormRefreshBar';
import { FormStatusBar } from './FormStatusBar';
import { defaultFloatingStatusBarParams, defaultStatusBarParams, type StatusBarParams, statusBarStyleMap } from './statusBar';

/** What a pull on the content does */
export type RefreshBarParams = { setOffsetY: (offset: number) => void; onResponderRelease: () => void; isRefreshing: boolean };

export type FormProps = {
  testID?: string;
  statusBarParams?: StatusBarParams;
  /** Look of the status bar while the floating header shows */
  floatingStatusBarParams?: StatusBarParams;
  floatingHeaderThreshold?: number;
  /** Whether the floating header shows, decided here and not by the scroll offset */
  showFloatingHeader?: boolean;
  floatingHeaderStyle?: StyleProp<ViewStyle>;
  renderFloatingHeader?: () => ReactNode;
  renderStickyHeader?: () => ReactNode;
  stickyHeaderStyle?: StyleProp<ViewStyle>;
  refreshBarParams?: RefreshBarParams;
  formStyle?: StyleProp<ViewStyle>;
  formContainerStyle?: StyleProp<ViewStyle>;
  keyboardAvoidingViewProps?: Partial<KeyboardAvoidingViewProps>;
  /** Whether the content scrolls */
  useScrollview?: boolean;
  children?: ReactNode;
};

/** What all screen containers share; each fills in the steps below. */
export class Form<Props extends FormProps = FormProps> extends PureComponent<Props, { isFloatingHeaderShown: boolean }> {
  state = { isFloatingHeaderShown: false };

  stickyHeaderColor = colors.whiteAbsolute;

  renderFloatingHeader(): ReactNode {
    const content = this.props.renderFloatingHeader?.();
    return content && <View style={styles.floatingHeader}>{content}</View>;
  }

  renderStickyHeader(): ReactNode {
    const { renderStickyHeader, stickyHeaderStyle } = this.props;
    return (
      renderStickyHeader && (
        <View style={[styles.stickyHeader, { backgroundColor: this.stickyHeaderColor }, stickyHeaderStyle]}>{renderStickyHeader()}</View>
      )
    );
  }

  renderContent(): ReactNode {
    return this.props.children;
  }

  renderStickyFooter(): ReactNode {
    return null;
  }

  render() {
    const {
      testID = '',
      statusBarParams: { type, background = defaultStatusBarParams.background } = defaultStatusBarParams,
      floatingStatusBarParams: floating = defaultFloatingStatusBarParams,
      showFloatingHeader = this.state.isFloatingHeaderShown,
      floatingHeaderStyle,
      refreshBarParams,
      formStyle,
      formContainerStyle,
      keyboardAvoidingViewProps,
    } = this.props;
    const barStyle = type && statusBarStyleMap[type];

    return (
      <KeyboardAvoidingView
        // A height would outlast the keyboard, and stay when the device turns.
        behavior="padding"
        testID={testID}
        {...keyboardAvoidingViewProps}
        style={[styles.screen, { backgroundColor: background }, keyboardAvoidingViewProps?.style, formStyle]}
      >
        <ScreenFrame style={formContainerStyle} testID={testID}>
          <FormStatusBar statusBarParams={{ type, background }} />
          {refreshBarParams && (
            <FormRefreshBar
              isRefreshing={refreshBarParams.isRefreshing}
              loaderColor={barStyle}
              underlayColor={type?.includes('background') ? background : undefined}
              useTopSafeArea={Boolean(type?.includes('gradient'))}
              testID={`${testID}-refresh-bar`}
            />
          )}
          <FormFloatingHeader
            renderContent={() => this.renderFloatingHeader()}
            visible={showFloatingHeader}
            floatingStatusBarColor={floating.type && statusBarStyleMap[floating.type]}
            defaultStatusBarColor={barStyle}
            floatingBackgroundColor={floating.background}
            style={floatingHeaderStyle}
          />
          {this.renderStickyHeader()}
          {this.renderContent()}
          {this.renderStickyFooter()}
        </ScreenFrame>
      </KeyboardAvoidingView>
    );
  }
}

const styles = StyleSheet.create({
  screen: { flex: 1 },
  floatingHeader: { justifyContent: 'center' },
  stickyHeader: { ...commonStyles.headerSize, ...commonStyles.headerBottomBorder, zIndex: 10 },
});
