import { type NavigationProp, type ParamListBase, useNavigation } from '@react-navigation/native';
import { getTokens } from '@/platform/auth/tokenStore';
import { type RouteName, routes } from '@/platform/constants/routes';
import { useTranslations } from '@/platform/translations/useTranslations';
import { isOwnSite, readQuery, toWebAddress } from './address';
import { followLink } from './followLink';
import { openLink } from './openLink';

type Navigation = NavigationProp<ParamListBase>;

const routesWithoutAuth: Partial<Record<string, RouteName>> = {
  '/login': routes.LOGIN,
  '/reset-password': routes.UPDATE_PASSWORD,
  '/email-confirmation': routes.EMAIL_CONFIRMATION,
};

const findPageWithoutAuth = (url: URL): RouteName | undefined => (isOwnSite(url) ? routesWithoutAuth[url.pathname] : undefined);

/** Whether a link leads to a page for people who are not signed in */
export function isAboutAccount(link: string): boolean {
  try {
    return findPageWithoutAuth(toWebAddress(link)) !== undefined;
  } catch {
    return false;
  }
}

/** Follows links about the account. None signs out: any page could hold it, and a code proves nothing until the backend takes it. */
async function handlePathWithoutAuth(url: URL, navigation: Navigation): Promise<boolean> {
  const name = findPageWithoutAuth(url);
  if (!name) return false;
  if (name === routes.LOGIN) {
    if (!(await getTokens())?.access_token) navigation.reset({ index: 0, routes: [{ name }] });
    return true;
  }
  const query = readQuery(url);
  const params = { uid: query.get('uid'), timestamp: query.get('timestamp'), hash: query.get('hash') };
  navigation.reset({ index: 0, routes: [{ name, params }] });
  return true;
}

/** Follows the links that the system hands to the app; says whether it did. */
export function useHandleDeepLink(onlyWithoutAuth = false): (link: string | null | undefined) => Promise<boolean> {
  const navigation = useNavigation<Navigation>();
  const { f } = useTranslations();

  return async (link) => {
    if (!link) return false;
    const url = toWebAddress(link);
    if (await handlePathWithoutAuth(url, navigation)) return true;
    if (onlyWithoutAuth) return false;
    if (followLink(url, navigation, f)) return true;
    // The system would hand a page of the site, as it stands, back to the app.
    if (!isOwnSite(url) || link.startsWith('http')) return false;
    await openLink(url.href);
    return true;
  };
}
