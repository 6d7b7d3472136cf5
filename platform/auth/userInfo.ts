import type { ApolloClient } from '@apollo/client';
import { Platform, UserStatus } from '@/platform/api/generated/schema';
import { GetUserInfoDocument } from '@/platform/api/operations';
import { platformConfigStore } from '@/platform/config/store';
import { type BrandKey, BrandUUID } from '@/platform/constants/brands';
import { fetchBrandSettings } from '@/platform/settings/brandSettings';

export type UserInfo = NonNullable<Awaited<ReturnType<typeof getUserInfo>>>;

/** What the backend tells of somebody who is about to sign in, or null when it cannot be asked. */
export async function getUserInfo(client: ApolloClient, brandKey: BrandKey | undefined, email: string) {
  try {
    const [{ data }, { registrationForbidden }] = await Promise.all([
      client.query({ query: GetUserInfoDocument, variables: { email }, fetchPolicy: 'no-cache', errorPolicy: 'all' }),
      fetchBrandSettings(),
    ]);
    const userInfo = data?.userInfo;
    if (!userInfo) throw new Error('No user info');

    const { status, internal, platform, brands, locationCode } = userInfo;
    const isUnregistered = status === UserStatus.NotRegistered;
    return {
      ...userInfo,
      isUnregistered,
      isPublicUserUnregistered: !internal && isUnregistered,
      hasAccess:
        brandKey && !platformConfigStore.applicationType.isZaqBrand
          ? Boolean(platform?.includes(Platform.Mono) && brands?.includes(BrandUUID[brandKey]))
          : Boolean(platform?.includes(Platform.Multi)),
      isRegistrationForbidden: Boolean(locationCode && registrationForbidden?.includes(locationCode)),
    };
  } catch (error) {
    console.error('Error while getting user info', error);
    return null;
  }
}
