import { useAchievementsQuery } from '@/platform/api/operations';
import { useReloadOnReturn } from '@/platform/utils/screenFocus';

export function useAchievments() {
  const { data, error, ...state } = useAchievementsQuery();
  useReloadOnReturn(state.refetch);
  if (error) {
    console.error('Achievments loading error: ', error);
    throw error;
  }
  return { ...state, achievements: data?.achievements };
}
