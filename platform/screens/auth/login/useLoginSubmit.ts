/*
 * Looks up the user behind an email and turns the answer into either a navigation or the key of an
 * error text. onSubmit owns the loading and error state and leaves the choice to decide. An empty
 * string from decide means that there is nothing to show, because it has navigated or the screen
 * has lost focus.
 */
import { useApolloClient } from '@apollo/client/react';
import { type NavigationProp, useNavigation } from '@react-navigation/native';
import { useState } from 'react';
import { UserStatus } from '@/platform/api/generated/schema';
import { getFailureKey } from '@/platform/auth/failureKey';
import { getUserInfo } from '@/platform/auth/userInfo';
import { platformConfigStore } from '@/platform/config/store';
import { DEV_SETTINGS_ENABLED_ENV_LIST, DEV_SETTINGS_REGISTRATION_ENABLED } from '@/platform/constants/environment';
import { EMPLOYEE_ID_REGEX } from '@/platform/constants/patterns';
import type { AllRoutes } from '@/platform/constants/routeParams';
import { routes } from '@/platform/constants/routes';
import { persistentStore } from '@/platform/device/persistentStore';
import { getSetting } from '@/platform/device/settings';

/**
 * Worked out once, when the module loads, so a setting changed later doesn't count until the
 * module is loaded again.
 */
export const __QA_ENV = DEV_SETTINGS_ENABLED_ENV_LIST.includes(getSetting('ENVIRONMENT') ?? '');

/** A build without registration opens it to testers who ask for it in the developer settings. */
const isRegistrationOpen = async (): Promise<boolean> =>
  !platformConfigStore.featureToggle.disableRegistration ||
  (__QA_ENV && (await persistentStore.getItem(DEV_SETTINGS_REGISTRATION_ENABLED)) === 'true');

/** Finds out who wants to sign in, and leads on to the password or to the registration. */
export function useLoginSubmit() {
  const client = useApolloClient();
  const navigation = useNavigation<NavigationProp<AllRoutes>>();
  const [loading, setLoading] = useState(false);
  const [error, setError] = useState('');

  const decide = async (email: string): Promise<string> => {
    const user = await getUserInfo(client, platformConfigStore.applicationType.monobrandKey, email);
    if (!user) return getFailureKey();
    // The last session may have gone on meanwhile, and home is open.
    if (!navigation.isFocused()) return '';
    // Stands before the unregistered branch, which would otherwise open the registration to
    // somebody whose registration is forbidden.
    if (user.isUnregistered && user.isRegistrationForbidden) return 'forms.user.fields.email.errors.forbiddenRegion';
    if (user.isPublicUserUnregistered) {
      // The field takes employee IDs too. An unregistered one gets its own error before the toggle
      // is asked, since it can't become the email of a registration.
      if (EMPLOYEE_ID_REGEX.test(email)) return 'forms.user.fields.email.errors.employeeID';
      if (!(await isRegistrationOpen())) {
        console.debug('Registration is disabled by feature toggle');
        return 'forms.user.fields.email.errors.forbiddenRegion';
      }
      navigation.navigate(routes.REGISTRATION, { isSso: false, email });
    } else if (user.status === UserStatus.Registered && !user.hasAccess) {
      // Only a registered user is stopped for lack of access; with another status the password
      // page opens even if hasAccess is false.
      return 'forms.user.fields.email.errors.userDontHavePermission';
    } else {
      // Only an explicit true counts as SSO; null or undefined gives false.
      navigation.navigate(routes.LOGIN_PASSWORD, { isSso: user.internal === true, email });
    }
    return '';
  };

  const onSubmit = async (email: string): Promise<void> => {
    setError('');
    setLoading(true);
    setError(await decide(email));
    setLoading(false);
  };
  return { onSubmit, loading, error, clearError: () => setError('') };
}
