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
/** The least space between two cards */
const GAP = 16;
/** Space below a card with a large picture */
const BELOW_LARGE = IS_TABLET_SCREEN ? 40 : 32;

type Grid = { columns: number; width: number; gap: number };

const useGrid = (): Grid =>
  useScreenOriented(({ screenWidth }) => {
    const room = screenWidth - 2 * GRID_SIDE;
    const grid = (columns: number): Grid => {
      const width = Math.floor((screenWidth - columns * GRID_SIDE - GAP) / columns);
      return { columns, width, gap: (room - columns * width) / (columns - 1) };
    };
    const single = { columns: 1, width: room, gap: 0 };
    return IS_TABLET_SCREEN ? { portrait: grid(2), landscape: grid(3) } : { portrait: single, landscape: single };
  });

/** Cards side by side on tablets, one below the other on phones */
export function CardGrid({ items, cardType, brand, themed, testID }: Props) {
  const { columns, width, gap } = useGrid();
  return (
    <View style={styles.cards}>
      {items.map((item, index) => (
        <Card
          key={item.uuid ?? item.id}
          type={cardType}
          data={brand ? { ...item, brand } : item}
          themed={themed}
          containerStyle={{ width, marginBottom: cardType === 'secondary' ? BELOW_LARGE : 32, marginStart: index % columns ? gap : 0 }}
          hideBrand
          testID={`${testID}-card-${index}`}
        />
      ))}
    </View>
  );
}

const styles = StyleSheet.create({ cards: { flexDirection: 'row', flexWrap: 'wrap' } });
