import { useState } from 'react';
import { Platform } from 'react-native';
import { BottomSelectionDialog } from '@/platform/components/dialogs/BottomSelectionDialog';
import type { SelectionItem } from '@/platform/components/dialogs/SelectionPicker';
import { platformConfigStore } from '@/platform/config/store';
import type { ColorName } from '@/platform/config/types/palette';
import { useLocaleStore } from '@/platform/translations/useLocaleStore';
import { useTranslations } from '@/platform/translations/useTranslations';
import { LanguageDialog } from './LanguageDialog';
import { RtlRestartDialog } from './RtlRestartDialog';
import { SectionItem } from './SectionItem';

const languages = platformConfigStore.platformConstants.language.supportedLangs.map((id) => ({ id, name: `languages.${id}` }));

/** Shows the app's language and, before anybody has signed in, changes it. */
export function LangItem({ color, testID }: { color: ColorName; testID?: string }) {
  const [isPickerOpen, setPickerOpen] = useState(false);
  const [chosen, setChosen] = useState<string>();
  const { data, fetch } = useLocaleStore();
  const { f } = useTranslations();

  const answer = async (isWanted: boolean) => {
    if (isWanted) await fetch(chosen);
    // Meanwhile another one may have been chosen.
    setChosen((latest) => (latest === chosen ? undefined : latest));
  };
  const picker = {
    visible: isPickerOpen,
    onConfirm: (item?: SelectionItem) => setChosen(item?.id),
    onClose: () => setPickerOpen(false),
    testID: testID && `${testID}-tab-selector`,
  };
  return (
    <>
      <SectionItem
        icon="Lang"
        label={f(`languages.${data.lang}`)}
        color={color}
        onPress={() => setPickerOpen(true)}
        testID={testID && `${testID}-lang`}
      />
      {Platform.OS === 'ios' ? (
        <BottomSelectionDialog {...picker} selectionItems={languages.map(({ id, name }) => ({ id, name: f(name) }))} />
      ) : (
        <LanguageDialog {...picker} selectionItems={languages} />
      )}
      <RtlRestartDialog tempLang={chosen} callback={answer} testID={testID} />
    </>
  );
}
