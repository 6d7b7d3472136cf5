import { useState } from 'react';
import { Platform } from 'react-native';
import type { Language } from '@/platform/api/generated/schema';
import { BottomSelectionDialog } from '@/platform/components/dialogs/BottomSelectionDialog';
import type { SelectionItem } from '@/platform/components/dialogs/SelectionPicker';
import { platformConfigStore } from '@/platform/config/store';
import type { ColorName } from '@/platform/config/types/palette';
import { useLocaleStore } from '@/platform/translations/useLocaleStore';
import { useTranslations } from '@/platform/translations/useTranslations';
import { LanguageChange } from './LanguageChange';
import { LanguageDialog } from './LanguageDialog';
import { SectionItem } from './SectionItem';

const languages = platformConfigStore.platformConstants.language.supportedLangs.map((id) => ({ id, name: `languages.${id}` }));

/** Shows the app's language, and changes it. */
export function LangItem({ color, testID }: { color: ColorName; testID?: string }) {
  const [isPickerOpen, setPickerOpen] = useState(false);
  const [chosen, setChosen] = useState<Language>();
  const [isLoading, setLoading] = useState(false);
  const { lang } = useLocaleStore().data;
  const { f } = useTranslations();

  const picker = {
    visible: isPickerOpen,
    onConfirm: (item?: SelectionItem) => setChosen(languages.find(({ id }) => id === item?.id)?.id),
    onClose: () => setPickerOpen(false),
    testID: testID && `${testID}-tab-selector`,
  };
  return (
    <>
      <SectionItem
        icon="Lang"
        label={f(`languages.${lang}`)}
        color={color}
        onPress={() => setPickerOpen(true)}
        isLoading={isLoading}
        testID={testID && `${testID}-lang`}
      />
      {Platform.OS === 'ios' ? (
        <BottomSelectionDialog {...picker} selectionItems={languages.map(({ id, name }) => ({ id, name: f(name) }))} />
      ) : (
        <LanguageDialog {...picker} selectionItems={languages} />
      )}
      <LanguageChange chosen={chosen} onLoading={setLoading} onEnd={() => setChosen(undefined)} testID={testID} />
    </>
  );
}
