import type { ApolloClient } from '@apollo/client';
import { Platform, UserStatus } from '@/platform/api/generated/schema';
import { GetUserInfoDocument } from '@/platform/api/operations';
import { platformConfigStore } from '@/platform/config/store';
import { type BrandKey, BrandUUID } from '@/platform/constants/brands';
import { fetchBrandSettings } from '@/platform/settings/brandSettings';

export type UserInfo = NonNullable<Awaited<ReturnType<typeof getUserInfo>>>;

/** Only who isn't registered yet needs the brand's settings. */
const isForbidden = async (locationCode?: string | null): Promise<boolean> =>
  Boolean(locationCode && (await fetchBrandSettings()).registrationForbidden.includes(locationCode));

/** What the backend tells of somebody who is about to sign in, or null when it cannot be asked. */
export async function getUserInfo(client: ApolloClient, brandKey: BrandKey | undefined, email: string) {
  try {
    const { data } = await client.query({ query: GetUserInfoDocument, variables: { email }, fetchPolicy: 'no-cache' });
    const userInfo = data?.userInfo;
    if (!userInfo?.status) throw new Error('No user info');

    const { status, internal, platform, brands, locationCode } = userInfo;
    const isUnregistered = status === UserStatus.NotRegistered;
    const isOwnPlatform = brandKey && !platformConfigStore.applicationType.isZaqBrand;
    const deciding = isUnregistered ? [internal, locationCode] : isOwnPlatform ? [platform, brands] : [platform];
    if ((deciding as unknown[]).includes(undefined)) throw new Error('The backend could not tell all of the user');
    return {
      ...userInfo,
      isUnregistered,
      isPublicUserUnregistered: !internal && isUnregistered,
      hasAccess: isOwnPlatform
        ? Boolean(platform?.includes(Platform.Mono) && brands?.includes(BrandUUID[brandKey]))
        : Boolean(platform?.includes(Platform.Multi)),
      isRegistrationForbidden: isUnregistered && (await isForbidden(locationCode)),
    };
  } catch (error) {
    console.error('Error while getting user info', error);
    return null;
  }
}
