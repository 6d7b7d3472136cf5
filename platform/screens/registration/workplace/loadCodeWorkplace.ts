import type { ApolloClient } from '@apollo/client';
import { RegistrationCodeDocument } from '@/platform/api/operations';
import { isRefusal } from '@/platform/auth/isRefusal';
import type { WorkPlaceFieldProps } from '@/platform/workplace/useWorkPlaceData';
import { emptyWorkPlace, type WorkPlaceFormValues } from '@/platform/workplace/workplaceValues';

export type CodeWorkplace = { values: WorkPlaceFormValues; fieldProps?: WorkPlaceFieldProps };

const only = <Item>(item: Item | null | undefined) => (item ? { disabled: true, prefilled: [item] } : {});

/**
 * The workplace that a registration code stands for. Without one, everything is chosen by hand. It fails where the backend
 * can't be asked, for the page to offer another try.
 */
export async function loadCodeWorkplace(client: ApolloClient, code?: string): Promise<CodeWorkplace> {
  const nothing = { values: emptyWorkPlace };
  if (!code) return nothing;
  const { data, error } = await client.query({
    query: RegistrationCodeDocument,
    variables: { code },
    fetchPolicy: 'no-cache',
    errorPolicy: 'all',
  });
  if (error && !isRefusal(error)) throw error;
  const found = data?.registrationCode;
  if (!found) return nothing;

  const city = found.city ?? found.door?.city;
  const country = found.country ?? city?.country;
  const retailer = found.retailer ?? found.door?.retailer;
  const { door } = found;
  const countries = found.retailer?.country;
  return {
    values: {
      country: country?.id ?? '',
      state: '',
      city: city?.id ?? '',
      retailer: retailer?.id ?? '',
      door: door?.id ?? '',
    },
    fieldProps: {
      country: countries?.length ? { ...only(country), prefilled: countries } : only(country),
      state: { hidden: true, disabled: true },
      city: only(city),
      retailer: only(retailer),
      door: only(door),
    },
  };
}
