import { useEffect, useEffectEvent } from 'react';
import type { FieldValues, Path, UseFormReturn } from 'react-hook-form';
import { useTranslations } from '@/platform/translations/useTranslations';

/** Says anew what is wrong in a form when the language changes: an error keeps the words that it was found with. */
export function useErrorLanguage<Values extends FieldValues>({ trigger, formState: { errors } }: UseFormReturn<Values>): void {
  const { lang } = useTranslations();
  const checkWrong = useEffectEvent(() => {
    const wrong = Object.keys(errors) as Path<Values>[];
    if (wrong.length > 0) void trigger(wrong);
  });
  useEffect(() => checkWrong(), [lang]);
}
