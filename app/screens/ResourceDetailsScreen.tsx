import { platformConfigStore } from '@/platform/config/store';
import { ResourceComponents as Resource } from '@/platform/screens/resource/ResourceComponents';
import { ResourceScreenWrapper } from '@/platform/screens/resource/ResourceScreenWrapper';

const { showComments } = platformConfigStore.featureToggle;

/** The page of a picture, a film or a document to work with, or of a store's manual */
export const ResourceDetailsScreen = () => (
  <ResourceScreenWrapper>
    <Resource.Content />
    {showComments && <Resource.Comments />}
  </ResourceScreenWrapper>
);
