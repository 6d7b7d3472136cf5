import { FormProvider, useForm } from 'react-hook-form';
import { View } from 'react-native';
import { z } from 'zod';
import {
  Button,
  DropdownContextProvider,
  FormikCheckbox,
  FormikDropdownField,
  FormikInputField,
  FormikPasswordField,
  FormikTextAreaField,
  useErrorAnchors,
} from '@/platform/components';
import { Example } from '@/platform/gallery/Example';
import { formResolver } from '@/platform/utils/formResolver';

const required = z.string('Please fill this in');
const resolver = formResolver({
  email: z.email('Please enter a valid e-mail address'),
  password: required,
  country: required,
  about: required,
  terms: z.literal(true, 'Please accept the terms'),
});
const countries = { items: ['Portugal', 'Korea', 'Israel'].map((name) => ({ id: name, name })) };

export function FormFields() {
  const form = useForm({ resolver, mode: 'all', defaultValues: { email: '', password: '', country: '', about: '', terms: false } });
  const onRef = useErrorAnchors(form);
  return (
    <FormProvider {...form}>
      <Example name="Formik fields" note="send the empty form to see every error">
        <View style={{ gap: 24 }}>
          <FormikInputField name="email" label="E-mail" onRef={onRef} testID="form" />
          <FormikPasswordField name="password" label="New password" secureTextEntry onRef={onRef} testID="form" />
          <DropdownContextProvider data={countries}>
            <FormikDropdownField name="country" field="country" placeholder="Country" selectionType="single" onRef={onRef} testID="form" />
          </DropdownContextProvider>
          <FormikTextAreaField name="about" label="About me" onRef={onRef} testID="form" />
        </View>
        <FormikCheckbox
          name="terms"
          label="I have read the terms of use and the privacy notice, and I agree that both hold as long as I use the app"
          testID="form"
        />
        <Button label="Send" onPress={() => void form.handleSubmit(() => undefined)()} style={{ marginTop: 24 }} />
      </Example>
    </FormProvider>
  );
}
