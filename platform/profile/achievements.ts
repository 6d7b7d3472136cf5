import { useAchievementsQuery } from '@/platform/api/operations';

export function useAchievments() {
  const { data, error, ...state } = useAchievementsQuery();
  if (error) {
    console.error('Achievments loading error: ', error);
    throw error;
  }
  return { ...state, achievements: data?.achievements };
}
