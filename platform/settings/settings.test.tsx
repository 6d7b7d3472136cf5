import { act, renderHook, waitFor } from '@testing-library/react';
import { setApplicationType, setPlatformConstants } from '@/platform/config/store';
import { appInfo } from '@/platform/device/appInfo';
import { openLinkOutside } from '@/platform/device/links';
import { sessionStorage } from '@/platform/storage/sessionStorage';
import { createTestClient } from '@/testing/client';
import { useBffFeatureToggles } from './featureToggles';
import { addNextVisible, markAsShown, newFeatureQueueVar } from './newFeaturesQueue';
import { useSupportLinks } from './supportLinks';

jest.mock('@/platform/device/connectivity', () => require('@/testing/connectivity'));
jest.mock('@/platform/device/links', () => ({ canOpenLink: async () => true, openLinkOutside: jest.fn() }));

beforeEach(() => {
  setApplicationType({ isMonobrand: true, isMultibrand: false, monobrandKey: 'ZAQ' });
  jest.spyOn(console, 'debug').mockImplementation(() => undefined);
});

test('settings are fetched once a session', async () => {
  global.fetch = jest.fn(async () => new Response('{"newSearch":true}'));
  sessionStorage.setItem('bffFeatureToggles', {});
  const { wrapper } = await createTestClient({});
  const { result } = renderHook(() => [useBffFeatureToggles(), useBffFeatureToggles()], { wrapper });
  await waitFor(() => expect(result.current).toEqual([{ newSearch: true }, { newSearch: true }]));
  renderHook(() => useBffFeatureToggles(), { wrapper });
  expect(fetch).toHaveBeenCalledTimes(1);
  expect(fetch).toHaveBeenCalledWith(
    expect.stringMatching(/\/feature-toggles\?platform=Mono&brandId=ZAQ&piiSafeStatus=false$/),
    expect.anything(),
  );
});

test('one support address opens a letter, several open the dialog', async () => {
  const { wrapper } = await createTestClient({});
  const press = async (...links: string[]) => {
    const supportEmails = links.map((link) => ({ title: 'Help', link }));
    act(() => sessionStorage.setItem('brandSettings', { supportEmails, registrationForbidden: [], requireRegistrationCode: false }));
    const { result } = renderHook(() => useSupportLinks(), { wrapper });
    await act(async () => result.current.onPressHelp());
    return result.current.isHelpDialogVisible;
  };
  expect([await press('a@example.com'), await press('mailto:b@example.com')]).toEqual([false, false]);
  expect(jest.mocked(openLinkOutside).mock.calls).toEqual([['mailto:a@example.com'], ['mailto:b@example.com']]);
  expect(await press('a@example.com', 'b@example.com')).toBe(true);
});

test('each user sees the hints of this version once', async () => {
  const version = appInfo.version.split('.').slice(0, 2).join('.');
  setPlatformConstants({ 'new-features': { [version]: ['bell', 'search'] } } as never);
  await addNextVisible('mia', ['search', 'old', 'bell']);
  await addNextVisible('mia', ['bell']);
  expect(newFeatureQueueVar()).toEqual(['search', 'bell']);
  await markAsShown('mia', ['search']);
  await addNextVisible('mia', ['search']);
  expect(newFeatureQueueVar()).toEqual(['bell']);
  await addNextVisible('ana', ['search']);
  expect(newFeatureQueueVar()).toEqual(['bell', 'search']);
});
