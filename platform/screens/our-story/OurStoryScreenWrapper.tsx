import type { ReactNode } from 'react';
import { useFocusedAE_ScreenViewed } from '@/platform/analytics/screenViews';
import { useOurStoryQuery } from '@/platform/api/operations';
import { withError } from '@/platform/components/errors/ErrorBoundary';
import { Form } from '@/platform/components/form/containers';
import { BlackHeader } from '@/platform/components/headers/BlackHeader';
import { HeaderFloating } from '@/platform/components/headers/HeaderFloating';
import { EmptyView } from '@/platform/components/listing/EmptyView';
import { LoadFailure } from '@/platform/components/page/LoadFailure';
import { Paragraphs } from '@/platform/components/paragraphs/Paragraphs';
import { RelatedSection } from '@/platform/components/sections/RelatedSection';
import { Timeline } from '@/platform/components/sections/Timeline';
import { colors } from '@/platform/config/assets';
import { platformConfigStore } from '@/platform/config/store';
import { ThemeScreenID } from '@/platform/constants/screens';
import { useTranslations } from '@/platform/translations/useTranslations';
import { useInternetReachable } from '@/platform/utils/InternetContext';

const rootTestID = 'our-story';

const { platformConstants, platformStyles, platformFonts } = platformConfigStore;
const titleKey = platformConstants['our-story']?.pageTitle ?? 'pages.ourStory.title';
const look = platformStyles['our-story'];

/** How a brand came to be. What a build puts inside stands before the story. */
export const OurStoryScreenWrapper = withError(function OurStory({ children }: { children?: ReactNode }) {
  const { data, loading, error, refetch } = useOurStoryQuery({ fetchPolicy: 'network-only', notifyOnNetworkStatusChange: true });
  const { f } = useTranslations();
  const retry = () => void refetch().catch((reason: unknown) => console.warn('The story is still missing', reason));
  useFocusedAE_ScreenViewed();
  useInternetReachable(() => {
    if (error) retry();
  });
  const story = data?.ourStory;
  const { brand, paragraphs, timeline, relatedLearning } = story ?? {};
  return (
    <Form.ScrollView
      loading={loading}
      statusBarParams={{ type: 'white-gradient' }}
      scrollViewProps={{ contentContainerStyle: look['screen-wrapper'].contentContainerStyle }}
      renderHeader={() => <BlackHeader testID={`${rootTestID}-header`} />}
      renderFloatingHeader={() => <HeaderFloating title={f(titleKey)} testID={`${rootTestID}-header`} />}
      testID={rootTestID}
    >
      {children}
      {error && <LoadFailure onRetry={retry} testID={`${rootTestID}-load-failure`} />}
      {!story && !error && (
        <EmptyView
          title={f('pages.ourStory.noData')}
          textType="body-large"
          textColor="primary3"
          style={{ marginHorizontal: 24 }}
          testID={rootTestID}
        />
      )}
      <Paragraphs paragraphs={paragraphs} brandUUID={brand?.uuid} themeScreenID={ThemeScreenID.OurStory} testID={rootTestID} />
      {!!timeline?.length && (
        <Timeline timeline={timeline} brandUUID={brand?.uuid} titleType={platformFonts.timeline?.title} testID={rootTestID} />
      )}
      {!!relatedLearning?.length && (
        <RelatedSection
          data={relatedLearning}
          title={f('common.relatedLearning')}
          titleStyle={{ color: colors.primaryBlack }}
          containerStyle={[{ paddingTop: 64 }, look['related-content'].container]}
          sliderName_AE="Related Learning"
          sliderType_AE="ourstoryrelatedlearning"
          testID={`${rootTestID}-related-learning`}
        />
      )}
    </Form.ScrollView>
  );
});
