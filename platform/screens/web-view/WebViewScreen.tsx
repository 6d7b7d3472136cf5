/*
 * Shows a web address under a header with a close button. Depending on the device and on whether a
 * lesson is launched, the body is either the page itself or a notice with a button that opens it
 * elsewhere. The close button and the hardware back button share one `close`.
 */
import { type RouteProp, useNavigation, useRoute } from '@react-navigation/native';
import { StyleSheet, View } from 'react-native';
import { useFocusedAE_ScreenViewed } from '@/platform/analytics/screenViews';
import { Icon } from '@/platform/components/elementary/Icon';
import { TouchableOpacity } from '@/platform/components/elementary/TouchableOpacity';
import { Form } from '@/platform/components/form/containers';
import { platformConfigStore } from '@/platform/config/store';
import type { AllRoutes } from '@/platform/constants/routeParams';
import type { routes } from '@/platform/constants/routes';
import { showsPagesInside } from '@/platform/device/links';
import { useTranslations } from '@/platform/translations/useTranslations';
import { useOrientationUnlock } from '@/platform/utils/responsive/useOrientationUnlock';
import { useHardwareBack } from '@/platform/utils/useHardwareBack';
import { LeftoversNotice } from './LeftoversNotice';
import { LrsWebView } from './LrsWebView';

const { header, headerBorder, closeButton } = platformConfigStore.platformStyles['web-view'];

/** The browser inside the app: lessons and, on phones, surveys and pages of the identity provider */
export function WebViewScreen() {
  // `authorized` may be undefined and is passed on as it is: `LrsWebView` then grants it only if
  // there is a `lessonConfig`. An explicit false stays false, even for a lesson.
  const { url, redirectUrl, lessonConfig, authorized, unlockOrientations } =
    useRoute<RouteProp<AllRoutes, typeof routes.WEB_VIEW>>().params;
  const navigation = useNavigation();
  const { f } = useTranslations();
  const close = () => {
    // The focus check keeps a second press from closing the screen below, and `canGoBack` covers a
    // screen with nothing beneath it.
    if (navigation.isFocused() && navigation.canGoBack()) navigation.goBack();
  };
  useHardwareBack(false, close);
  useOrientationUnlock(undefined, Boolean(unlockOrientations));
  useFocusedAE_ScreenViewed();

  // A lesson goes to `LrsWebView` even where pages aren't shown inside, because it needs the
  // settings and messages that only that view handles. The form's own scrolling is off, which
  // leaves scrolling to the page.
  return (
    <Form.ScrollView
      testID="web-view"
      useScrollview={false}
      stickyHeaderStyle={[header, headerBorder]}
      renderStickyHeader={() => (
        <View style={styles.header}>
          <TouchableOpacity
            accessibilityRole="button"
            accessibilityLabel={f('action.close')}
            hitSlop={8}
            onPress={close}
            testID="web-view-close"
          >
            <Icon.ColorSVG name="Close" style={closeButton} />
          </TouchableOpacity>
        </View>
      )}
    >
      {showsPagesInside || lessonConfig ? (
        <LrsWebView url={url} redirectUrl={redirectUrl} lessonConfig={lessonConfig} authorized={authorized} />
      ) : (
        <LeftoversNotice url={url} />
      )}
    </Form.ScrollView>
  );
}

const styles = StyleSheet.create({
  header: { flex: 1, flexDirection: 'row', justifyContent: 'flex-end', alignItems: 'flex-end', paddingHorizontal: 16, paddingBottom: 16 },
});
