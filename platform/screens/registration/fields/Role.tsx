import { useState } from 'react';
import { useWatch } from 'react-hook-form';
import { StyleSheet } from 'react-native';
import { DropdownContextProvider } from '@/platform/components/dropdown/DropdownContext';
import { Text } from '@/platform/components/elementary/Text';
import type { ErrorAnchorListener } from '@/platform/components/form-fields/ErrorAnchor';
import { FormikDropdownField } from '@/platform/components/form-fields/FormikDropdownField';
import { platformConfigStore } from '@/platform/config/store';
import type { RegistrationValues } from '@/platform/screens/registration/firstPage';
import type { RegistrationData } from '@/platform/screens/registration/loadInitialData';
import { toKeySegment } from '@/platform/translations/keys';
import { useTranslations } from '@/platform/translations/useTranslations';
import { RoleDescriptions } from './RoleDescriptions';

const { placeholder } = platformConfigStore.platformConstants.registration.role;
const fonts = platformConfigStore.platformFonts.registration.role;
const look = platformConfigStore.platformStyles.registration.role;

export function Role({ items, onRef }: { items: RegistrationData['roles']; onRef: ErrorAnchorListener }) {
  const { f, t } = useTranslations();
  const [role, isDecided] = useWatch<RegistrationValues, ['role', 'roleDisabled']>({ name: ['role', 'roleDisabled'] });
  const [isExplained, setExplained] = useState(false);
  const nameOf = (id: string) => f(`roles.${toKeySegment(id)}`);

  return (
    <>
      <DropdownContextProvider data={{ items: items.map(({ id }) => ({ id, name: nameOf(id) })) }}>
        <FormikDropdownField
          name="role"
          field={f('pages.registration.field.role')}
          placeholder={f(placeholder)}
          // A code may give a role that nobody can choose.
          initialValue={role && nameOf(role)}
          selectionType="single"
          disabled={isDecided}
          onRef={onRef}
          styleWrapper={look.roleField}
          testID="registration"
        />
      </DropdownContextProvider>
      <Text type={fonts.helperTextType} style={[styles.hint, look.helperText]} testID="registration-role-helper">
        {t('pages.registration.role.helperText', {
          button: (words) => (
            <Text type={fonts.helperTextButtonType} color="accent1" onPress={() => setExplained(true)} style={look.clickHereButton}>
              {words}
            </Text>
          ),
        })}
      </Text>
      <RoleDescriptions roles={items} visible={isExplained} onClose={() => setExplained(false)} />
    </>
  );
}

const styles = StyleSheet.create({ hint: { marginTop: 8 } });
