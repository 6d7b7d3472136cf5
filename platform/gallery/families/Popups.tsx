/*
 * Shows action and more menus, a popup with an arrow and three confirm dialogs. The popup and the
 * dialogs share one state, the name of whatever is open: a button sets its name, and each overlay
 * is visible while the state equals its own. The action and more menus are not part of that state
 * and get no visibility from here.
 */
import { useState } from 'react';
import { View } from 'react-native';
import { ActionPopup, Button, ConfirmDialog, MorePopup, Popup, Text } from '@/platform/components';
import { ContentFrame } from '@/platform/gallery/ContentFrame';
import { Example } from '@/platform/gallery/Example';
import { items } from '@/platform/gallery/sampleContent';

/**
 * Each key is the button's label, the React key and the value that opens the dialog, so it must be
 * unique and must not be 'Popup', which the popup uses. The const assertion keeps cancelType as
 * the literal 'right-top' instead of a plain string. The long subtitle repeats one sentence 20
 * times.
 */
const dialogs = {
  'Plain dialog': { title: 'Delete this comment?', cancelLabel: 'Keep it' },
  'Busy dialog': { title: 'Delete this comment?', cancelType: 'right-top', loading: true },
  'Long dialog': {
    title: 'You have changes that are not saved. Do you want to leave this page all the same?',
    subTitle: 'Everything that you typed since you last saved is lost. '.repeat(20),
    cancelLabel: 'Stay on this page',
  },
} as const;

export function Popups() {
  // Holds one name at a time, so opening one overlay closes another; undefined means that none is
  // open.
  const [opened, setOpened] = useState<string>();
  // Confirm and cancel both end here, so answering Yes only closes the dialog.
  const close = () => setOpened(undefined);
  return (
    <>
      <Example name="ActionPopup">
        <View style={{ flexDirection: 'row', justifyContent: 'space-between' }}>
          <ActionPopup testID="first" />
          <ActionPopup testID="last" />
        </View>
      </Example>
      <Example name="MorePopup" note="with a download and without">
        <ContentFrame>
          <View style={{ flexDirection: 'row', justifyContent: 'space-between' }}>
            <MorePopup entity={items.video} isDownloadable testID="more" />
            <MorePopup entity={items.product} />
          </View>
        </ContentFrame>
      </Example>
      <Example name="Popup">
        <View style={{ alignItems: 'center' }}>
          <Popup
            hasArrow
            isVisible={opened === 'Popup'}
            onClose={close}
            content={
              <Text type="body" style={{ padding: 16 }}>
                Sort by date
              </Text>
            }
          >
            <Button size="small" label="Popup" onPress={() => setOpened('Popup')} />
          </Popup>
        </View>
      </Example>
      <Example name="ConfirmDialog">
        <View style={{ gap: 16, alignItems: 'flex-start' }}>
          {Object.entries(dialogs).map(([name, texts]) => (
            <View key={name}>
              <Button size="small" label={name} onPress={() => setOpened(name)} />
              <ConfirmDialog {...texts} confirmLabel="Yes" onConfirm={close} onCancel={close} visible={opened === name} testID="dialog" />
            </View>
          ))}
        </View>
      </Example>
    </>
  );
}
