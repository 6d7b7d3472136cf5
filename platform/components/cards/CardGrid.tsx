import { StyleSheet, View } from 'react-native';
import type { Themed } from '@/platform/components/elementary/useColorTheme';
import type { CardType } from '@/platform/config/types/fonts';
import { IS_TABLET_SCREEN } from '@/platform/utils/responsive/screenConstants';
import { useScreenOriented } from '@/platform/utils/responsive/useScreenOriented';
import { Card } from './Card';
import type { CardItem } from './cardItem';

type Props = {
  items: readonly CardItem[];
  cardType: CardType;
  /** Brand whose pages the cards open */
  brand?: CardItem['brand'];
  themed?: Themed;
  testID: string;
};

/** Space between the cards and the edges of the screen */
export const GRID_SIDE = IS_TABLET_SCREEN ? 49 : 24;
const GAP = 16;

type Grid = { columns: number; width: number };

const useGrid = (): Grid =>
  useScreenOriented(({ screenWidth }) => {
    const grid = (columns: number): Grid => ({ columns, width: (screenWidth - 2 * GRID_SIDE - (columns - 1) * GAP) / columns });
    return { portrait: grid(IS_TABLET_SCREEN ? 2 : 1), landscape: grid(IS_TABLET_SCREEN ? 3 : 1) };
  });

/** Cards side by side on tablets, one below the other on phones */
export function CardGrid({ items, cardType, brand, themed, testID }: Props) {
  const { columns, width } = useGrid();
  return (
    <View style={styles.cards}>
      {items.map((item, index) => (
        <Card
          key={item.uuid ?? item.id}
          type={cardType}
          data={brand ? { ...item, brand } : item}
          themed={themed}
          containerStyle={{ width, marginBottom: 32, marginStart: index % columns ? GAP : 0 }}
          hideBrand
          testID={`${testID}-card-${index}`}
        />
      ))}
    </View>
  );
}

const styles = StyleSheet.create({ cards: { flexDirection: 'row', flexWrap: 'wrap' } });
