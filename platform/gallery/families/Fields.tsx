import { useState } from 'react';
import { Input, TextArea } from '@/platform/components';
import type { InputProps } from '@/platform/components/elementary/Input';
import { Example } from '@/platform/gallery/Example';

const rules = [
  { message: 'At least 8 characters', status: 'success' },
  { message: 'At least one symbol', status: 'error' },
  { message: 'At least one number' },
];

const fields: [note: string, props: InputProps][] = [
  ['empty', { label: 'First name' }],
  ['filled, with info', { label: 'First name', value: 'Ana', info: 'As it stands on your badge' }],
  ['error', { label: 'E-mail', value: 'ana@', error: 'Please enter a valid e-mail address' }],
  ['password', { label: 'Password', value: 'Radiant', secureTextEntry: true, messages: rules }],
  ['long label', { label: 'The name of the shop, counter or department store in which you advise customers on most days of the week' }],
  ['read only', { label: 'Country', value: 'Portugal', editable: false }],
];

export function Fields() {
  return (
    <>
      {fields.map(([note, props]) => (
        <Example key={note} name="Input" note={note}>
          <Field {...props} />
        </Example>
      ))}
      <Example name="TextArea">
        <Field Entry={TextArea} label="About me" value={'I love skincare.\n'.repeat(3)} />
      </Example>
    </>
  );
}

function Field({ Entry = Input, value: initial = '', ...props }: InputProps & { Entry?: typeof Input }) {
  const [value, setValue] = useState(initial);
  return <Entry {...props} value={value} onChangeText={setValue} rootStyle={{ marginTop: 12 }} />;
}
