/*
 * Shows one of two legal texts, the terms or the privacy policy, chosen by the route's parameter.
 * The outer component settles which one and names its analytics route; the inner one loads both
 * texts, picks its own and renders it as Markdown. If the text has not come once loading is over,
 * a failure notice with a retry takes its place.
 */
import { type RouteProp, useRoute } from '@react-navigation/native';
import { StyleSheet, View } from 'react-native';
import { AnalyticsContextProvider } from '@/platform/analytics/AnalyticsContext';
import { useFocusedAE_ScreenViewed } from '@/platform/analytics/screenViews';
import { Text } from '@/platform/components/elementary/Text';
import { withError } from '@/platform/components/errors/ErrorBoundary';
import { Form } from '@/platform/components/form/containers';
import { BackButtonAE } from '@/platform/components/headers/BackButton';
import { HeaderFloating } from '@/platform/components/headers/HeaderFloating';
import { Markdown } from '@/platform/components/markdown/Markdown';
import { LoadFailure } from '@/platform/components/page/LoadFailure';
import { colors } from '@/platform/config/assets';
import { platformConfigStore } from '@/platform/config/store';
import type { AllRoutes } from '@/platform/constants/routeParams';
import { loginRoutes } from '@/platform/constants/routes';
import { TechnicalInfoScreens } from '@/platform/constants/screens';
import { useTechnicalInfo } from '@/platform/settings/technicalInfo';
import { useOwner } from '@/platform/storage/owner';
import { useTranslations } from '@/platform/translations/useTranslations';
import { screenSized } from '@/platform/utils/responsive/screenSized';

const { backButtonColor = colors.primaryBlack } = platformConfigStore.platformConstants['technical-info'];
/**
 * The fallback allows for a brand without styles for this screen. The constants above have none,
 * so their entry must be there.
 */
const { header } = platformConfigStore.platformStyles['technical-info'] ?? {};

/**
 * Keyed by the same values as the route's parameter, so title and analytics route can't get out of
 * step. A further document needs an entry here and a branch in both components.
 */
const documents = {
  [TechnicalInfoScreens.TERMS]: { title: 'pages.termsAndConditions.title', route: loginRoutes.TAC },
  [TechnicalInfoScreens.POLICY]: { title: 'pages.privacyPolicy.title', route: loginRoutes.PRIVACY_POLICY },
} as const;

const markdown = {
  body: { color: colors.primaryBlack },
  bullet: { color: colors.secondary2 },
  quote: { borderColor: colors.secondary2 },
  list: { marginTop: 16, marginBottom: 32 },
};

/**
 * The provider has to stand outside `LegalText`, whose screen-view hook runs beneath it. The key
 * remounts the text when the parameter changes from one document to the other, so no state is
 * carried over between them.
 */
function TechnicalInfo() {
  const { params } = useRoute<RouteProp<AllRoutes, 'Technical info'>>();
  // Anything but the terms, missing parameters included, leads to the policy.
  const screen = params?.screen === TechnicalInfoScreens.TERMS ? TechnicalInfoScreens.TERMS : TechnicalInfoScreens.POLICY;
  return (
    <AnalyticsContextProvider routeName={documents[screen].route}>
      <LegalText key={screen} screen={screen} />
    </AnalyticsContextProvider>
  );
}

function LegalText({ screen }: { screen: TechnicalInfoScreens }) {
  useFocusedAE_ScreenViewed();
  const { f } = useTranslations();
  const owner = useOwner();
  const { loading, terms, policy, refetch } = useTechnicalInfo();
  const title = f(documents[screen].title);
  // Both parts are needed: a policy with an overview but no body gives an empty text, not half a
  // policy.
  const wholePolicy = policy?.overview && policy.body ? `${policy.overview}\n ${policy.body}` : '';
  // `text` is what gets drawn and `source` tells whether anything arrived. They differ for the
  // policy: one that came with a part missing has an empty `text` but a defined `source`, so the
  // page stays blank and offers no retry.
  const [text, source] = screen === TechnicalInfoScreens.TERMS ? [terms, terms] : [wholePolicy, policy];
  return (
    <Form.ScrollView
      loading={loading && !terms && !policy}
      renderFloatingHeader={() => <HeaderFloating title={title} showSearch={Boolean(owner)} testID="technical-info" />}
      testID="technical-info"
    >
      <View style={[styles.header, header]}>
        <BackButtonAE colorValue={backButtonColor} testID="technical-info-back-button" />
      </View>
      <View style={styles.text}>
        <Text type="heading-s" accessibilityRole="header" style={styles.title} testID="technical-info-title">
          {title}
        </Text>
        {!loading && source === undefined ? (
          <LoadFailure onRetry={refetch} testID="technical-info-failure" />
        ) : (
          <Markdown customStyles={markdown} testID="technical-info-text">
            {text}
          </Markdown>
        )}
      </View>
    </Form.ScrollView>
  );
}

export const TechnicalInfoScreen = withError(TechnicalInfo);

const styles = StyleSheet.create({
  header: { paddingHorizontal: 16, paddingTop: 16, alignItems: 'flex-start' },
  text: { paddingVertical: 24, paddingHorizontal: screenSized({ tablet: 48, default: 24 }) },
  title: { textAlign: 'center', marginBottom: 24 },
});
