import { createContext, type ReactNode, use } from 'react';
import { getItemKind } from '@/platform/content/bundles';
import { getPreviewBff, type Picture } from '@/platform/offline/media';
import { type OfflineStatus, useOfflineStatus } from '@/platform/offline/useOfflineStatus';
import type { CardItem } from './cardItem';
import type { CardProps } from './cardProps';

type Given = Partial<CardProps> & { data: CardItem };

type CardData = Given & {
  /** State of the copy on this device */
  offline: OfflineStatus;
  poster?: Picture;
  /** Whether the item is a lesson, and so has a progress */
  isLesson: boolean;
  isLocked: boolean;
  isVideo: boolean;
};

export const CardDataContext = createContext({} as CardData);

export function CardDataProvider({ children, ...card }: Given & { children: ReactNode }) {
  const { data, offlineMode } = card;
  const offline = useOfflineStatus(data, offlineMode);
  const value = {
    ...card,
    offline,
    poster: getPreviewBff(data.preview) ?? getPreviewBff(data.media?.[0]) ?? data.image ?? undefined,
    isLesson: !!getItemKind(data.bundle)?.isLesson,
    isLocked: !!data.isLocked,
    isVideo: !!data.isTeaserVideo || data.materials?.name === 'Video',
  };
  return <CardDataContext value={value}>{children}</CardDataContext>;
}

/** What the parts of a card know of it; empty outside of a card */
export const useCardDataContext = (): CardData => use(CardDataContext);
