import type { ComponentType } from 'react';
import { useAnalyticsContext } from '@/platform/analytics/AnalyticsContext';
import {
  categoryBasedParams,
  type ContentItem,
  getCurrentSubcategory,
  getEventBrands,
  getEventCollection,
} from '@/platform/analytics/contentValues';
import { useAE_BookmarkAddedDeleted } from '@/platform/analytics/userEvents';
import { splitEventValues } from '@/platform/analytics/valueRules';

type BookmarkProps = { entity: ContentItem; handleToggle?: (isAdded: boolean) => void };

export function withBookmarkAnalyticsContext<Props extends BookmarkProps>(Component: ComponentType<Props>) {
  return function BookmarkWithAnalytics(props: Props & { props_AE?: { content_brand?: string } }) {
    const { entity, props_AE } = props;
    const { screenParams } = useAnalyticsContext();
    const { sendEvent } = useAE_BookmarkAddedDeleted();

    function report(isAdded: boolean) {
      const { category, subcategory } = categoryBasedParams(entity, screenParams?.screen_subtype);
      const subtypes = getCurrentSubcategory(entity);
      void sendEvent({
        bookmark_action: isAdded ? 1 : -1,
        bookmark_id: entity.id,
        bookmark_name: entity.sourceName || entity.name,
        bookmark_category: category,
        bookmark_subcategory: subcategory,
        ...(typeof subtypes === 'string' ? { bookmark_subtype: subtypes } : splitEventValues('bookmark_subtype', subtypes)),
        ...getEventCollection('bookmark_collection', entity),
        ...getEventBrands('bookmark_brand', entity),
        ...(props_AE?.content_brand && { content_brand: props_AE.content_brand }),
      });
    }
    return <Component {...props} handleToggle={report} />;
  };
}
