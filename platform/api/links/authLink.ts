import { SetContextLink } from '@apollo/client/link/context';
import type { ClientOptions } from '@/platform/api/client/options';
import { type OperationContext, originHeader } from '@/platform/api/contexts';
import { getEmptyTargeting, getTargeting } from '@/platform/api/targeting';

export const authLink = ({ bffUri, getLanguage, getEmail, getAccessTokenHeader }: ClientOptions) =>
  new SetContextLink(async (previous) => {
    const { headers, ignoreTargeting, ignoreAuthorization } = previous as OperationContext;
    const authorization = await getAccessTokenHeader();
    return {
      headers: {
        ...originHeader(bffUri),
        ...headers,
        email: getEmail() ?? undefined,
        language: getLanguage(),
        ...getEmptyTargeting(),
        ...(ignoreTargeting ? undefined : getTargeting()),
        Authorization: ignoreAuthorization ? '' : authorization,
      },
    };
  });
