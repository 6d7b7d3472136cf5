import { type NavigationProp, StackActions, useRoute } from '@react-navigation/native';
import { ScrollView, StyleSheet, View } from 'react-native';
import { Button } from '@/platform/components/elementary/Button';
import { Text } from '@/platform/components/elementary/Text';
import { NoInternet } from '@/platform/components/page/NoInternet';
import { StaticPage } from '@/platform/components/page/StaticPage';
import { colors } from '@/platform/config/assets';
import { platformConfigStore } from '@/platform/config/store';
import type { AllRoutes } from '@/platform/constants/routeParams';
import { routes } from '@/platform/constants/routes';
import { useOwner } from '@/platform/storage/owner';
import { useTranslations } from '@/platform/translations/useTranslations';
import { useInternetContext } from '@/platform/utils/InternetContext';
import { useOrientationContext } from '@/platform/utils/responsive/OrientationContext';
import { IS_TABLET_SCREEN } from '@/platform/utils/responsive/screenConstants';

const { errorTextFontType } = platformConfigStore.platformFonts['error-boundary-content'];
const { suggestionText500 } = platformConfigStore.platformConstants['error-boundary-content'];

type Props = { errorCode?: string; navigation: NavigationProp<AllRoutes> };

export function ErrorBoundaryContent({ errorCode: statusCode = '', navigation }: Props) {
  const { f } = useTranslations();
  const { name, params } = useRoute();
  const { isInternetReachable } = useInternetContext();
  const { screenHeight } = useOrientationContext();
  const isSignedIn = Boolean(useOwner());
  const isNotFound = statusCode === '404';
  const isServerError = statusCode.startsWith('5');
  const isOffline = !isInternetReachable && !isNotFound && !isServerError;

  const texts = () => {
    if (isNotFound) return [f('pages.error.404'), f('pages.error.errorCode', { statusCode })];
    if (isOffline) return [f('common.info.noInternet'), f('search.flyout.suggestion.error')];
    if (!isServerError) return [f('common.errorMessage.withoutStatusCode'), f('search.flyout.suggestion.error')];
    const { isMonobrand } = platformConfigStore.applicationType;
    return [
      isMonobrand ? f('common.errorMessage.withoutStatusCode') : f('common.errorMessage', { statusCode }),
      f(suggestionText500 as string, { statusCode }),
    ];
  };
  const button = () => {
    if (!isSignedIn && (isNotFound || isServerError)) {
      return { label: f('pages.login.password.title'), onPress: () => navigation.reset({ index: 0, routes: [{ name: routes.LOGIN }] }) };
    }
    if (isNotFound) return undefined;
    return { label: f('pages.error.button.refresh'), onPress: () => navigation.dispatch(StackActions.replace(name, params)) };
  };

  const [message, suggestion] = texts();
  const action = button();
  // In the low window of an old PC, nobody would see the button.
  const paddingTop = IS_TABLET_SCREEN && screenHeight >= 720 ? 250 : 67;
  return (
    <StaticPage
      headerType="logo-header"
      headerThemeType="secondary"
      headerBackButton={navigation.canGoBack()}
      headerBackButtonHandler={() => navigation.goBack()}
      screenBackgroundColor={colors.whiteAbsolute}
      contentStyle={styles.page}
      testID="error"
    >
      <ScrollView contentContainerStyle={[styles.content, { paddingTop }]}>
        <View style={styles.texts} accessibilityRole="alert">
          <Text accessibilityRole="header" type={errorTextFontType} color="primary3" style={styles.text} testID="error-text">
            {message}
          </Text>
          <Text type="body" color="primary3" style={styles.text} testID="error-code">
            {suggestion}
          </Text>
        </View>
        {action && <Button {...action} style={styles.button} testID="error-button" />}
        {!isOffline && <NoInternet testID="error" />}
      </ScrollView>
    </StaticPage>
  );
}

const styles = StyleSheet.create({
  page: { flex: 1 },
  content: { alignItems: 'center', gap: 30, paddingHorizontal: IS_TABLET_SCREEN ? 150 : 24, paddingBottom: 24 },
  texts: { alignItems: 'center', gap: 30 },
  text: { textAlign: 'center' },
  button: { paddingHorizontal: 50 },
});
