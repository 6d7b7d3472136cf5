import { type RouteProp, useRoute } from '@react-navigation/native';
import type { ReactNode } from 'react';
import { StyleSheet, View } from 'react-native';
import { DetailsAnalytics } from '@/platform/analytics/DetailsAnalytics';
import { withError } from '@/platform/components/errors/ErrorBoundary';
import { Form } from '@/platform/components/form/containers';
import { HeaderDetails } from '@/platform/components/headers/HeaderDetails';
import { platformConfigStore } from '@/platform/config/store';
import type { AllRoutes } from '@/platform/constants/routeParams';
import type { commonDetailsRoutes } from '@/platform/constants/routes';
import { useResourceOrRsm } from '@/platform/content/details';
import { ResourceContextProvider, type ResourceRecord, rootTestID } from './ResourceContext';
import { useRecordView } from './useRecordView';

const { platformStyles, applicationType } = platformConfigStore;
const { separatorColor } = platformStyles['resource-details']['screen-wrapper'];

const getScreenParams = (resource?: ResourceRecord) => ({
  screen_subtype: resource?.category?.sourceName || resource?.category?.name || undefined,
  screen_title: resource?.sourceName ?? undefined,
  ...(!applicationType.isMonobrand && { content_brand: resource?.brand?.name ?? undefined }),
});

/** The frame of a resource's page, which records once that somebody saw all of it */
function ResourceFrame({ children }: { children: ReactNode }) {
  const { resourceId, bundle } = useRoute<RouteProp<AllRoutes, typeof commonDetailsRoutes.RESOURCE_DETAILS>>().params;
  const { data, loading, resourceType } = useResourceOrRsm(resourceId, bundle);
  const resource: ResourceRecord | undefined = data;
  const { recordView, onPageLayout, onContentLayout, onDocumentOpen } = useRecordView(resource, resourceType);
  const AE_ScreenParams = getScreenParams(resource);
  const header = { entity: resource, bundle: resource?.bundle ?? undefined, separatorColor };
  return (
    <DetailsAnalytics
      screenParams={AE_ScreenParams}
      isKnown={Boolean(resource?.brand?.name && resource.sourceName)}
      isResultKnown={Boolean(resource?.brand?.name && resource.name)}
    >
      <Form.ScrollView
        loading={loading && !resource}
        renderFloatingHeader={() => <HeaderDetails {...header} testID={`${rootTestID}-floating-header`} />}
        scrollViewProps={{ onLayout: onPageLayout }}
        onEndReached={recordView}
        testID={`${rootTestID}-screen`}
      >
        <View onLayout={onContentLayout}>
          <HeaderDetails {...header} useAE testID={`${rootTestID}-header`} />
          {resource && (
            <ResourceContextProvider value={{ resource, resourceType, AE_ScreenParams, onDocumentOpen }}>
              <View style={styles.content}>{children}</View>
            </ResourceContextProvider>
          )}
        </View>
      </Form.ScrollView>
    </DetailsAnalytics>
  );
}

export const ResourceScreenWrapper = withError(ResourceFrame);

const styles = StyleSheet.create({ content: { paddingBottom: 40 } });
