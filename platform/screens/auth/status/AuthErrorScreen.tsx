/*
 * Lays out the auth status route: a hero image, a page with a logo header, and a scrolling body
 * with the language and help section at its foot. `params.type` decides the body, which is the
 * biometric offer for BiometricToggle and AccountStatus for the kinds that have labels. The text
 * colour is state whose setter goes to the hero image, and its value flows to the header theme,
 * the body and the help section alike. Going back does not pop the stack but runs `leave`, which
 * signs out where needed and starts afresh at the login page.
 */
import { type NavigationProp, type RouteProp, useNavigation, useRoute } from '@react-navigation/native';
import { useState } from 'react';
import { ScrollView, StyleSheet, View } from 'react-native';
import { useFocusedAE_ScreenViewed } from '@/platform/analytics/screenViews';
import { PageType } from '@/platform/api/generated/schema';
import { finishLogoutProcess, logout } from '@/platform/auth/session';
import { HeroImage } from '@/platform/components/heroes/HeroImage';
import { LangHelpSection } from '@/platform/components/language/LangHelpSection';
import { StaticPage } from '@/platform/components/page/StaticPage';
import { colors } from '@/platform/config/assets';
import { platformConfigStore } from '@/platform/config/store';
import type { ColorName } from '@/platform/config/types/palette';
import type { AllRoutes } from '@/platform/constants/routeParams';
import { routes } from '@/platform/constants/routes';
import { AuthErrorType } from '@/platform/constants/screens';
import { IS_ANDROID, IS_SCREEN_HEIGHT_LESS_720, IS_TABLET_SCREEN } from '@/platform/utils/responsive/screenConstants';
import { screenSized } from '@/platform/utils/responsive/screenSized';
import { useScreenOriented } from '@/platform/utils/responsive/useScreenOriented';
import { AccountStatus } from './AccountStatus';
import { BiometricOffer } from './BiometricOffer';
import { LABEL_KEYS, TYPES_WITHOUT_BACK_BUTTON } from './labels';

/**
 * The default steps in only when the brand leaves the value undefined.
 */
const { heroImagePageType = PageType.Registration } = platformConfigStore.platformConstants['auth-error'];

/**
 * `in` tests the key at run time, and the type predicate lets AccountStatus take the params
 * without a cast. BiometricToggle, the one kind left out of `LABEL_KEYS`, fails the test, so the
 * two bodies exclude each other.
 */
const hasLabels = (params: AllRoutes['Auth error']): params is AllRoutes['Auth error'] & { type: keyof typeof LABEL_KEYS } =>
  params.type in LABEL_KEYS;

/**
 * Black text goes with dark status bar content and, on Android, a header in `whiteAbsolute`; any
 * other text colour gives light content and `blackAbsolute`. Elsewhere the header stays
 * transparent and the picture shows through.
 */
const themeFor = (color: ColorName) => {
  const isDark = color === 'primaryBlack';
  return {
    barStyle: isDark ? ('dark-content' as const) : ('light-content' as const),
    headerBackgroundColor: IS_ANDROID ? colors[isDark ? 'whiteAbsolute' : 'blackAbsolute'] : 'transparent',
    headerTextColor: colors[color],
  };
};

/** Tells how things stand with an account, and how to go on. */
export function AuthErrorScreen() {
  const { params } = useRoute<RouteProp<AllRoutes, typeof routes.AUTH_ERROR>>();
  const navigation = useNavigation<NavigationProp<AllRoutes>>();
  // Holds until `HeroImage` calls the setter with another colour.
  const [color, setColor] = useState<ColorName>('primaryWhite');
  const paddingTop = useScreenOriented({ portrait: IS_TABLET_SCREEN ? 240 : 0, landscape: IS_TABLET_SCREEN ? 140 : 0 });
  useFocusedAE_ScreenViewed();

  // The way out sits in `finally`, so a `logout` that fails cannot hold anybody on this page.
  // LinkActivated skips `logout` and keeps an existing session.
  const leave = async () => {
    try {
      // Whoever opened an old mail may be signed in.
      if (params.type !== AuthErrorType.LinkActivated) await logout();
    } finally {
      // Runs on each way out, also after a skipped or failed `logout`, and before the stack is
      // replaced. The reset leaves login as the single route, so going back from there cannot
      // return to this page.
      finishLogoutProcess();
      navigation.reset({ index: 0, routes: [{ name: routes.LOGIN }] });
    }
  };

  return (
    <HeroImage
      pageType={heroImagePageType}
      showTitle={false}
      withLoader
      setInnerTextColor={setColor}
      style={styles.hero}
      testID="auth-error"
    >
      <StaticPage
        headerType="logo-header"
        headerThemeType="primary"
        headerCustomTheme={themeFor(color)}
        headerBackButton={!TYPES_WITHOUT_BACK_BUTTON.includes(params.type)}
        headerBackButtonHandler={() => void leave()}
        contentStyle={styles.page}
        testID="auth-error"
      >
        <ScrollView contentContainerStyle={[styles.content, IS_SCREEN_HEIGHT_LESS_720() && styles.low, { paddingTop }]}>
          <View style={styles.message}>
            {params.type === AuthErrorType.BiometricToggle && <BiometricOffer params={params} color={color} />}
            {hasLabels(params) && <AccountStatus params={params} color={color} />}
          </View>
          <LangHelpSection color={color} stickToBottom={false} testID="auth-error-language-help" />
        </ScrollView>
      </StaticPage>
    </HeroImage>
  );
}

/**
 * `flexGrow` stretches short content to the full height, where 'space-between' pushes the help
 * section to the bottom. Longer content still grows past the screen and scrolls.
 */
const styles = StyleSheet.create({
  hero: { width: '100%', height: '100%' },
  page: { flex: 1 },
  content: {
    flexGrow: 1,
    justifyContent: 'space-between',
    paddingHorizontal: screenSized({ small: 24, tablet: 167, default: 40 }),
    paddingBottom: 24,
  },
  low: { marginTop: 30 },
  message: {
    alignSelf: 'center',
    alignItems: 'center',
    width: screenSized<number | string>({ tablet: 495, default: '100%' }) as number,
    maxWidth: '100%',
  },
});
