import '@/testing/brand';
import { ApolloClient, ApolloLink } from '@apollo/client';
import { of } from 'rxjs';
import { PersistedCache } from '@/platform/api/client/PersistedCache';
import { keepLink } from '@/platform/api/links/keepLink';
import { fetchBrandSettings } from '@/platform/settings/brandSettings';
import { getUserInfo } from './userInfo';

jest.mock('@/platform/device/connectivity', () => require('@/testing/connectivity'));
jest.mock('@/platform/settings/brandSettings', () => ({ fetchBrandSettings: jest.fn() }));
const brandSettings = jest.mocked(fetchBrandSettings);

const mia = { __typename: 'UserInfo', status: 'Registered', internal: false, platform: ['Multi'], brands: [], locationCode: 'DE' };
const stranger = { ...mia, status: 'NotRegistered' };

function ask(userInfo: object, errors?: { message: string }[]) {
  const client = new ApolloClient({ cache: new PersistedCache(), link: ApolloLink.empty() });
  const backend = new ApolloLink(() => of({ data: { userInfo }, errors }));
  client.setLink(keepLink({ client, getOwner: () => undefined }).concat(backend));
  return getUserInfo(client, undefined, 'mia@example.com');
}

test('only what is known decides about somebody who signs in, and only the registration needs the brand’s settings', async () => {
  jest.spyOn(console, 'error').mockImplementation(() => undefined);
  brandSettings.mockRejectedValue(new Error('The settings are down'));
  const half = [{ message: 'One part is missing' }];

  expect(await ask(mia)).toMatchObject({ hasAccess: true, isUnregistered: false });
  expect(await ask({ ...mia, platform: null })).toMatchObject({ hasAccess: false });
  expect(await ask({ ...mia, platform: null }, half)).toBeNull();
  expect(await ask({ ...mia, status: null }, half)).toBeNull();
  expect(await ask({ ...mia, locationCode: null }, half)).toMatchObject({ hasAccess: true });

  expect(await ask(stranger)).toBeNull();
  brandSettings.mockResolvedValue({ supportEmails: [], registrationForbidden: ['DE'], requireRegistrationCode: false });
  expect(await ask(stranger)).toMatchObject({ isUnregistered: true, isRegistrationForbidden: true });
  expect(await ask({ ...stranger, locationCode: null }, half)).toBeNull();
});
