import { StyleSheet } from 'react-native';
import { Bundle } from '@/platform/api/generated/schema';
import { CardDescription } from '@/platform/components/cards/CardDescription';
import { CardPoster } from '@/platform/components/cards/CardPoster';
import type { LayoutProps } from '@/platform/components/cards/cardProps';
import { CardTile } from '@/platform/components/cards/CardTile';
import { platformConfigStore } from '@/platform/config/store';
import { useTranslations } from '@/platform/translations/useTranslations';
import { describeBelow, hideTopProgressBar } from './primarySecondary';

const look = platformConfigStore.platformStyles.card['card-secondary'];

/** One of several cards in a row or a grid */
export function CardSecondary({ data, onPress, containerStyle, invertedColors, hideProgress, testID }: LayoutProps) {
  const { translateIfPossible } = useTranslations();
  const { bundle, importance, name, progress } = data;
  const label = bundle === Bundle.Product ? translateIfPossible(importance?.translationKey, importance?.name) : importance?.name;
  const below = describeBelow(invertedColors, hideProgress);
  return (
    <CardTile onPress={onPress} style={[styles.tile, containerStyle]} testID={testID}>
      <CardPoster
        label={label}
        progress={progress}
        hideProgress={hideTopProgressBar ?? hideProgress}
        imageContainerStyle={[styles.poster, look?.imageContainer]}
        iconPlayStyle={look?.iconPlay}
        testID={testID}
      />
      <CardDescription {...below} title={name} cardType="secondary" containerStyle={[styles.words, below.containerStyle]} testID={testID} />
    </CardTile>
  );
}

const styles = StyleSheet.create({ tile: { flexGrow: 1 }, poster: { width: '100%' }, words: { padding: 16 } });
