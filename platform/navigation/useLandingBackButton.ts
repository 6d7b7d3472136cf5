import { useRoute } from '@react-navigation/native';

/** Whether the headers of this page lead back. What opens a page as a place of its own says that they don't. */
export function useLandingBackButton(): { showBack: boolean } {
  const { showBack = true } = (useRoute().params ?? {}) as { showBack?: boolean };
  return { showBack };
}
