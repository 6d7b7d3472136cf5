import { StyleSheet, View } from 'react-native';
import { CardDescription } from '@/platform/components/cards/CardDescription';
import { CardPoster } from '@/platform/components/cards/CardPoster';
import type { LayoutProps } from '@/platform/components/cards/cardProps';
import { CardTile } from '@/platform/components/cards/CardTile';
import { commonStyles } from '@/platform/components/elementary/commonStyles';
import { colors } from '@/platform/config/assets';
import { screenSized } from '@/platform/utils/responsive/screenSized';

/** A row of a listing on phones */
export const CardQuaternary = ({ data, onPress, containerStyle, invertedColors, themed, testID }: LayoutProps) => (
  <CardTile onPress={onPress} style={[styles.tile, containerStyle]} testID={testID}>
    <CardPoster
      label={data.importance?.name}
      progress={data.progress || undefined}
      hideProgress={false}
      imageContainerStyle={styles.poster}
      iconPlayStyle={styles.play}
      chipPaddings={8}
      size="sm"
      themed={themed}
      testID={testID}
    />
    <View style={styles.column}>
      <CardDescription
        title={data.name}
        cardType="quaternary"
        hideProgress
        invertedColors={invertedColors}
        wrapperStyle={[styles.wrapper, commonStyles.noTileShadow]}
        containerStyle={[styles.words, { backgroundColor: invertedColors ? colors.cardBg2 : colors.cardBg1 }]}
        titleStyle={styles.title}
        testID={testID}
      />
    </View>
  </CardTile>
);

const styles = StyleSheet.create({
  tile: { flexDirection: 'row' },
  poster: { width: screenSized({ small: 110, default: 154 }), alignSelf: 'flex-start', borderRadius: 4 },
  play: { width: 24, height: 24, marginStart: 8, marginBottom: 8 },
  column: { flex: 1 },
  wrapper: { backgroundColor: colors.transparent },
  words: { padding: 0, marginStart: 8, borderRadius: 0 },
  title: { marginBottom: 8 },
});
