import { StyleSheet, type ViewStyle } from 'react-native';
import { CardDescription } from '@/platform/components/cards/CardDescription';
import { CardPoster } from '@/platform/components/cards/CardPoster';
import type { LayoutProps } from '@/platform/components/cards/cardProps';
import { CardTile } from '@/platform/components/cards/CardTile';
import { platformConfigStore } from '@/platform/config/store';
import { IS_TABLET_SCREEN } from '@/platform/utils/responsive/screenConstants';
import { useScreenOriented } from '@/platform/utils/responsive/useScreenOriented';
import { describeBelow, hideTopProgressBar } from './primarySecondary';

const look = platformConfigStore.platformStyles.card['card-primary'];

/** The one item that a page begins with */
export function CardPrimary({ data, onPress, containerStyle, invertedColors, hideProgress, testID }: LayoutProps) {
  const frame = useScreenOriented<ViewStyle>({ portrait: IS_TABLET_SCREEN ? styles.portraitTablet : {}, landscape: styles.landscape });
  const below = describeBelow(invertedColors, hideProgress);
  return (
    <CardTile onPress={onPress} style={[styles.tile, frame, containerStyle]} testID={testID}>
      <CardPoster
        label={data.importance?.name}
        progress={data.progress || undefined}
        hideProgress={hideTopProgressBar || Boolean(hideProgress)}
        imageContainerStyle={[styles.poster, look.posterImage]}
        iconPlayStyle={look.iconPlay}
        testID={testID}
      />
      <CardDescription {...below} title={data.name} cardType="primary" wrapperStyle={[styles.words, below.wrapperStyle]} testID={testID} />
    </CardTile>
  );
}

const styles = StyleSheet.create({
  tile: { width: '100%' },
  portraitTablet: { paddingHorizontal: 48 },
  landscape: { maxWidth: 672 },
  poster: { width: '100%', borderTopLeftRadius: 4, borderTopRightRadius: 4 },
  words: { borderRadius: 0 },
});
