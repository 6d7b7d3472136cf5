import type { CardProps } from '../Card';

/** What each layout takes of a card, which opens when it is pressed */
export type LayoutProps = Pick<
  CardProps,
  'data' | 'containerStyle' | 'invertedColors' | 'hideProgress' | 'themed' | 'button' | 'testID'
> & { onPress: () => void };
