/*
 * Shows radio lists, checkboxes and a separator that respond to presses. The selected values live
 * in this component and go down as props, with the setters as handlers, so a press comes back as a
 * new render.
 */
import { useState } from 'react';
import { View } from 'react-native';
import { CheckboxItem, RadioOptions, RadioOptionsWithIds, Separator } from '@/platform/components';
import { Example } from '@/platform/gallery/Example';

const long = 'Apply the serum before the cream, and wait until the skin has taken it in before you go on with the sunscreen';
const keys = ['actions.edit', 'actions.delete', 'actions.download'];
/**
 * The ids are what tells the options apart, so they must differ; the second label is long to show
 * how it wraps.
 */
const answers = [
  { id: 1, label: 'Cleanser first' },
  { id: 2, label: long },
];

export function Choices() {
  const [key, setKey] = useState(keys[0]);
  // The state holds the option object itself and not its id, starting with the long one.
  const [answer, setAnswer] = useState(answers[1]);
  const [isChecked, setIsChecked] = useState(true);
  // Two checkboxes share this one flag, the second inverted, so a press on either flips both and
  // exactly one of them is checked.
  const toggle = () => setIsChecked(!isChecked);
  return (
    <>
      <Example name="RadioOptions">
        <RadioOptions options={keys} selected={key} onChange={setKey} />
      </Example>
      <Example name="RadioOptionsWithIds">
        <RadioOptionsWithIds options={answers} selected={answer} onChange={setAnswer} />
      </Example>
      <Example name="CheckboxItem" note="plain, prechecked, error, disabled">
        <View style={{ gap: 12 }}>
          <CheckboxItem label="Serums" count={12} isChecked={isChecked} onPress={toggle} />
          <CheckboxItem label={long} count={3} isChecked={!isChecked} onPress={toggle} />
          <CheckboxItem label="Face care" count={48} isPrechecked />
          <CheckboxItem label="I accept the terms" isCountable={false} error />
          <CheckboxItem label="Fragrance" count={0} disabled />
        </View>
      </Example>
      <Example name="Separator">
        <Separator />
      </Example>
    </>
  );
}
