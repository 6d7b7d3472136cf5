import { useTranslations } from '@/platform/translations/useTranslations';

/** Stands for a retailer or a shop that the backend doesn't know. */
export const otherOption = { id: '-1', uuid: 'Other-Other-Other-Other', translationKey: 'more.section.other' } as const;

export function useOtherOption() {
  const { f } = useTranslations();
  const { id, uuid, translationKey } = otherOption;
  return { id, uuid, name: f(translationKey) };
}
