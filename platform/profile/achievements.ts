import { useAchievementsQuery } from '@/platform/api/operations';
import { orThrow } from '@/platform/utils/orThrow';
import { useReloadOnReturn } from '@/platform/utils/screenFocus';

export function useAchievments() {
  const { data, ...state } = orThrow(useAchievementsQuery(), 'Achievments loading error: ');
  useReloadOnReturn(state.refetch);
  return { ...state, achievements: data?.achievements };
}
