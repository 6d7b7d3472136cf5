import { useState } from 'react';
import type { Language } from '@/platform/api/generated/schema';
import { useLanguageChange } from '@/platform/auth/hooks/useLanguageChange';
import { ConfirmDialog } from '@/platform/components/dialogs/ConfirmDialog';
import { useTranslations } from '@/platform/translations/useTranslations';
import { RtlRestartDialog } from './RtlRestartDialog';

type Props = {
  /** Language just chosen; nothing while there is none */
  chosen?: Language;
  onLoading: (isLoading: boolean) => void;
  /** Called once the choice is settled, one way or the other */
  onEnd: () => void;
  testID?: string;
};

/** Puts the app in the language that was chosen, and says so where that fails. */
export function LanguageChange({ chosen, onLoading, onEnd, testID }: Props) {
  const { f } = useTranslations();
  const [hasFailed, setFailed] = useState(false);
  const changeLanguage = useLanguageChange();

  const answer = async (isWanted: boolean) => {
    if (!isWanted || !chosen) return onEnd();
    onLoading(true);
    const isChanged = await changeLanguage(chosen);
    onLoading(false);
    setFailed(!isChanged);
    onEnd();
    return isChanged;
  };
  return (
    <>
      <RtlRestartDialog tempLang={chosen} callback={answer} testID={testID} />
      <ConfirmDialog
        visible={hasFailed}
        title={f('common.language.changeError')}
        confirmLabel={f('action.close')}
        onConfirm={() => setFailed(false)}
        testID={testID && `${testID}-language-failure`}
      />
    </>
  );
}
