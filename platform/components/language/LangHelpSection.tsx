import { StyleSheet, View } from 'react-native';
import { platformConfigStore } from '@/platform/config/store';
import type { ColorName } from '@/platform/config/types/palette';
import { useSupportLinks } from '@/platform/settings/supportLinks';
import { useTranslations } from '@/platform/translations/useTranslations';
import { HelpDialog } from './HelpDialog';
import { LangItem } from './LangItem';
import { SectionItem } from './SectionItem';

type Props = {
  /** Whether the section stands at the foot of the screen, not where the page has it */
  stickToBottom?: boolean;
  hideHelp?: boolean;
  color?: ColorName;
  testID?: string;
};

const isHelpHidden = platformConfigStore.platformConstants.help.hideHelp;

/** The language and the way to help, for screens on which nobody is signed in yet */
export function LangHelpSection({ stickToBottom = true, hideHelp = isHelpHidden, color = 'primaryBlack', testID }: Props) {
  const { f } = useTranslations();
  const { supportEmails, hideHelpButton, isHelpDialogVisible, onPressHelp, onCloseHelpDialog } = useSupportLinks();
  const hasHelp = !hideHelp && !hideHelpButton;
  return (
    <View style={[styles.row, hasHelp && styles.apart, stickToBottom && styles.bottom]} testID={testID}>
      <LangItem color={color} testID={testID} />
      {hasHelp && (
        <>
          <SectionItem
            icon="Mail"
            label={f('navigation.items.help')}
            color={color}
            onPress={onPressHelp}
            testID={testID && `${testID}-help`}
          />
          <HelpDialog visible={isHelpDialogVisible} onClose={onCloseHelpDialog} supportAreas={supportEmails} testID={testID} />
        </>
      )}
    </View>
  );
}

const styles = StyleSheet.create({
  row: { flexDirection: 'row', justifyContent: 'center', alignItems: 'center', gap: 24, paddingHorizontal: 24 },
  apart: { justifyContent: 'space-between' },
  bottom: { position: 'absolute', bottom: 24, start: 0, end: 0 },
});
