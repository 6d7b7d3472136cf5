/*
 * Draws each sample item in each listed card type, then one card with a download handler.
 * ContentFrame surrounds them so that cards can query and navigate.
 */
import { StyleSheet, View } from 'react-native';
import { Card } from '@/platform/components';
import type { CardType } from '@/platform/config/types/fonts';
import { ContentFrame } from '@/platform/gallery/ContentFrame';
import { Example } from '@/platform/gallery/Example';
import { items } from '@/platform/gallery/sampleContent';

/**
 * The second value is the width of the card's box. Where it is left out, as for primary, the box
 * takes the wide style: the full row, but no more than 672. A width of 0 would still count as
 * given, since the test is for undefined.
 */
const types: [CardType, width?: number][] = [['primary'], ['secondary', 285], ['tertiary', 342], ['quaternary', 342], ['article-preview']];

export const Cards = () => (
  <ContentFrame>
    {types.map(([type, width]) => (
      <Example key={type} name={`Card ${type}`}>
        <View style={styles.cards}>
          {Object.values(items).map((data) => (
            <View key={data.id} style={width === undefined ? styles.wide : { width }}>
              <Card type={type} data={data} />
            </View>
          ))}
        </View>
      </Example>
    ))}
    <Example name="Card" note="with a download">
      <View style={{ width: 285 }}>
        <Card type="secondary" data={items.video} onDownloadPress={() => undefined} testID="download-card" />
      </View>
    </Example>
  </ContentFrame>
);

const styles = StyleSheet.create({
  cards: { flexDirection: 'row', flexWrap: 'wrap', gap: 24 },
  wide: { width: '100%', maxWidth: 672 },
});
