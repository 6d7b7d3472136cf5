import { useApolloClient } from '@apollo/client/react';
import { useEffect, useState } from 'react';
import { loadPhoneCountries } from '@/platform/workplace/workplaceOptions';

type Countries = Awaited<ReturnType<typeof loadPhoneCountries>>;

/** The countries with a calling code. A failure is thrown, for the screen's error page. */
export function useCountries(): Countries | undefined {
  const client = useApolloClient();
  const [countries, setCountries] = useState<Countries>();
  const [error, setError] = useState<unknown>();
  useEffect(() => {
    loadPhoneCountries(client).then(setCountries, (failure: unknown) => {
      console.error('Countries loading error: ', failure);
      setError(failure);
    });
  }, [client]);
  if (error) throw error;
  return countries;
}
