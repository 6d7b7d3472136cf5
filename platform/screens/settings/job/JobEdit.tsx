/*
 * Edits the job part of a profile: eDemoId, brands and work place. All values live in one
 * react-hook-form, and on saving the changed parts alone become the input that useSaveForm sends.
 * The work place has its own component, which usePageInit starts through a ref. An overlay shows
 * while that start or the component's own loading is running, and a failed start offers a retry.
 */
import { useRef, useState } from 'react';
import { FormProvider, useForm, useFormState } from 'react-hook-form';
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
import { EditForm } from '@/platform/screens/settings/frame/EditForm';
import { type UpdateUser, useSaveForm } from '@/platform/screens/settings/frame/useSaveForm';
import { useTranslations } from '@/platform/translations/useTranslations';
import { formResolver } from '@/platform/utils/formResolver';
import { useBrandsPager } from '@/platform/workplace/pagers';
import { getRetailersBrands, getUserWorkPlace, toWorkPlaceInput, type WorkPlaceFormValues } from '@/platform/workplace/workplaceValues';

const { isMultibrand } = platformConfigStore.applicationType;
const { eDemoId: eDemoIdMode } = platformConfigStore.platformConstants.registration;

/**
 * The form keeps eDemoId as text and the chosen brands as one string of ids with "|" between them;
 * submit turns both back into numbers.
 */
type Values = WorkPlaceFormValues & { eDemoId: string; brand: string };
type Props = { user: UserFragmentFragment; updateUser: UpdateUser; onCancelEditMode: () => void; testID: string };

/**
 * Empty parts must go before Number sees them: ''.split('|') gives [''], and Number('') is 0, so
 * an empty choice would become a brand with id 0. "3|7" gives [3, 7] and "" gives [].
 */
const toNumbers = (ids: string) => ids.split('|').filter(Boolean).map(Number);

/**
 * Missing values become empty strings, so the fields start with a defined value and a later change
 * can be told from the start.
 */
const toValues = (user: UserFragmentFragment): Values => ({
  eDemoId: user.eDemoId ? String(user.eDemoId) : '',
  brand: user.brand?.map(({ id }) => id).join('|') ?? '',
  ...getUserWorkPlace(user),
});

export function JobEdit({ user, updateUser, onCancelEditMode, testID }: Props) {
  const { f } = useTranslations();
  const rules = getUserValidation(f);
  // Computed once on mounting. The form and UserWorkPlaceForm thus start from the same object, and
  // a new user object arriving during editing does not replace it.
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
  // The ref is read when the function runs, not while rendering, because workplace.current is
  // still null during the first render.
  const { stage, retry } = usePageInit(() => workplace.current?.onInit());
  const [isLoading, setLoading] = useState(false);
  // The backend's field_location is shown at the country field. If none of the refused fields has
  // a place here, useSaveForm puts a general message on the whole form.
  const save = useSaveForm(form, updateUser, onCancelEditMode, { field_location: { name: 'country' } });

  // What could not be loaded has an empty field, too, which says nothing as long as nobody changes it.
  const { dirtyFields } = useFormState(form);
  // Spreading false or undefined adds nothing, so an untouched field is missing from the input,
  // while an emptied one is sent: eDemoId '' goes as null, brand '' as []. The remaining values
  // belong together: one changed work place field is enough for toWorkPlaceInput to get them all.
  const submit = ({ eDemoId, brand, ...places }: Values) =>
    save({
      ...(dirtyFields.eDemoId && { eDemoId: eDemoId ? Number(eDemoId) : null }),
      ...(dirtyFields.brand && { brand: toNumbers(brand) }),
      ...(Object.keys(places).some((name) => dirtyFields[name as keyof Values]) && toWorkPlaceInput(places)),
    });

  // UserWorkPlaceForm is rendered at every stage, even while loading or after a failure. If it
  // waited for the stage to pass, workplace.current would stay null and the start would have
  // nothing to call.
  return (
    <FormProvider {...form}>
      <EditForm saveLabelKey="actions.save" onSave={form.handleSubmit(submit)} onCancel={onCancelEditMode} testID={testID}>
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
            retailersBrands={getRetailersBrands(user)}
            onLoading={setLoading}
            onRef={onRef}
            testID={testID}
          />
          {(stage === 'loading' || isLoading) && <LoadingOverlay testID={testID} />}
        </View>
      </EditForm>
    </FormProvider>
  );
}

/**
 * A component of its own, so that useBrandsPager runs just where the application has several
 * brands; a hook could not be called under a condition inside JobEdit. The field finds its form
 * through the context, by the name "brand".
 */
function BrandField({ user, testID }: Pick<Props, 'user' | 'testID'>) {
  const { f } = useTranslations();
  const brands = useBrandsPager(user.brand ?? [], true);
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
