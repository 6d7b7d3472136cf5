import { SetContextLink } from '@apollo/client/link/context';
import type { ClientOptions } from '@/platform/api/client/options';
import { type OperationContext, originHeader } from '@/platform/api/contexts';
import { getEmptyTargeting, getTargeting } from '@/platform/api/targeting';

export const authLink = ({ bffUri, getLanguage, getEmail, getAccessTokenHeader, getSessionNumber, getOwner }: ClientOptions) =>
  new SetContextLink(async (previous) => {
    const { headers, ignoreTargeting, ignoreAuthorization } = previous as OperationContext;
    const session = getSessionNumber();
    const owner = getOwner();
    const authorization = await getAccessTokenHeader();
    const email = getEmail();
    return {
      session,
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
