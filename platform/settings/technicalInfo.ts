import { useTechnicalInfoQuery } from '@/platform/api/operations';
import { sessionStorage } from '@/platform/storage/sessionStorage';
import { getLanguage } from '@/platform/translations/languages';

/** The terms, the privacy policy and the links of the footer */
export function useTechnicalInfo() {
  const { data, loading, refetch } = useTechnicalInfoQuery({
    fetchPolicy: 'cache-and-network',
    variables: { language: getLanguage(sessionStorage.getItem('language')) },
    onError: (failure) => console.error('Technical info loading error: ', failure),
  });
  const { terms, policy, links } = data?.footerBFF ?? {};
  return { loading, terms, policy, links, refetch };
}
