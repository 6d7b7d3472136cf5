/*
 * Renders the country, state, city, retailer and door pickers over the values of the surrounding
 * form. A choice goes through choose, which writes the picked value, resets or fills in dependent
 * fields and then calls reload. That reads the values back from the form and passes them to
 * onNewInput, and the lists in data feed the pickers. The parent starts the first load through the
 * onInit handle. A broken list can be reloaded from its dropdown or once the internet is
 * reachable.
 */
import { type Ref, useEffect, useEffectEvent, useImperativeHandle } from 'react';
import { useFormContext, useFormState, useWatch } from 'react-hook-form';
import type { ErrorAnchorListener } from '@/platform/components/form-fields/ErrorAnchor';
import { useTranslations } from '@/platform/translations/useTranslations';
import { useInternetReachable } from '@/platform/utils/InternetContext';
import { useLatestRequest } from '@/platform/utils/useLatestRequest';
import { useOtherOption } from '@/platform/workplace/otherOption';
import { type KnownOptions, type WorkPlaceFieldProps, useWorkPlaceData } from '@/platform/workplace/useWorkPlaceData';
import type { WorkPlaceFormValues } from '@/platform/workplace/workplaceValues';
import { Selector } from './Selector';

type Name = keyof WorkPlaceFormValues;
/**
 * The order matters: choose resets the names after the chosen one, so a new field must stand
 * behind those it depends on.
 */
const names: readonly Name[] = ['country', 'state', 'city', 'retailer', 'door'];

export type WorkPlaceFormHandle = { onInit: () => Promise<void> };

type Props = {
  ref?: Ref<WorkPlaceFormHandle>;
  initialValues: WorkPlaceFormValues;
  /** Options that the initial values stand for, where they are known */
  knownOptions?: KnownOptions;
  fieldProps?: WorkPlaceFieldProps;
  /** Ids of brands; only retailers that sell them are offered */
  retailersBrands: readonly string[];
  /** Whether more than the country must be chosen */
  required?: boolean;
  /** Called with true when a choice starts to load options, and with false once that has ended */
  onLoading?: (isLoading: boolean) => void;
  onRef?: ErrorAnchorListener;
  testID: string;
};

/** Where somebody works: fields of the form around it, each of which offers what the ones above leave */
export function UserWorkPlaceForm({
  ref,
  initialValues,
  knownOptions,
  fieldProps,
  retailersBrands,
  required,
  onLoading,
  onRef,
  testID,
}: Props) {
  const { f } = useTranslations();
  const { getValues, setValue } = useFormContext<WorkPlaceFormValues>();
  const { isSubmitted } = useFormState<WorkPlaceFormValues>();
  // Watched instead of read with getValues, so that a new door renders the form again and its
  // owner is looked up afresh.
  const door = useWatch<WorkPlaceFormValues, 'door'>({ name: 'door' });
  const { data, onNewInput } = useWorkPlaceData(retailersBrands, fieldProps, knownOptions);
  const { activity, isRetried, ask } = useLatestRequest();
  const other = useOtherOption();

  // Without a dependency list the handle is renewed on each render, so onInit calls the current
  // onNewInput. It does not go through ask, unlike choices and retries.
  useImperativeHandle(ref, () => ({ onInit: () => onNewInput(getValues()) }));

  const reload = () => void ask('loading', () => onNewInput(getValues()));
  // Of what arrives page by page, a later page may fail.
  const isBroken = [data.cities, data.retailers, data.doors].some((list) => list.isBroken);
  useInternetReachable(() => {
    // Only cities, retailers and doors count towards isBroken, so this reload does not watch
    // countries or states.
    if (isBroken && !isRetried) reload();
  });
  // An effect event sees the current onLoading without being a dependency, so a parent that passes
  // a new function on each render does not set off the effect. That runs on mount and when
  // activity changes.
  const tellLoading = useEffectEvent(() => void onLoading?.(activity !== undefined));
  useEffect(() => tellLoading(), [activity]);

  // A disabled field keeps its initial value when a field above it changes. State is exempt and
  // gets cleared even when disabled.
  const isFrozen = (name: Name) => name !== 'state' && fieldProps?.[name].disabled;
  const choose = (name: Name, value: string) => {
    const next: Partial<WorkPlaceFormValues> = { [name]: value };
    if (name === 'door') {
      // Picking a door also fills in the retailer that the door list names for it; a door without
      // one leaves the retailer as it was.
      const owner = data.doors.data.find(({ id }) => id === value)?.retailer;
      if (owner) next.retailer = owner.id;
    } else {
      // Choosing a city empties retailer and door but leaves country and state. With a disabled
      // retailer, only door is emptied and retailer returns to initialValues.retailer.
      for (const below of names.slice(names.indexOf(name) + 1)) next[below] = isFrozen(below) ? initialValues[below] : '';
    }
    for (const [changed, id] of Object.entries(next)) {
      // Before the first submit only the picked field is validated, so fields that were just
      // emptied do not show errors yet.
      setValue(changed as Name, id, { shouldDirty: true, shouldValidate: isSubmitted || changed === name });
    }
    // Must follow the setValue calls, because reload takes its input from the form.
    reload();
  };

  // A code that names the shop's retailer leaves no other.
  const owner = fieldProps?.retailer.prefilled && data.doors.data.find(({ id }) => id === door)?.retailer;
  // The spread keeps the loading and broken flags of the full list, so a narrowed list can still
  // be retried.
  const retailers = owner
    ? { ...data.retailers, data: [...data.retailers.data.filter(({ id }) => id === owner.id), other] }
    : data.retailers;

  const hint = f(required ? 'pages.settings.form.required' : 'pages.settings.form.optional');
  const propsOf = (name: Name) => ({
    name,
    label: f(`forms.user.field.${name}.label`),
    hint: name === 'country' ? f('pages.settings.form.required') : hint,
    disabled: fieldProps?.[name].disabled,
    onChange: (value: string) => choose(name, value),
    onRef,
  });
  // Only a broken list gets an onLoadMore, and it repeats the whole request for the current values
  // instead of asking for one page.
  const listOf = ({ data: items, isLoading, isBroken }: typeof retailers) => ({
    items,
    isLoading,
    onLoadMore: isBroken ? reload : undefined,
  });

  return (
    <>
      <Selector {...propsOf('country')} items={data.countries} testID={`${testID}-countries`} />
      {!fieldProps?.state.hidden && data.states.length > 0 && (
        <Selector {...propsOf('state')} items={data.states} testID={`${testID}-states`} />
      )}
      <Selector {...propsOf('city')} {...listOf(data.cities)} testID={`${testID}-cities`} />
      <Selector {...propsOf('retailer')} {...listOf(retailers)} testID={`${testID}-retailers`} />
      <Selector {...propsOf('door')} {...listOf(data.doors)} testID={`${testID}-doors`} />
    </>
  );
}
