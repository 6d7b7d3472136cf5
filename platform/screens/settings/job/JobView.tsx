/*
 * Lists the job data of a user for reading, one labelled row for each value that is known. The
 * rows are first laid out as a table and then filtered by isKnown. Filtering comes before mapping,
 * so index counts the visible rows and no separator stands above the first of them.
 */
import { Fragment } from 'react';
import { StyleSheet, View } from 'react-native';
import type { UserFragmentFragment } from '@/platform/api/operations';
import { Separator } from '@/platform/components/elementary/Separator';
import { platformConfigStore } from '@/platform/config/store';
import { useFormattedRole } from '@/platform/profile/roles';
import { removeUlvoZevurivBrand } from '@/platform/profile/user';
import { DataField } from '@/platform/screens/settings/frame/DataField';
import { useTranslations } from '@/platform/translations/useTranslations';
import { filterCountries } from '@/platform/workplace/workplaceOptions';

const { isMonobrand, isZaqBrand } = platformConfigStore.applicationType;
const { eDemoId } = platformConfigStore.platformConstants.registration;

/**
 * A null or undefined list gives ''. An item without a name leaves its place empty, since join
 * writes null and undefined as '': the names "A" and null give "A, ".
 */
const namesOf = (items?: readonly { name?: string | null }[] | null) => (items ?? []).map(({ name }) => name).join(', ');

/**
 * Asks for nothing but location, so a caller needs no complete user.
 */
export const formatLocation = ({ location }: Pick<UserFragmentFragment, 'location'>): string => namesOf(filterCountries(location ?? []));

export function JobView({ user, testID }: { user: UserFragmentFragment; testID: string }) {
  const { f } = useTranslations();
  const role = useFormattedRole(user.roles);
  // An empty string makes the brand row drop out below. That is the case for a monobrand
  // application unless isZaqBrand is set, and for a user without brands.
  const brands = !isMonobrand || isZaqBrand ? namesOf(removeUlvoZevurivBrand(user.brand)) : '';

  // isKnown counts as true or false only, so a missing eDemoId, an empty string and a location
  // list of length 0 all hide their row. The value is computed even then: String(undefined) gives
  // "undefined", which the filter keeps off the screen. The const assertion keeps the keys literal
  // instead of widening them to string.
  const rows = [
    { id: 'e-demo-id', isKnown: eDemoId !== 'hidden' && user.eDemoId, key: 'forms.user.field.eDemoId.label', value: String(user.eDemoId) },
    { id: 'role', isKnown: role, key: 'forms.user.field.role.label', value: role },
    { id: 'brand', isKnown: brands, key: 'pages.registration.field.brand', value: brands },
    { id: 'country', isKnown: user.location?.length, key: 'forms.user.field.country.label', value: formatLocation(user) },
    { id: 'state', isKnown: user.state, key: 'forms.user.field.state.label', value: user.state?.name },
    { id: 'city', isKnown: user.city, key: 'forms.user.field.city.label', value: user.city?.name },
    { id: 'retailer', isKnown: user.retailer, key: 'forms.user.field.retailer.label', value: user.retailer?.name },
    { id: 'door', isKnown: user.door, key: 'forms.user.field.door.label', value: user.door?.name },
  ] as const;

  return (
    <View style={styles.rows}>
      {rows
        .filter(({ isKnown }) => isKnown)
        .map(({ id, key, value }, index) => (
          <Fragment key={id}>
            {index > 0 && <Separator />}
            <DataField name={f(key)} value={value} testID={`${testID}-${id}`} />
          </Fragment>
        ))}
    </View>
  );
}

const styles = StyleSheet.create({ rows: { gap: 16 } });
