/*
 * Shows the form for a new password and has AccountPage run check on its link. The same link
 * object goes to the check and to the form, which sends it again with the password. check leaves
 * for a status page when the backend rules the link out; otherwise the form stays.
 */
import { useApolloClient } from '@apollo/client/react';
import { type RouteProp, useRoute } from '@react-navigation/native';
import { ValidateResetLinkDocument } from '@/platform/api/operations';
import { isRefusal } from '@/platform/auth/isRefusal';
import { AccountPage } from '@/platform/components/page/AccountPage';
import type { AllRoutes } from '@/platform/constants/routeParams';
import type { routes } from '@/platform/constants/routes';
import { AuthErrorType } from '@/platform/constants/screens';
import { DismissKeyboardHOC } from '@/platform/shell/wrappers/DismissKeyboardHOC';
import { resetOutcomes, useLeaveLink } from './linkStatus';
import { UpdatePasswordForm } from './UpdatePasswordForm';

function Screen() {
  const params = useRoute<RouteProp<AllRoutes, typeof routes.UPDATE_PASSWORD>>().params;
  const client = useApolloClient();
  const { toStatus } = useLeaveLink();
  // A missing or malformed timestamp becomes NaN and then 0, so check can test the three parts
  // alike.
  const link = { uid: params.uid ?? '', hash: params.hash ?? '', timestamp: Number(params.timestamp) || 0 };

  const check = async () => {
    if (!link.uid || !link.hash || !link.timestamp) return;
    try {
      // A link can be used up between two visits, so an answer from the cache could be out of
      // date.
      const { data } = await client.query({ query: ValidateResetLinkDocument, variables: link, fetchPolicy: 'no-cache' });
      const { isValid, status } = data?.validateResetLink ?? {};
      // Valid has no entry in resetOutcomes, so it gives no outcome; ExpiredError gives UsedLink.
      const outcome = !isValid && status && resetOutcomes[status];
      if (outcome) toStatus(outcome);
    } catch (error) {
      // Other errors go on to AccountPage, because they say nothing about the link.
      if (!isRefusal(error)) throw error;
      toStatus(AuthErrorType.BrokenLink);
    }
  };

  return (
    <AccountPage onInit={check} testID="update-password">
      <UpdatePasswordForm link={link} />
    </AccountPage>
  );
}

/** Where the link of a mail leads somebody who forgot the password */
export const UpdatePasswordScreen = DismissKeyboardHOC(Screen);
