import { Bundle } from '@/platform/api/generated/schema';
import type { Achievement } from '@/platform/constants/routeParams';

/** A badge is earned on a day; a certificate only has its lock. */
export const isAchievementLocked = ({ bundle, achievementDate, isLocked }: Achievement): boolean =>
  Boolean(isLocked) || (bundle !== Bundle.Certificate && !achievementDate);
