/*
 * Edits the names, the phone number and the choice about notifications of a profile. The form
 * waits for the countries, because the phone's default values are worked out from them. On saving,
 * the changed fields alone become the input, with the phone's code and number joined into one
 * value; useSaveForm sends it, and then either leaves the form or shows the refusal.
 */
import { FormProvider, useController, useForm, useFormState } from 'react-hook-form';
import { StyleSheet, View } from 'react-native';
import type { UserFragmentFragment } from '@/platform/api/operations';
import { Text } from '@/platform/components/elementary/Text';
import { FormikInputField } from '@/platform/components/form-fields/FormikInputField';
import { PhoneFields } from '@/platform/components/form-fields/PhoneFields';
import { useErrorAnchors } from '@/platform/components/form-fields/useErrorAnchors';
import { platformConfigStore } from '@/platform/config/store';
import { getPhoneCodeOptions, getPhonePrefix, getPhoneValues, joinPhone } from '@/platform/profile/phone';
import { getUserValidation } from '@/platform/profile/userValidation';
import { EditForm } from '@/platform/screens/settings/frame/EditForm';
import { SettingsLoading } from '@/platform/screens/settings/frame/SettingsLoading';
import { Toggle } from '@/platform/screens/settings/frame/Toggle';
import { type UpdateUser, useSaveForm } from '@/platform/screens/settings/frame/useSaveForm';
import { PERSONAL_DATA_KEY } from '@/platform/screens/settings/settingsTabs';
import { useTranslations } from '@/platform/translations/useTranslations';
import { formResolver } from '@/platform/utils/formResolver';
import { useOrientationContext } from '@/platform/utils/responsive/OrientationContext';
import { IS_TABLET_SCREEN } from '@/platform/utils/responsive/screenConstants';
import { useCountries } from './useCountries';

const { phoneLabel } = platformConfigStore.platformConstants.settings['personal-tab'];
const {
  'personal-tab': { edit },
  'phone-input': phoneInput,
} = platformConfigStore.platformStyles.settings;

/**
 * The phone is two values here, but one in the input for the backend: submit joins what
 * getPhoneValues has taken apart.
 */
type Values = { firstName: string; lastName: string; phoneCode: string; phoneNumber: string; notification: boolean };

type Props = { user: UserFragmentFragment; updateUser: UpdateUser; onCancelEditMode: () => void; testID: string };

/**
 * useForm takes its default values when it mounts, so it sits in the inner component. If it ran
 * here, the phone fields would be set up before the countries are known.
 */
export function PersonalEdit(props: Props) {
  const countries = useCountries();
  return countries ? <PersonalForm {...props} countries={countries} /> : <SettingsLoading activeTab={PERSONAL_DATA_KEY} />;
}

/**
 * For a user with isSso the name fields are missing, and so are their rules: an invalid name would
 * otherwise block saving with no field on which to show the reason.
 */
function PersonalForm({
  user,
  updateUser,
  onCancelEditMode,
  countries,
  testID,
}: Props & { countries: NonNullable<ReturnType<typeof useCountries>> }) {
  const { f } = useTranslations();
  const { screenWidth } = useOrientationContext();
  const rules = getUserValidation(f);
  // The rule for the number and submit use the same function, so a number is checked with the
  // prefix it is sent with.
  const getPrefix = getPhonePrefix(countries);
  // A missing name starts as '' and a missing notification as false, so the fields have defined
  // values to be compared with.
  const form = useForm<Values>({
    defaultValues: {
      firstName: user.firstName ?? '',
      lastName: user.lastName ?? '',
      ...getPhoneValues(user, countries),
      notification: user.notification ?? false,
    },
    mode: 'onChange',
    resolver: formResolver<Values>({
      // The identity provider keeps the names of its people.
      ...(!user.isSso && { firstName: rules.firstName, lastName: rules.lastName }),
      phoneNumber: rules.phoneNumber(getPrefix),
    }),
    shouldFocusError: false,
  });
  const onRef = useErrorAnchors(form);
  // Maps the backend's field names to those of the form. The phone number has a message of its
  // own, which replaces the backend's text; the names show what the backend says.
  const save = useSaveForm(form, updateUser, onCancelEditMode, {
    field_first_name: { name: 'firstName' },
    field_last_name: { name: 'lastName' },
    field_phone_number: { name: 'phoneNumber', message: f('forms.user.fields.phone.errors.phone') },
  });
  // What could not be loaded has an empty field, too, which says nothing as long as nobody changes it.
  const { dirtyFields } = useFormState(form);
  // Names are trimmed on the way out, so " Ann " is sent as "Ann". A change to either part of the
  // phone sends the whole: with a new code and an untouched number, joinPhone gets the new prefix
  // and the old number.
  const submit = ({ phoneCode, phoneNumber, firstName, lastName, notification }: Values) =>
    save({
      ...(dirtyFields.firstName && { firstName: firstName.trim() }),
      ...(dirtyFields.lastName && { lastName: lastName.trim() }),
      ...(dirtyFields.notification && { notification }),
      ...((dirtyFields.phoneCode || dirtyFields.phoneNumber) && { phone: joinPhone(getPrefix(phoneCode).trim(), phoneNumber) }),
    });

  const required = f('pages.settings.form.required');
  const phoneTitle = `${f(phoneLabel)} ${f('pages.settings.form.optional')}`;
  // Props shared by the two name fields, not a name itself. They are spread first, and each field
  // adds its own name and label after them.
  const name = { onRef, keyboardType: 'default', autoCorrect: false, style: edit.input, testID } as const;
  // Outside tablets the width of the number field follows the current screenWidth: at 400, with a
  // configured correction of 150, it would be 250. Tablets get neither this width nor the code
  // style, so PhoneFields uses its own.
  return (
    <FormProvider {...form}>
      <EditForm saveLabelKey="actions.save" onSave={form.handleSubmit(submit)} onCancel={onCancelEditMode} testID={testID}>
        <View style={styles.fields}>
          {!user.isSso && (
            <>
              <FormikInputField {...name} name="firstName" label={`${f('forms.user.field.firstName.label')} ${required}`} />
              <FormikInputField {...name} name="lastName" label={`${f('forms.user.field.lastName.label')} ${required}`} />
            </>
          )}
          <View>
            <Text type="body-small" color="primary3" testID={`${testID}-phone-label`}>
              {phoneTitle}
            </Text>
            <PhoneFields
              codes={getPhoneCodeOptions(countries)}
              label={phoneTitle}
              {...(!IS_TABLET_SCREEN && {
                codeStyle: edit['phone-code'].default,
                numberWidth: screenWidth - phoneInput.widthCorrecton,
              })}
              onRef={onRef}
              testID={testID}
            />
          </View>
          <NotificationToggle testID={testID} />
        </View>
      </EditForm>
    </FormProvider>
  );
}

/**
 * useController finds the form through the context here, which PersonalForm cannot do because it
 * renders the FormProvider itself. Being separate also means that a flip of the switch reaches
 * this component through its own subscription. Toggle hands over a plain boolean, which
 * field.onChange takes as the new value.
 */
function NotificationToggle({ testID }: { testID: string }) {
  const { f } = useTranslations();
  const { field } = useController<Values, 'notification'>({ name: 'notification' });
  return (
    <Toggle
      value={field.value}
      onChange={field.onChange}
      text={f('forms.user.field.notifications.label')}
      testID={`${testID}-notification`}
    />
  );
}

const styles = StyleSheet.create({ fields: { gap: 24 } });
