import { type NavigationProp, type RouteProp, useNavigation, useRoute } from '@react-navigation/native';
import { Language, type UserInput, UserStatus, useRegisterMutation } from '@/platform/api/operations';
import { getFailureKey } from '@/platform/auth/failureKey';
import type { AllRoutes } from '@/platform/constants/routeParams';
import { routes } from '@/platform/constants/routes';
import { AuthErrorType } from '@/platform/constants/screens';
import { useLocaleStore } from '@/platform/translations/useLocaleStore';
import { toChosenId, type WorkPlaceFormValues } from '@/platform/workplace/workplaceValues';

/** Creates the account and opens the page that tells how things stand. Gives the message to show where there is none. */
export function useRegistration() {
  const { params } = useRoute<RouteProp<AllRoutes, typeof routes.SELECT_DOOR>>();
  const navigation = useNavigation<NavigationProp<AllRoutes>>();
  const { data: locale } = useLocaleStore();
  const [register] = useRegisterMutation();

  return async ({ country, state, city, retailer, door }: WorkPlaceFormValues) => {
    const { isHandledByEmployeeId, pass, ...person } = params;
    const data: UserInput = {
      ...person,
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
    console.debug('Register user', data);
    try {
      const { data: answer, error } = await register({ variables: { data: { ...data, pass } } });
      if (error) throw error;
      if (!answer?.createNewUser) throw new Error('The backend has created no account');
      const { id, status } = answer.createNewUser;
      if (status === UserStatus.AwaitingAdmin) {
        navigation.navigate(routes.AUTH_ERROR, { type: AuthErrorType.ThankYou, isEmployeeId: isHandledByEmployeeId });
      } else if (status === UserStatus.AwaitingEmail) {
        navigation.navigate(routes.AUTH_ERROR, { type: AuthErrorType.CheckEmail, userId: id, email: params.mail ?? undefined });
      } else {
        navigation.navigate(routes.LOGIN);
      }
      return undefined;
    } catch (error) {
      console.error('Error during registration', error);
      return getFailureKey();
    }
  };
}
