/*
 * Hands confirm to AccountPage as the work to do on opening. ask turns the route's parameters into
 * the backend's answer, or undefined for a link that can't be used, and confirm picks the next
 * page from it. An error that isRefusal doesn't recognise passes through both to AccountPage, so
 * it is not reported as a broken link.
 */
import { useApolloClient } from '@apollo/client/react';
import { type RouteProp, useRoute } from '@react-navigation/native';
import { UserStatus } from '@/platform/api/generated/schema';
import { ConfirmUserEmailDocument } from '@/platform/api/operations';
import { useEndOldSession } from '@/platform/auth/hooks/useEndOldSession';
import { isRefusal } from '@/platform/auth/isRefusal';
import { AccountPage } from '@/platform/components/page/AccountPage';
import type { AllRoutes } from '@/platform/constants/routeParams';
import type { routes } from '@/platform/constants/routes';
import { AuthErrorType } from '@/platform/constants/screens';
import { confirmationOutcomes, useLeaveLink } from './linkStatus';

/** Confirms the address of whoever followed the link of a mail, and leads on to what comes next. */
export function EmailConfirmationScreen() {
  const { uid, timestamp, hash } = useRoute<RouteProp<AllRoutes, typeof routes.EMAIL_CONFIRMATION>>().params;
  const client = useApolloClient();
  const endOldSession = useEndOldSession();
  const { toLogin, toStatus } = useLeaveLink();

  const ask = async () => {
    const link = { uid: Number(uid), timestamp: Number(timestamp) };
    // Number gives NaN for missing or malformed text, so such a link ends as BrokenLink without a
    // request.
    if (!hash || !link.uid || !link.timestamp) return undefined;
    try {
      const { data } = await client.mutate({ mutation: ConfirmUserEmailDocument, variables: { ...link, hash } });
      return data?.confirmUserEmail;
    } catch (error) {
      console.error('Error during email confirmation', error);
      if (!isRefusal(error)) throw error;
      return undefined;
    }
  };

  const confirm = async () => {
    const answer = await ask();
    // A missing answer and a status without an entry both fall back to BrokenLink.
    const outcome = (answer?.status && confirmationOutcomes[answer.status]) ?? AuthErrorType.BrokenLink;
    // An old mail confirms nothing any more, and whoever opens it stays signed in.
    if (outcome === AuthErrorType.ThankYou) await endOldSession();
    // The user's status outweighs the outcome: ExpiredError maps to LinkActivated, yet a
    // registered user goes straight to the login.
    if (answer?.userStatus === UserStatus.Registered) toLogin();
    else toStatus(outcome);
  };

  return <AccountPage onInit={confirm} testID="email-confirmation" />;
}
