import { StyleSheet } from 'react-native';
import { CardDescription } from '@/platform/components/cards/CardDescription';
import { CardPoster } from '@/platform/components/cards/CardPoster';
import type { LayoutProps } from '@/platform/components/cards/cardProps';
import { CardTile } from '@/platform/components/cards/CardTile';
import { commonStyles } from '@/platform/components/elementary/commonStyles';
import { colors } from '@/platform/config/assets';
import { platformConfigStore } from '@/platform/config/store';

const look = platformConfigStore.platformStyles.card['card-tertiary'];

/** A card of a listing on tablets */
export const CardTertiary = ({ data, onPress, containerStyle, invertedColors, themed, testID }: LayoutProps) => (
  <CardTile onPress={onPress} style={containerStyle} testID={testID}>
    <CardPoster
      label={data.importance?.name}
      progress={data.progress || undefined}
      hideProgress={false}
      imageContainerStyle={styles.poster}
      iconPlayStyle={styles.play}
      themed={themed}
      testID={testID}
    />
    <CardDescription
      title={data.name}
      cardType="tertiary"
      hideProgress
      invertedColors={invertedColors}
      wrapperStyle={[styles.wrapper, commonStyles.noTileShadow]}
      containerStyle={[styles.words, { backgroundColor: invertedColors ? colors.cardBg2 : colors.cardBg1 }, look?.cardDescriptionContainer]}
      titleStyle={look?.titleStyle}
      testID={testID}
    />
  </CardTile>
);

const styles = StyleSheet.create({
  poster: { width: '100%', borderRadius: 4 },
  play: { marginStart: 16, marginBottom: 16 },
  wrapper: { backgroundColor: colors.transparent },
  words: { padding: 0, paddingTop: 10 },
});
