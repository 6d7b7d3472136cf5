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

/**
 * An item of content that opens when it is pressed; a type that there is no layout for shows nothing. A list draws all its
 * cards anew with each that comes into sight, unless they are the same.
 */
export const Card = memo(function Card({ type, hideBrand, offlineMode, onDownloadPress, ...props }: CardProps) {
  const open = usePressNavigation(props);
  const Layout = layouts[type];
  if (!Layout) return null;
  return (
    <CardDataProvider
      data={props.data}
      themed={props.themed}
      offlineMode={offlineMode}
      hideBrand={hideBrand || knowsOneBrand}
      onDownloadPress={onDownloadPress}
    >
      <Layout {...props} onPress={open} />
    </CardDataProvider>
  );
});
