import type { ComponentType } from 'react';
import { useAnalyticsContext } from '@/platform/analytics/AnalyticsContext';
import { type ContentItem, describeMarked } from '@/platform/analytics/contentValues';
import { useAE_BookmarkAddedDeleted } from '@/platform/analytics/userEvents';

type BookmarkProps = { entity: ContentItem; handleToggle?: (isAdded: boolean) => void };

export function withBookmarkAnalyticsContext<Props extends BookmarkProps>(Component: ComponentType<Props>) {
  return function BookmarkWithAnalytics(props: Props & { props_AE?: { content_brand?: string } }) {
    const { entity, props_AE } = props;
    const { screenParams } = useAnalyticsContext();
    const { sendEvent } = useAE_BookmarkAddedDeleted();

    function report(isAdded: boolean) {
      void sendEvent({
        bookmark_action: isAdded ? 1 : -1,
        bookmark_name: entity.sourceName || entity.name,
        ...describeMarked('bookmark', entity, screenParams?.screen_subtype),
        ...(props_AE?.content_brand && { content_brand: props_AE.content_brand }),
      });
    }
    return <Component {...props} handleToggle={report} />;
  };
}
