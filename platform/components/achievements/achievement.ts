import { Bundle } from '@/platform/api/generated/schema';
import type { Picture } from '@/platform/offline/media';

/** A badge or a certificate */
export type AchievementItem = {
  id: string;
  name?: string | null;
  bundle?: string | null;
  brand?: { name?: string | null } | null;
  image?: Picture | null;
  achievementDate?: string | null;
  isLocked?: boolean | null;
};

/** A badge is earned on a day; a certificate only has its lock. */
export const isAchievementLocked = ({ bundle, achievementDate, isLocked }: AchievementItem): boolean =>
  Boolean(isLocked) || (bundle !== Bundle.Certificate && !achievementDate);
