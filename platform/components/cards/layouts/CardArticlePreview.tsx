import { StyleSheet, View } from 'react-native';
import { CardDescriptionArticle } from '@/platform/components/cards/CardDescriptionArticle';
import { CardMetadata } from '@/platform/components/cards/CardMetadata';
import { CardPoster } from '@/platform/components/cards/CardPoster';
import type { LayoutProps } from '@/platform/components/cards/cardProps';
import { CardTile } from '@/platform/components/cards/CardTile';
import { platformConfigStore } from '@/platform/config/store';
import { useOrientationContext } from '@/platform/utils/responsive/OrientationContext';
import { IS_TABLET_SCREEN } from '@/platform/utils/responsive/screenConstants';
import { screenSized } from '@/platform/utils/responsive/screenSized';

const { isInvertedColors } = platformConfigStore.platformConstants.card['card-article-preview'];
const look = platformConfigStore.platformStyles.card['card-article-preview'];

/** An article among others: on phones under its title, on tablets beside it */
export function CardArticlePreview({ data, onPress, containerStyle, testID }: LayoutProps) {
  const { screenWidth } = useOrientationContext();
  const title = <CardDescriptionArticle title={data.name} testID={testID} />;
  const poster = (
    <View style={styles.frame}>
      <CardPoster label={data.importance?.name} imageContainerStyle={[styles.poster, look?.posterContainer]} testID={testID} />
    </View>
  );
  const metadata = (
    <CardMetadata
      data={data}
      uuid={data.uuid}
      duration={data.duration}
      colorName={look?.metadataColor ?? 'cardMetadata2'}
      invertedColors={isInvertedColors}
      containerStyle={[styles.metadata, look?.metadata]}
      testID={testID}
    />
  );
  return IS_TABLET_SCREEN ? (
    <CardTile onPress={onPress} style={[styles.row, containerStyle]} testID={testID}>
      {poster}
      <View style={[styles.beside, { width: screenWidth - 324 - 96 }, look?.descriptionViewStyle]}>
        {title}
        {metadata}
      </View>
    </CardTile>
  ) : (
    <CardTile onPress={onPress} style={containerStyle} testID={testID}>
      {title}
      {poster}
      <View style={[styles.column, look?.descriptionViewStyle]}>{metadata}</View>
    </CardTile>
  );
}

const styles = StyleSheet.create({
  row: { flexDirection: 'row' },
  frame: IS_TABLET_SCREEN ? { width: 327 } : { paddingHorizontal: screenSized({ small: 16, default: 24 }) },
  poster: { width: '100%' },
  beside: { flexGrow: 1, flexShrink: 1 },
  column: { width: '100%', marginBottom: 25 },
  metadata: { marginHorizontal: 24, marginTop: 16, marginBottom: 8 },
});
