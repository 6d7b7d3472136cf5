import type { ReactElement } from 'react';
import type { StyleProp, ViewStyle } from 'react-native';
import { platformConfigStore } from '@/platform/config/store';
import type { CardType } from '@/platform/config/types/fonts';
import type { Themed } from '../elementary/useColorTheme';
import { CardDataProvider } from './CardDataContext';
import type { CardItem } from './cardItem';
import { CommonCard } from './CommonCard';
import { withPressNavigation } from './withPressNavigation';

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
  testID?: string;
};

const { isMonobrand, isZaqBrand } = platformConfigStore.applicationType;
const knowsOneBrand = isMonobrand && !isZaqBrand;

function BaseCard({ hideBrand, ...props }: Omit<CardProps, 'onPress'> & { onPress: () => void }) {
  const { data, themed, offlineMode } = props;
  return (
    <CardDataProvider data={data} themed={themed} offlineMode={offlineMode} hideBrand={hideBrand || knowsOneBrand}>
      <CommonCard {...props} />
    </CardDataProvider>
  );
}

/** An item of content that opens when it is pressed */
export const Card = withPressNavigation(BaseCard);
