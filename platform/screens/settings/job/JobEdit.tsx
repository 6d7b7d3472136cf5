import { useRef, useState } from 'react';
import { FormProvider, useForm } from 'react-hook-form';
import { View } from 'react-native';
import type { UserFragmentFragment } from '@/platform/api/operations';
import { DropdownContextProvider } from '@/platform/components/dropdown/DropdownContext';
import { FormikDropdownField } from '@/platform/components/form-fields/FormikDropdownField';
import { FormikInputField } from '@/platform/components/form-fields/FormikInputField';
import { useErrorAnchors } from '@/platform/components/form-fields/useErrorAnchors';
import { LoadingOverlay } from '@/platform/components/heroes/LoadingOverlay';
import { LoadFailure } from '@/platform/components/page/LoadFailure';
import { usePageInit } from '@/platform/components/page/usePageInit';
import { UserWorkPlaceForm, type WorkPlaceFormHandle } from '@/platform/components/workplace/UserWorkPlaceForm';
import { platformConfigStore } from '@/platform/config/store';
import { getUserValidation } from '@/platform/profile/userValidation';
import { DirtyContext } from '@/platform/screens/settings/frame/BaseDirtyContext';
import { EditButtons } from '@/platform/screens/settings/frame/EditButtons';
import { type UpdateUser, useSaveForm } from '@/platform/screens/settings/frame/useSaveForm';
import { useTranslations } from '@/platform/translations/useTranslations';
import { formResolver } from '@/platform/utils/formResolver';
import { useBrandsPager } from '@/platform/workplace/useBrandsPager';
import { excludeRegions } from '@/platform/workplace/workplaceOptions';
import { toChosenId, type WorkPlaceFormValues } from '@/platform/workplace/workplaceValues';

const { isMonobrand, isMultibrand, isZaqBrand } = platformConfigStore.applicationType;
const { eDemoId: eDemoIdMode } = platformConfigStore.platformConstants.registration;

type Values = WorkPlaceFormValues & { eDemoId: string; brand: string };
type Props = { user: UserFragmentFragment; updateUser: UpdateUser; onCancelEditMode: () => void; testID: string };

const toNumbers = (ids: string) => ids.split('|').filter(Boolean).map(Number);

function toValues({ eDemoId, brand, location, state, city, retailer, door }: UserFragmentFragment): Values {
  const isPlaced = Boolean(location?.[0]?.id);
  return {
    eDemoId: eDemoId ? String(eDemoId) : '',
    brand: brand?.map(({ id }) => id).join('|') ?? '',
    country: excludeRegions(location ?? []).join('|'),
    state: state?.id ?? '',
    city: (isPlaced && city?.id) || '',
    retailer: (isPlaced && retailer?.id) || '',
    door: (isPlaced && door?.id) || '',
  };
}

export function JobEdit({ user, updateUser, onCancelEditMode, testID }: Props) {
  const { f } = useTranslations();
  const rules = getUserValidation(f);
  const [initialValues] = useState(() => toValues(user));
  const form = useForm<Values>({
    defaultValues: initialValues,
    mode: 'onChange',
    // Only a field that shows can be put right.
    resolver: formResolver<Values>({ ...(isMultibrand && { brand: rules.brand }), country: rules.country }),
    shouldFocusError: false,
  });
  const onRef = useErrorAnchors(form);
  const workplace = useRef<WorkPlaceFormHandle>(null);
  const { stage, retry } = usePageInit(() => workplace.current?.onInit());
  const [isLoading, setLoading] = useState(false);
  const save = useSaveForm(form, updateUser, onCancelEditMode, { field_location: { name: 'country' } });

  const submit = ({ eDemoId, brand, country, state, city, retailer, door }: Values) =>
    save({
      eDemoId: eDemoId ? Number(eDemoId) : null,
      brand: toNumbers(brand),
      location: toNumbers(country),
      state: toChosenId(state),
      city: toChosenId(city),
      retailer: toChosenId(retailer),
      door: toChosenId(door),
    });

  const { monobrand } = platformConfigStore;
  const ownBrands = user.brand?.map(({ id }) => id) ?? [];
  return (
    <FormProvider {...form}>
      <View>
        {eDemoIdMode !== 'hidden' && (
          <FormikInputField
            name="eDemoId"
            label={`${f('forms.user.field.eDemoId.label')} ${eDemoIdMode === 'optional' ? f('pages.settings.form.optional') : ''}`.trim()}
            keyboardType="numeric"
            onRef={onRef}
            testID={testID}
          />
        )}
        {isMultibrand && <BrandField user={user} testID={testID} />}
        {stage === 'failed' && <LoadFailure onRetry={retry} testID={`${testID}-load-failure`} />}
        <UserWorkPlaceForm
          ref={workplace}
          initialValues={initialValues}
          knownOptions={{ cities: user.city, retailers: user.retailer, doors: user.door }}
          retailersBrands={isMonobrand && !isZaqBrand && monobrand ? [monobrand.id] : ownBrands}
          onLoading={setLoading}
          onRef={onRef}
          testID={testID}
        />
        {(stage === 'loading' || isLoading) && <LoadingOverlay testID={testID} />}
      </View>
      <EditButtons saveLabelKey="actions.save" onSave={form.handleSubmit(submit)} onCancel={onCancelEditMode} testID={testID} />
      <DirtyContext />
    </FormProvider>
  );
}

function BrandField({ user, testID }: Pick<Props, 'user' | 'testID'>) {
  const { f } = useTranslations();
  const brands = useBrandsPager(user.brand ?? []);
  const label = `${f('forms.user.field.brand.label')} ${f('pages.settings.form.required')}`;
  return (
    <DropdownContextProvider data={brands}>
      <FormikDropdownField
        name="brand"
        field={f('forms.user.field.brand.label')}
        label={label}
        placeholder={label}
        selectionType="multi"
        all={f('actions.selectAll')}
        styleWrapper={{ marginBottom: 16 }}
        testID={testID}
      />
    </DropdownContextProvider>
  );
}
