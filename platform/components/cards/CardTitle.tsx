import type { StyleProp, TextStyle } from 'react-native';
import { drawLabel } from '@/platform/components/elementary/Label';
import { platformConfigStore } from '@/platform/config/store';
import type { CardType } from '@/platform/config/types/fonts';
import type { ColorName } from '@/platform/config/types/palette';

type Props = {
  title?: string | null;
  cardType: Exclude<CardType, 'event-preview'>;
  color?: ColorName;
  style?: StyleProp<TextStyle>;
  testID?: string;
};

const fonts = platformConfigStore.platformFonts.card.title;

/** Previews show a title whole; in rows and grids a long one would push the others' apart. */
export const CardTitle = ({ title, cardType, color, style, testID }: Props) =>
  drawLabel({
    type: fonts[cardType],
    color,
    numberOfLines: cardType === 'article-preview' ? undefined : 3,
    style,
    testID,
    children: title,
  });
