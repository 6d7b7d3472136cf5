import { useEffect, useEffectEvent, useState } from 'react';
import { Language } from '@/platform/api/generated/schema';
import { ConfirmDialog } from '@/platform/components/dialogs/ConfirmDialog';
import { DEV_SETTINGS_DIRECTION } from '@/platform/constants/environment';
import { isRightToLeft, setRightToLeft } from '@/platform/device/layoutDirection';
import { persistentStore } from '@/platform/device/persistentStore';
import { restartApp } from '@/platform/device/restart';
import { sessionStorage } from '@/platform/storage/sessionStorage';
import { useLocaleStore } from '@/platform/translations/useLocaleStore';
import { useTranslations } from '@/platform/translations/useTranslations';

const RTL_LANGUAGES: readonly string[] = [Language.Ar, Language.He];
const isWrittenRightToLeft = (lang: string): boolean => RTL_LANGUAGES.includes(lang);

const isChosenByTester = async (): Promise<boolean> =>
  (await persistentStore.getItem(DEV_SETTINGS_DIRECTION).catch(() => undefined)) === (isRightToLeft() ? 'rtl' : 'ltr');

/** Changes the language, or drops the choice. Gives false where the language could not be changed. */
type LanguageCallback = (isWanted: boolean) => unknown;

type Props = {
  /** Language just chosen; nothing while there is none */
  tempLang?: string;
  /** Called with the answer; without this, the dialog checks at its start whether the layout fits the app's language */
  callback?: LanguageCallback;
  testID?: string;
};

type CheckProps = { lang: string; callback?: LanguageCallback; testID?: string };

/** Lets a language through that is written in the direction of the layout; for any other, asks for the restart that it takes. */
export function RtlRestartDialog({ tempLang, callback, testID }: Props) {
  const { data } = useLocaleStore();
  // English texts that stand in for late ones say nothing of the layout.
  const isLoaded = data.lang === sessionStorage.getItem('language');
  const lang = callback ? tempLang : isLoaded && data.lang;
  return lang ? <DirectionCheck key={callback && lang} lang={lang} callback={callback} testID={testID} /> : null;
}

function DirectionCheck({ lang, callback, testID }: CheckProps) {
  const [fits] = useState(() => isWrittenRightToLeft(lang) === isRightToLeft());
  const [isAsking, setAsking] = useState(!fits && callback !== undefined);
  const turnAround = useEffectEvent(() => {
    console.debug('Rtl popup can not be cancelled.');
    setRightToLeft(isWrittenRightToLeft(lang));
    setAsking(true);
  });
  const letThrough = useEffectEvent(() => void callback?.(true));
  useEffect(() => {
    if (fits) letThrough();
  }, [fits]);
  const isStartWrong = !fits && !callback;
  useEffect(() => {
    if (isStartWrong) void isChosenByTester().then((isChosen) => isChosen || turnAround());
  }, [isStartWrong]);
  return isAsking && <RestartDialog lang={lang} callback={callback} testID={testID} />;
}

function RestartDialog({ lang, callback, testID }: CheckProps) {
  const { f } = useTranslations();
  const [isOpen, setOpen] = useState(false);
  const [isLoading, setLoading] = useState(false);
  useEffect(() => {
    // A picker that has just closed must be gone before the next dialog comes.
    const frame = requestAnimationFrame(() => setOpen(true));
    return () => cancelAnimationFrame(frame);
  }, []);

  const confirm = async () => {
    setLoading(true);
    if (callback && (await callback(true)) === false) return;
    setRightToLeft(isWrittenRightToLeft(lang));
    await restartApp();
  };
  return (
    <ConfirmDialog
      visible={isOpen}
      title={f('popup.rtl.title')}
      subTitle={f('popup.rtl.subtitle')}
      confirmLabel={f('popup.rtl.buttons.main')}
      onConfirm={() => void confirm()}
      cancelLabel={f('actions.cancel')}
      onCancel={callback && (() => isLoading || callback(false))}
      loading={isLoading}
      testID={testID && `${testID}-rtl-restart`}
    />
  );
}
