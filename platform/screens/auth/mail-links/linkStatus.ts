import { type NavigationProp, useNavigation } from '@react-navigation/native';
import { ResponseStatus } from '@/platform/api/generated/schema';
import type { AllRoutes } from '@/platform/constants/routeParams';
import { routes } from '@/platform/constants/routes';
import { AuthErrorType } from '@/platform/constants/screens';
import { forgetLaunchLink } from '@/platform/device/links';

const { BrokenLink, LinkActivated, LinkExpired, ThankYou, UsedLink } = AuthErrorType;

const broken = {
  [ResponseStatus.HashError]: BrokenLink,
  [ResponseStatus.Forbidden]: BrokenLink,
  [ResponseStatus.NotFound]: BrokenLink,
  [ResponseStatus.GenericError]: BrokenLink,
};

type Outcomes = Partial<Record<ResponseStatus, AuthErrorType>>;

/** What the backend's word about a link means for its owner; links to a new password that serve have no entry. */
export const resetOutcomes: Outcomes = {
  ...broken,
  [ResponseStatus.ExpiredError]: UsedLink,
  [ResponseStatus.TimeoutError]: LinkExpired,
};
export const confirmationOutcomes: Outcomes = {
  ...broken,
  [ResponseStatus.Valid]: ThankYou,
  [ResponseStatus.ValidNoContent]: ThankYou,
  [ResponseStatus.ExpiredError]: LinkActivated,
  [ResponseStatus.TimeoutError]: LinkExpired,
};

/** Leaves for a page in place of all others, which belong to the link. */
export function useLeaveLink() {
  const navigation = useNavigation<NavigationProp<AllRoutes>>();
  const open: typeof navigation.reset = (pages) => {
    // The backend's word may come when somebody has left already.
    if (!navigation.isFocused()) return;
    // A reload would follow the link again.
    forgetLaunchLink();
    navigation.reset(pages);
  };
  return {
    toLogin: () => open({ index: 0, routes: [{ name: routes.LOGIN }] }),
    // The login behind it follows the next link: whoever opened an old mail has a newer one.
    toStatus: (type: AuthErrorType) => open({ index: 1, routes: [{ name: routes.LOGIN }, { name: routes.AUTH_ERROR, params: { type } }] }),
  };
}
