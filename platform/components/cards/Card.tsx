import { type ComponentType, memo } from 'react';
import { platformConfigStore } from '@/platform/config/store';
import type { CardType } from '@/platform/config/types/fonts';
import { CardDataProvider } from './CardDataContext';
import type { CardProps, LayoutProps } from './cardProps';
import { CardArticlePreview } from './layouts/CardArticlePreview';
import { CardEventPreview } from './layouts/CardEventPreview';
import { CardPrimary } from './layouts/CardPrimary';
import { CardQuaternary } from './layouts/CardQuaternary';
import { CardSecondary } from './layouts/CardSecondary';
import { CardTertiary } from './layouts/CardTertiary';
import { usePressNavigation } from './usePressNavigation';

const { isMonobrand, isZaqBrand } = platformConfigStore.applicationType;
const knowsOneBrand = isMonobrand && !isZaqBrand;

const layouts: Partial<Record<string, ComponentType<LayoutProps>>> = {
  primary: CardPrimary,
  secondary: CardSecondary,
  tertiary: CardTertiary,
  quaternary: CardQuaternary,
  'article-preview': CardArticlePreview,
  'event-preview': CardEventPreview,
} satisfies Record<CardType, ComponentType<LayoutProps>>;

/** A card in the look of its type; a type that there is no layout for shows nothing */
export function CommonCard({ type, ...props }: LayoutProps & { type: CardType }) {
  const Layout = layouts[type];
  return Layout ? <Layout {...props} /> : null;
}

/**
 * An item of content that opens when it is pressed. A list draws all its cards anew with each that comes into sight, unless
 * they are the same.
 */
export const Card = memo(function Card({ hideBrand, onDownloadPress, ...props }: CardProps) {
  const card = { ...props, onPress: usePressNavigation(props) };
  return (
    <CardDataProvider {...card} hideBrand={hideBrand || knowsOneBrand} onDownloadPress={onDownloadPress}>
      <CommonCard {...card} />
    </CardDataProvider>
  );
});
