import { CombinedGraphQLErrors, LinkError } from '@apollo/client/errors';
import { InvariantError } from '@apollo/client/utilities/invariant';
import type { UserFragmentFragment } from '@/platform/api/operations';
import { platformConfigStore } from '@/platform/config/store';
import { EmptyValue_AE } from '@/platform/constants/limits';
import { crashService } from '@/platform/device/crashService';
import { NoDataError } from '@/platform/utils/getErrorCode';
import { printProperties } from './printProperties';

type SignedInUser = Pick<UserFragmentFragment, 'id' | 'roles' | 'language' | 'isSso'> &
  Partial<Record<'door' | 'retailer' | 'city' | 'state', { id: string } | null>> & { location?: readonly { id: string }[] | null };

const describe = (user: SignedInUser) => ({
  role: (user.roles ?? []).join(','),
  language: user.language || EmptyValue_AE,
  door: user.door?.id || EmptyValue_AE,
  retailer: user.retailer?.id || EmptyValue_AE,
  city: user.city?.id || EmptyValue_AE,
  location: user.location?.map(({ id }) => id).join(',') || EmptyValue_AE,
  state: user.state?.id || EmptyValue_AE,
  isSso: user.isSso ? 'sso' : 'public',
});

/** What the backend refused, the network lost, or the end of a session has called off */
const isAnswer = (error: Error) => CombinedGraphQLErrors.is(error) || LinkError.is(error) || error instanceof InvariantError;

const told = new Set<string>();

/** Tells of a fault that has taken a page down. Such a page is built anew at each return, and fails again: that is no news. */
export function reportCrash(error: Error): void {
  if (isAnswer(error) || error instanceof NoDataError || told.has(String(error))) return;
  told.add(String(error));
  crashService.report(error);
}

/** Tells the crash reports whose app it is. */
export const crashlyitscApi = {
  async onSignIn(user: SignedInUser): Promise<void> {
    const attributes = describe(user);
    if (!platformConfigStore.featureToggle.isAnalyticEnabled) return printProperties(attributes);
    crashService.log('User signed in.');
    await Promise.all([crashService.setUserId(user.id), crashService.setAttributes(attributes)]);
  },

  onLogOut(): void {
    if (!platformConfigStore.featureToggle.isAnalyticEnabled) return;
    crashService.deleteUnsentReports().catch((error: unknown) => console.warn('Unsent crash reports are kept', error));
  },
};
