import type { ComponentType } from 'react';
import type { CardType } from '@/platform/config/types/fonts';
import type { LayoutProps } from './cardProps';
import { CardArticlePreview } from './layouts/CardArticlePreview';
import { CardEventPreview } from './layouts/CardEventPreview';
import { CardPrimary } from './layouts/CardPrimary';
import { CardQuaternary } from './layouts/CardQuaternary';
import { CardSecondary } from './layouts/CardSecondary';
import { CardTertiary } from './layouts/CardTertiary';

const layouts: Partial<Record<string, ComponentType<LayoutProps>>> = {
  primary: CardPrimary,
  secondary: CardSecondary,
  tertiary: CardTertiary,
  quaternary: CardQuaternary,
  'article-preview': CardArticlePreview,
  'event-preview': CardEventPreview,
} satisfies Record<CardType, ComponentType<LayoutProps>>;

/** Lays a card out; a type that there is no layout for shows nothing. */
export function CommonCard({ type, ...props }: LayoutProps & { type: CardType }) {
  const Layout = layouts[type];
  return Layout ? <Layout {...props} /> : null;
}
