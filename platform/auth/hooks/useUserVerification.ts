import { CombinedGraphQLErrors } from '@apollo/client';
import { useApolloClient } from '@apollo/client/react';
import { type NavigationProp, useNavigation } from '@react-navigation/native';
import { UserStatus } from '@/platform/api/generated/schema';
import { UserVerificationDocument } from '@/platform/api/operations';
import { getFailureKey } from '@/platform/auth/failureKey';
import { isRefusal } from '@/platform/auth/isRefusal';
import { EMPLOYEE_ID_REGEX } from '@/platform/constants/patterns';
import type { AllRoutes } from '@/platform/constants/routeParams';
import { routes } from '@/platform/constants/routes';
import { AuthErrorType } from '@/platform/constants/screens';

const REFUSED = 'pages.registration.errors.statusCode';

/**
 * Checks the password of somebody who is no registered user yet, and opens the page that tells how things stand. Gives the
 * error to show where there is none to open.
 */
export function useUserVerification() {
  const client = useApolloClient();
  const navigation = useNavigation<NavigationProp<AllRoutes>>();

  return async (email: string, password: string, isSso: boolean, status?: UserStatus | null): Promise<string | null> => {
    try {
      const { data } = await client.query({
        query: UserVerificationDocument,
        variables: { email, password, isSso },
        fetchPolicy: 'no-cache',
      });
      const user = data?.userVerification;
      if (user?.status === 401) return REFUSED;
      const isEmployeeId = EMPLOYEE_ID_REGEX.test(email);

      if (status === UserStatus.AwaitingAdmin) {
        navigation.navigate(routes.AUTH_ERROR, { type: AuthErrorType.TryLater, isEmployeeId });
      } else if (status === UserStatus.NotRegistered) {
        navigation.navigate(routes.REGISTRATION, {
          isSso,
          email: user?.email,
          firstName: user?.givenName,
          lastName: user?.familyName,
          sub: user?.sub,
          employeeID: user?.employeeId,
          isHandledByEmployeeId: isSso && isEmployeeId,
        });
      } else if (status === UserStatus.AwaitingEmail) {
        navigation.navigate(routes.AUTH_ERROR, { type: AuthErrorType.CheckEmail, userId: user?.id, email });
      } else {
        navigation.navigate(routes.AUTH_ERROR, { type: AuthErrorType.AccountIsBlocked });
      }
      return null;
    } catch (error) {
      if (error instanceof Error && error.message.includes('401')) return REFUSED;
      return isRefusal(error) && CombinedGraphQLErrors.is(error) ? error.message : getFailureKey();
    }
  };
}
