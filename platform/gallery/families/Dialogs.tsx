/*
 * Opens each selection dialog from a button and prints the last answer on top. Opener holds
 * whether its dialog is visible and gives that, with a close handler, to a render function;
 * Dialogs holds the answer that the dialogs report. Opening and answering are thus separate
 * states.
 */
import { type ReactNode, useState } from 'react';
import { AddPhotoDialog, BottomSelectionDialog, Button, LanguageDialog, PopoverPickerDialog, Text } from '@/platform/components';
import { Example } from '@/platform/gallery/Example';

type Opened = { visible: boolean; onClose: () => void };

const places = ['Near me', 'My country', 'Everywhere that people sell, wear, test or talk about the products of the house'];
/**
 * The index becomes a string id, so the three places are '0', '1' and '2'.
 */
const few = places.map((name, index) => ({ id: String(index), name }));
/**
 * Forty entries, `Counter 1` to `Counter 40`, make a list long enough to scroll.
 */
const many = Array.from({ length: 40 }, (_, index) => ({ id: String(index), name: `Counter ${index + 1}` }));
const languages = ['en', 'fr', 'ko', 'ar', 'es', 'pt', 'de', 'it', 'he', 'ja'].map((id) => ({ id, name: `languages.${id}` }));

export function Dialogs() {
  const [answer, setAnswer] = useState('');
  // A confirmation without an item is written as 'nothing', which differs from the empty text
  // before any answer. It does not close the dialog; that happens through onClose.
  const tell = (item?: { name: string }) => setAnswer(item?.name ?? 'nothing');
  return (
    <>
      <Text type="body">{`Answer: ${answer}`}</Text>
      <Opener name="BottomSelectionDialog">
        {(props) => <BottomSelectionDialog {...props} selectionItems={few} onConfirm={tell} testID="few" />}
      </Opener>
      <Opener name="BottomSelectionDialog" note="long list">
        {(props) => <BottomSelectionDialog {...props} selectionItems={many} initialIndex={1} onConfirm={tell} testID="many" />}
      </Opener>
      <Opener name="PopoverPickerDialog">
        {(props) => <PopoverPickerDialog {...props} selectionItems={few} onConfirm={tell} testID="popover" />}
      </Opener>
      <Opener name="LanguageDialog">{(props) => <LanguageDialog {...props} selectionItems={languages} onConfirm={tell} />}</Opener>
      <Opener name="AddPhotoDialog">
        {(props) => <AddPhotoDialog {...props} onSelectPhoto={() => setAnswer('a photo')} testID="photo" />}
      </Opener>
    </>
  );
}

/**
 * The render function runs on each render, also while closed, so the dialog stays in the tree and
 * learns from visible when to show. Each Opener has its own flag, and one dialog does not open
 * another. The button is named after the note if there is one: `Open long list`.
 */
function Opener({ name, note, children }: { name: string; note?: string; children: (props: Opened) => ReactNode }) {
  const [visible, setVisible] = useState(false);
  return (
    <Example name={name} note={note}>
      <Button type="secondary" label={`Open ${note ?? name}`} onPress={() => setVisible(true)} />
      {children({ visible, onClose: () => setVisible(false) })}
    </Example>
  );
}
