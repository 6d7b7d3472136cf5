export { Achievement } from './Achievement';
export type { AchievementItem } from './achievement';
export { AchievementIcon } from './AchievementIcon';
export { AchievementSection } from './AchievementSection';
