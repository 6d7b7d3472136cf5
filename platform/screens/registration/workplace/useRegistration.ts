import { useApolloClient } from '@apollo/client/react';
import { type NavigationProp, type RouteProp, useNavigation, useRoute } from '@react-navigation/native';
import { Language, type Maybe, type UserInput, UserStatus } from '@/platform/api/generated/schema';
import { useRegisterMutation } from '@/platform/api/operations';
import { getFailureKey } from '@/platform/auth/failureKey';
import { useUserVerification } from '@/platform/auth/hooks/useUserVerification';
import { getUserInfo } from '@/platform/auth/userInfo';
import { platformConfigStore } from '@/platform/config/store';
import type { AllRoutes } from '@/platform/constants/routeParams';
import { routes } from '@/platform/constants/routes';
import { AuthErrorType } from '@/platform/constants/screens';
import { useLocaleStore } from '@/platform/translations/useLocaleStore';
import { toChosenId, type WorkPlaceFormValues } from '@/platform/workplace/workplaceValues';

const waiting: Maybe<UserStatus>[] = [UserStatus.AwaitingEmail, UserStatus.AwaitingAdmin];

/** Creates the account and opens the page that tells how things stand. Gives the message to show where there is none. */
export function useRegistration() {
  const { params } = useRoute<RouteProp<AllRoutes, typeof routes.SELECT_DOOR>>();
  const navigation = useNavigation<NavigationProp<AllRoutes>>();
  const { data: locale } = useLocaleStore();
  const [register] = useRegisterMutation();
  const client = useApolloClient();
  const verify = useUserVerification();

  /** An account whose making was never answered is there all the same: opens the page that tells how it stands. */
  const openCreated = async (): Promise<boolean> => {
    const { mail, pass } = params;
    const user = mail && pass ? await getUserInfo(client, platformConfigStore.applicationType.monobrandKey, mail) : null;
    if (!mail || !pass || !user || !waiting.includes(user.status)) return false;
    return (await verify(mail, pass, Boolean(user.internal), user.status)) === null;
  };

  return async ({ country, state, city, retailer, door }: WorkPlaceFormValues) => {
    const { isHandledByEmployeeId, pass, ...person } = params;
    const workplace = {
      location: [Number(country)],
      city: toChosenId(city),
      state: toChosenId(state) ?? undefined,
      door: toChosenId(door) ?? undefined,
      retailer: toChosenId(retailer) ?? undefined,
      language: locale.lang ?? Language.En,
      terms: true,
      privacyPolicy: true,
      accept: true,
    };
    const data: UserInput = { ...person, ...workplace, pass };
    // Without the person: logs hold nothing that somebody typed.
    console.debug('Register user', workplace);
    try {
      const { data: answer } = await register({ variables: { data } });
      if (!answer?.createNewUser) throw new Error('The backend has created no account');
      const { id, status } = answer.createNewUser;
      if (status === UserStatus.AwaitingAdmin) {
        navigation.navigate(routes.AUTH_ERROR, { type: AuthErrorType.ThankYou, isEmployeeId: isHandledByEmployeeId });
      } else if (status === UserStatus.AwaitingEmail) {
        navigation.navigate(routes.AUTH_ERROR, { type: AuthErrorType.CheckEmail, userId: id, email: params.mail ?? undefined });
      } else {
        navigation.reset({ index: 0, routes: [{ name: routes.LOGIN }] });
      }
      return undefined;
    } catch (error) {
      console.error('Error during registration', error);
      return (await openCreated()) ? undefined : getFailureKey();
    }
  };
}
