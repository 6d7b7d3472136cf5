import { SetContextLink } from '@apollo/client/link/context';
import type { ClientOptions } from '@/platform/api/client/options';
import { type OperationContext, originHeader } from '@/platform/api/contexts';
import { getEmptyTargeting, getTargeting } from '@/platform/api/targeting';

export const authLink = ({ bffUri, getLanguage, getEmail, getAccessTokenHeader, getLogin, getOwner }: ClientOptions) =>
  new SetContextLink(async (previous) => {
    const { headers, ignoreTargeting, ignoreAuthorization, login = getLogin() } = previous as OperationContext;
    const owner = getOwner();
    const authorization = await getAccessTokenHeader();
    // With the token of the next login, the backend would do it for whoever that is.
    if (login !== getLogin()) throw new Error('The session ended meanwhile');
    const email = getEmail();
    return {
      login,
      owner,
      headers: {
        ...originHeader(bffUri),
        ...headers,
        // An absent value would go out as the word "undefined".
        ...(email && { email }),
        language: getLanguage(),
        ...getEmptyTargeting(),
        ...(ignoreTargeting ? undefined : getTargeting()),
        Authorization: ignoreAuthorization ? '' : authorization,
      },
    };
  });
