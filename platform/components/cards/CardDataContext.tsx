import { createContext, type ReactNode, use } from 'react';
import type { Themed } from '@/platform/components/elementary/useColorTheme';
import { getItemKind } from '@/platform/content/bundles';
import { getPreviewBff, type Picture } from '@/platform/offline/media';
import { type OfflineStatus, useOfflineStatus } from '@/platform/offline/useOfflineStatus';
import type { CardItem } from './cardItem';

type Given = { data: CardItem; hideBrand?: boolean; themed?: Themed; offlineMode?: boolean; onDownloadPress?: (id: string) => void };

type CardData = Given & {
  /** State of the copy on this device */
  offline: OfflineStatus;
  poster?: Picture;
  /** Whether the item is a lesson, and so has a progress */
  isLesson: boolean;
  isLocked: boolean;
  isVideo: boolean;
};

const CardDataContext = createContext<CardData | undefined>(undefined);

export function CardDataProvider({ children, data, hideBrand, themed, offlineMode, onDownloadPress }: Given & { children: ReactNode }) {
  const offline = useOfflineStatus(data, offlineMode);
  const value = {
    data,
    hideBrand,
    themed,
    offlineMode,
    onDownloadPress,
    offline,
    poster: getPreviewBff(data.preview) ?? getPreviewBff(data.media?.[0]) ?? data.image ?? undefined,
    isLesson: !!getItemKind(data.bundle)?.isLesson,
    isLocked: !!data.isLocked,
    isVideo: !!data.isTeaserVideo || data.materials?.name === 'Video',
  };
  return <CardDataContext value={value}>{children}</CardDataContext>;
}

/** What the parts of a card know of it */
export function useCardDataContext(): CardData {
  const card = use(CardDataContext);
  if (!card) throw new Error('Parts of a card stand only inside a card');
  return card;
}
