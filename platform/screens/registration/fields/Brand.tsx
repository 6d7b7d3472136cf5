import { useWatch } from 'react-hook-form';
import { DropdownContextProvider } from '@/platform/components/dropdown/DropdownContext';
import type { ErrorAnchorListener } from '@/platform/components/form-fields/ErrorAnchor';
import { FormikDropdownField } from '@/platform/components/form-fields/FormikDropdownField';
import type { RegistrationValues } from '@/platform/screens/registration/firstPage';
import type { RegistrationData } from '@/platform/screens/registration/loadInitialData';
import { useTranslations } from '@/platform/translations/useTranslations';

export function Brand({ items, onRef }: { items: RegistrationData['brands']; onRef: ErrorAnchorListener }) {
  const { f } = useTranslations();
  const isDecided = useWatch<RegistrationValues, 'brandDisabled'>({ name: 'brandDisabled' });
  const label = f('forms.user.field.brand.label');
  return (
    <DropdownContextProvider data={{ items: items.map(({ id, name }) => ({ id, name: name ?? '' })) }}>
      <FormikDropdownField
        name="brand"
        field={label}
        placeholder={label}
        selectionType="multi"
        all={f('actions.selectAll')}
        disabled={isDecided}
        onRef={onRef}
        testID="registration"
      />
    </DropdownContextProvider>
  );
}
