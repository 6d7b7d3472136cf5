import type { Bundle } from '@/platform/api/generated/schema';
import type { CardItem } from '@/platform/components/cards/cardItem';
import { usePressedItem } from '@/platform/components/cards/pressedItem';
import { useArticleDetails } from '@/platform/content/details';
import type { Article } from './ArticleContext';

/** The article or video of a page. While it is on its way, what its card said stands in for it. */
export function useArticle(id: string, bundle?: Bundle | null) {
  const { article, loading } = useArticleDetails(id, bundle);
  const sketch = usePressedItem(id, sketchArticle);
  return { article: article ?? (loading ? sketch : undefined), isComplete: Boolean(article), loading };
}

const sketchArticle = ({ id, uuid, name, subtitle, duration, bundle, brand, points, commentCount }: CardItem) =>
  ({ id, uuid, name, subtitle, duration, bundle, brand, points, commentCount }) as Article;
