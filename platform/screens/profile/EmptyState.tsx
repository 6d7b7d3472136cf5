import { EmptyView } from '@/platform/components/listing/EmptyView';

/** What stands in place of an empty list on a profile */
export const EmptyState = ({ title, testID }: { title: string; testID: string }) => (
  <EmptyView title={title} textType="body" textColor="primary3" testID={testID} />
);
