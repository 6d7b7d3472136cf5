import { Bundle } from '@/platform/api/generated/schema';
import { Loading } from '@/platform/components/elementary/Loading';
import { LoadFailure } from '@/platform/components/page/LoadFailure';
import { Paragraphs } from '@/platform/components/paragraphs/Paragraphs';
import { ThemeScreenID } from '@/platform/constants/screens';
import { useArticleDetails } from '@/platform/content/details';
import type { Brand } from '@/platform/screens/brand/brandTabs';

type Props = { brand: Brand; testID: string };

/** The promoted parts of an article that the brand has chosen */
export function AdditionalContent({ brand, testID }: Props) {
  return brand.additionalContentId ? <PromotedParagraphs id={brand.additionalContentId} brand={brand} testID={testID} /> : null;
}

function PromotedParagraphs({ id, brand, testID }: Props & { id: string }) {
  const { article, loading, error, refetch } = useArticleDetails(id, Bundle.Article, true);
  if (loading && !article) return <Loading testID={`${testID}-loading`} />;
  if (error && !article) return <LoadFailure onRetry={refetch} testID={`${testID}-load-failure`} />;
  const paragraphs = article?.paragraphs?.filter(({ promote, bundle }) => promote || bundle === Bundle.Separator);
  if (!paragraphs?.length) return null;
  return (
    <Paragraphs
      paragraphs={paragraphs}
      brandUUID={brand.uuid}
      themeScreenID={ThemeScreenID.ArticleDetails}
      imageResizeMode="contain"
      testID={testID}
    />
  );
}
