import { useApolloClient } from '@apollo/client/react';
import { useEffect, useState } from 'react';
import { loadPhoneCountries } from '@/platform/workplace/workplaceOptions';

type Countries = Awaited<ReturnType<typeof loadPhoneCountries>>;

/** The countries with a calling code. Where they can't be loaded there are none, and a number is written whole. */
export function useCountries(): Countries | undefined {
  const client = useApolloClient();
  const [countries, setCountries] = useState<Countries>();
  useEffect(() => {
    loadPhoneCountries(client).then(setCountries, (error: unknown) => {
      console.warn('The calling codes are not loaded', error);
      setCountries([]);
    });
  }, [client]);
  return countries;
}
