/*
 * Shows the promoted paragraphs of an article on the home screen. The home data bring only the
 * article's id and a title, and `PromotedParagraphs` loads the article itself. It shows loading
 * and failure in its own place, so the sections around don't wait for it.
 */
import { Bundle } from '@/platform/api/generated/schema';
import { Loading } from '@/platform/components/elementary/Loading';
import { LoadFailure } from '@/platform/components/page/LoadFailure';
import { Paragraphs } from '@/platform/components/paragraphs/Paragraphs';
import { platformConfigStore } from '@/platform/config/store';
import { BrandUUID } from '@/platform/constants/brands';
import { ThemeScreenID } from '@/platform/constants/screens';
import { useArticleDetails } from '@/platform/content/details';
import { useHomeContext } from '@/platform/screens/home/HomeContext';
import { rootTestID } from '@/platform/screens/home/testIds';
import { TrapdoorSubtitle } from '@/platform/screens/home/trapdoors/TitleHeader';
import { MissingPart } from './MissingPart';

const testID = `${rootTestID}-additional-content`;

/** What a brand's article has for the home screen */
export function AdditionalContent() {
  const { additionalContentId, additionalContentTitle } = useHomeContext().data?.brand ?? {};
  // The article is requested in a component of its own, so its hook runs only when there is an id.
  return additionalContentId ? (
    <PromotedParagraphs id={additionalContentId} title={additionalContentTitle} />
  ) : (
    <MissingPart name="brand" />
  );
}

function PromotedParagraphs({ id, title }: { id: string; title?: string | null }) {
  const { article, loading, error, refetch } = useArticleDetails(id, Bundle.Article, true);
  if (loading) return <Loading testID={`${testID}-loading`} />;
  // An article that is already there stays on the screen even if loading it again fails.
  if (error && !article) return <LoadFailure onRetry={refetch} testID={`${testID}-failure`} />;
  const paragraphs = article?.paragraphs?.filter(({ promote }) => promote);
  // Covers a missing article as well as one that promotes nothing. Leaving here also drops the
  // title, which would otherwise stand over an empty place.
  if (!paragraphs?.length) return null;
  return (
    <>
      {title && <TrapdoorSubtitle value={title} />}
      <Paragraphs
        paragraphs={paragraphs}
        brandUUID={platformConfigStore.monobrand?.uuid ?? BrandUUID.UlvoZevuriv}
        themeScreenID={ThemeScreenID.ArticleDetails}
        imageResizeMode="contain"
        testID={`${testID}-paragraphs`}
      />
    </>
  );
}
