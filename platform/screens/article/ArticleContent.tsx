import { type ImageStyle, StyleSheet } from 'react-native';
import { splitEventValues } from '@/platform/analytics/valueRules';
import { Bundle } from '@/platform/api/generated/schema';
import { Separator } from '@/platform/components/elementary/Separator';
import { MediaBlock } from '@/platform/components/paragraphs/MediaBlock';
import { Paragraphs } from '@/platform/components/paragraphs/Paragraphs';
import { VideoPreview } from '@/platform/components/video/VideoPreview';
import { platformConfigStore } from '@/platform/config/store';
import { ThemeScreenID } from '@/platform/constants/screens';
import { IS_TABLET_SCREEN } from '@/platform/utils/responsive/screenConstants';
import { type Article, ArticleDetailsTestID as testID, useArticleContext } from './ArticleContext';

const { platformConstants, platformStyles, applicationType } = platformConfigStore;
const { videoPreviewStyle } = platformStyles['article-details']['video-content'];
const isMediaFullWidth = platformConstants['article-details']['article-plain-content']?.isMediaFullWidth;

/** What there is to read, or to watch */
export function ArticleContent() {
  const { article } = useArticleContext();
  if (article?.bundle === Bundle.Article) return <PlainContent article={article} />;
  if (article?.bundle === Bundle.Video) return <VideoContent article={article} />;
  return null;
}

function PlainContent({ article }: { article: Article }) {
  const { brandUUID, themed } = useArticleContext();
  const accentColor = themed?.colors?.paginationAccent;
  return (
    <>
      {!!article.gallery?.length && (
        <MediaBlock
          uuid={article.uuid}
          media={article.gallery}
          fullWidth={isMediaFullWidth}
          style={{ accentColor, marginBottom: 40 }}
          testID={testID}
        />
      )}
      <Paragraphs paragraphs={article.paragraphs} brandUUID={brandUUID} themeScreenID={ThemeScreenID.ArticleDetails} testID={testID} />
    </>
  );
}

function VideoContent({ article: { uuid, preview, videoCategory, platform, brand } }: { article: Article }) {
  const categories = splitEventValues(
    'screen_subtype',
    videoCategory?.map(({ name }) => name),
  );
  if (!preview?.video) return null;
  const { poster, thumbnail, ...video } = preview.video;
  return (
    <>
      <VideoPreview
        previewUri={poster?.url || thumbnail?.url}
        video={video}
        screenType="article"
        screenSubType={categories.screen_subtype}
        uuid={uuid}
        platform={platform}
        brandId={brand?.id}
        style={videoPreviewStyle as ImageStyle}
        testID={`${testID}-video`}
      />
      {!applicationType.isMonobrand && <Separator style={styles.separator} />}
    </>
  );
}

const styles = StyleSheet.create({ separator: { marginHorizontal: IS_TABLET_SCREEN ? 48 : 24, marginVertical: 48 } });
