import { useState } from 'react';
import { ScrollView, StyleSheet, View } from 'react-native';
import { DialogButtons } from '@/platform/components/dialogs/DialogButtons';
import { DimmedModal } from '@/platform/components/dialogs/DimmedModal';
import { OptionKeys } from '@/platform/components/dialogs/OptionKeys';
import type { SelectionItem } from '@/platform/components/dialogs/SelectionPicker';
import { RadioOptions } from '@/platform/components/elementary/RadioOptions';
import { Text } from '@/platform/components/elementary/Text';
import { colors } from '@/platform/config/assets';
import { useLocaleStore } from '@/platform/translations/useLocaleStore';
import { useTranslations } from '@/platform/translations/useTranslations';

type Props = {
  visible?: boolean;
  /** Languages, with message keys for names */
  selectionItems: readonly SelectionItem[];
  onConfirm: (item: SelectionItem, index: number) => void;
  onClose?: () => void;
  testID?: string;
};

export function LanguageDialog({ visible, selectionItems, onConfirm, onClose, testID }: Props) {
  const [chosen, setChosen] = useState<string>();
  const { f } = useTranslations();
  const { data } = useLocaleStore();
  const title = f('navigation.items.language');

  const cancel = () => {
    setChosen(undefined);
    onClose?.();
  };
  const confirm = () => {
    const index = selectionItems.findIndex(({ name }) => name === chosen);
    const item = selectionItems[index];
    if (item) onConfirm(item, index);
    onClose?.();
  };

  return (
    <DimmedModal visible={visible} onCancel={cancel} label={title} style={styles.layer} testID={testID} backdropTestID={testID}>
      <View style={styles.panel}>
        <ScrollView style={styles.scroll} contentContainerStyle={styles.content}>
          <Text type="body-bold" accessibilityRole="header" testID={testID && `${testID}-header`}>
            {title}
          </Text>
          <OptionKeys>
            <RadioOptions
              options={selectionItems.map(({ name }) => name)}
              selected={chosen ?? `languages.${data.lang}`}
              onChange={setChosen}
              testID={testID && `${testID}-options`}
            />
          </OptionKeys>
        </ScrollView>
        <DialogButtons
          onCancel={cancel}
          onConfirm={confirm}
          fonts={{ cancel: 'body-small', confirm: 'body-small-bold' }}
          cancelTestID={testID && `${testID}-cancel-button`}
          confirmTestID={testID && `${testID}-confirm-button`}
        />
      </View>
    </DimmedModal>
  );
}

const styles = StyleSheet.create({
  layer: { position: 'absolute', top: '27%', bottom: 24, start: '10%', end: '10%' },
  panel: {
    alignSelf: 'center',
    flexShrink: 1,
    width: '100%',
    maxWidth: 480,
    maxHeight: 400,
    backgroundColor: colors.whiteAbsolute,
    zIndex: 10,
    elevation: 20,
  },
  scroll: { flexShrink: 1 },
  content: { gap: 24, padding: 24 },
});
