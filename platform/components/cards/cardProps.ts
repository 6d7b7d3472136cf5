import type { ReactElement } from 'react';
import type { StyleProp, ViewStyle } from 'react-native';
import type { Themed } from '@/platform/components/elementary/useColorTheme';
import type { CardType } from '@/platform/config/types/fonts';
import type { CardItem } from './cardItem';

export type CardProps = {
  data: CardItem;
  type: CardType;
  hideBrand?: boolean;
  /** Whether to hide the progress; only primary and secondary cards can */
  hideProgress?: boolean;
  /** Whether the card lies on dark ground */
  invertedColors?: boolean;
  themed?: Themed;
  /** Whether to show the state of the copy on this device */
  offlineMode?: boolean;
  containerStyle?: StyleProp<ViewStyle>;
  /** Button for what can be done with an event */
  button?: ReactElement;
  /** Name of this place in the analytics of a video opened from here */
  screenType?: string;
  /** Called once the press has opened the item */
  onPress?: (id: string) => void;
  /** Called when the download is pressed, which only shows with this and on items that have one */
  onDownloadPress?: (id: string) => void;
  testID?: string;
};

/** What each layout takes of a card, which opens when it is pressed */
export type LayoutProps = Pick<
  CardProps,
  'data' | 'containerStyle' | 'invertedColors' | 'hideProgress' | 'themed' | 'button' | 'testID'
> & { onPress: () => void };
