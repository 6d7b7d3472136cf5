import { type RouteProp, useNavigation, useRoute } from '@react-navigation/native';
import { useRef } from 'react';
import { StyleSheet, View } from 'react-native';
import { useSafeAreaInsets } from 'react-native-safe-area-context';
import { AnalyticsContextProvider } from '@/platform/analytics/AnalyticsContext';
import { useAnalyticsInteractionEvents } from '@/platform/analytics/interactionEvents';
import { useAE_ScreenViewed, useFocusedAE_ScreenViewed } from '@/platform/analytics/screenViews';
import { Icon } from '@/platform/components/elementary/Icon';
import { TouchableOpacity } from '@/platform/components/elementary/TouchableOpacity';
import { Form } from '@/platform/components/form/containers';
import { PdfViewer } from '@/platform/components/pdf/PdfViewer';
import { platformConfigStore } from '@/platform/config/store';
import type { AllRoutes } from '@/platform/constants/routeParams';
import type { routes } from '@/platform/constants/routes';
import { useTracker } from '@/platform/tracker/TrackerContext';
import { useTranslations } from '@/platform/translations/useTranslations';
import { useOrientationUnlock } from '@/platform/utils/responsive/useOrientationUnlock';

const testID = 'pdf-simple-view';

/** A document that fills the screen */
export function PdfSimpleViewScreen() {
  const { document, analytics, trackingParams } = useRoute<RouteProp<AllRoutes, typeof routes.PDF_SIMPLE_VIEW>>().params;
  const navigation = useNavigation();
  const { f } = useTranslations();
  const { trackView } = useTracker();
  const { top, left } = useSafeAreaInsets();
  const screenParams = {
    screen_type: analytics?.type ?? undefined,
    screen_subtype: analytics?.subtype ?? undefined,
    screen_title: analytics?.title ?? undefined,
    ...(!platformConfigStore.applicationType.isMonobrand && { content_brand: analytics?.brand ?? undefined }),
  };
  const { sendAE_PDFViewed } = useAnalyticsInteractionEvents(screenParams);
  useOrientationUnlock();
  useFocusedAE_ScreenViewed();
  useAE_ScreenViewed(screenParams, Boolean(analytics?.brand && analytics.title));

  const reportOpen = () => {
    if (!analytics) return;
    const { subtype, brand } = analytics;
    const pdf = { pdf_id: document.id, pdf_name: document.name, pdf_category: subtype, pdf_brand: brand };
    void sendAE_PDFViewed(pdf);
  };
  const isRecorded = useRef(false);
  const recordView = () => {
    if (!trackingParams || isRecorded.current) return;
    isRecorded.current = true;
    void trackView('resource', trackingParams.uuid ?? '', trackingParams.brands, analytics?.platform);
  };
  return (
    <AnalyticsContextProvider screenParams={screenParams}>
      <Form.ScrollView
        stickyHeaderStyle={{ height: HEADER_HEIGHT + top }}
        renderStickyHeader={() => (
          <View style={styles.header}>
            <TouchableOpacity
              accessibilityRole="button"
              accessibilityLabel={f('action.close')}
              hitSlop={8}
              onPress={() => navigation.isFocused() && navigation.goBack()}
              testID={`${testID}-title-close-icon`}
            >
              <Icon.ColorSVG name="Close" />
            </TouchableOpacity>
          </View>
        )}
        testID={`${testID}-screen`}
      >
        {!!document.url && (
          <PdfViewer
            url={document.url}
            onOpen={reportOpen}
            onEnd={recordView}
            style={{ paddingHorizontal: left }}
            testID={`${testID}-pdf`}
          />
        )}
      </Form.ScrollView>
    </AnalyticsContextProvider>
  );
}

const HEADER_HEIGHT = 56;

const styles = StyleSheet.create({
  header: {
    flex: 1,
    flexDirection: 'row',
    alignItems: 'flex-end',
    justifyContent: 'space-between',
    paddingStart: 24,
    paddingEnd: 48,
    paddingBottom: 10,
  },
});
