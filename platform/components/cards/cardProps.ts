import type { ReactElement } from 'react';
import type { StyleProp, ViewStyle } from 'react-native';
import type { Themed } from '@/platform/components/elementary/useColorTheme';
import type { CardType } from '@/platform/config/types/fonts';
import type { CardItem } from './cardItem';

export type CardProps = {
  data: CardItem;
  type: CardType;
  hideBrand?: boolean;
  /** Heeded by primary and secondary cards */
  hideProgress?: boolean;
  /** For cards on dark ground */
  invertedColors?: boolean;
  themed?: Themed;
  /** Shows how far the copy on this device is */
  offlineMode?: boolean;
  containerStyle?: StyleProp<ViewStyle>;
  /** What can be done with an event */
  button?: ReactElement;
  /** What the analytics of an opened video call this place */
  screenType?: string;
  /** Called once the press has opened the item */
  onPress?: (id: string) => void;
  /** Offers the download of items that have one. */
  onDownloadPress?: (id: string) => void;
  testID?: string;
};

/** What each layout takes of a card, which opens when it is pressed */
export type LayoutProps = Pick<
  CardProps,
  'data' | 'containerStyle' | 'invertedColors' | 'hideProgress' | 'themed' | 'button' | 'testID'
> & { onPress: () => void };
