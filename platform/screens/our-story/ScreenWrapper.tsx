/*
 * Fetches the brand's story and lays out the scrolling page around it, with its headers and its
 * failure and empty views. The result goes into OurStoryContext, from which the blocks passed as
 * children read it, so they need no query of their own.
 */
import type { ReactNode } from 'react';
import { useFocusedAE_ScreenViewed } from '@/platform/analytics/screenViews';
import { useOurStoryQuery } from '@/platform/api/operations';
import { Form } from '@/platform/components/form/containers';
import { BlackHeader } from '@/platform/components/headers/BlackHeader';
import { HeaderFloating } from '@/platform/components/headers/HeaderFloating';
import { EmptyView } from '@/platform/components/listing/EmptyView';
import { LoadFailure } from '@/platform/components/page/LoadFailure';
import { platformConfigStore } from '@/platform/config/store';
import { useTranslations } from '@/platform/translations/useTranslations';
import { OurStoryContextProvider, rootTestID } from './OurStoryContext';

const { platformConstants, platformStyles } = platformConfigStore;
/**
 * Read once when the module loads; a build may bring its own title key, otherwise the common one
 * is used.
 */
const titleKey = platformConstants['our-story']?.pageTitle ?? 'pages.ourStory.title';
const { contentContainerStyle } = platformStyles['our-story']['screen-wrapper'];

export function useOurStory() {
  // Asks the network on mount even if the story is cached, so a changed story is not hidden by an
  // old copy.
  const { data, loading, error, refetch } = useOurStoryQuery({ fetchPolicy: 'network-only' });
  return { data: data?.ourStory, loading, error, refetch };
}

/** Loads the story for the blocks inside. */
export function ScreenWrapper({ children }: { children: ReactNode }) {
  // An error shows the retry view, and a finished load without a story or an error shows the empty
  // view. The children are passed on in all these cases, so a block has to cope with missing data.
  const { data, loading, error, refetch } = useOurStory();
  const { f } = useTranslations();
  useFocusedAE_ScreenViewed();
  return (
    <Form.ScrollView
      loading={loading}
      statusBarParams={{ type: 'white-gradient' }}
      scrollViewProps={{ contentContainerStyle }}
      renderHeader={() => <BlackHeader testID={`${rootTestID}-header`} />}
      renderFloatingHeader={() => <HeaderFloating title={f(titleKey)} testID={`${rootTestID}-header`} />}
      testID={rootTestID}
    >
      <OurStoryContextProvider data={data} loading={loading}>
        {children}
      </OurStoryContextProvider>
      {error && <LoadFailure onRetry={refetch} testID={`${rootTestID}-load-failure`} />}
      {!data && !loading && !error && (
        <EmptyView
          title={f('pages.ourStory.noData')}
          textType="body-large"
          textColor="primary3"
          style={{ marginHorizontal: 24 }}
          testID={rootTestID}
        />
      )}
    </Form.ScrollView>
  );
}
