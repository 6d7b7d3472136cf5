import type { UserFragmentFragment } from '@/platform/api/operations';
import { platformConfigStore } from '@/platform/config/store';
import { EmptyValue_AE } from '@/platform/constants/limits';
import { crashService } from '@/platform/device/crashService';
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
