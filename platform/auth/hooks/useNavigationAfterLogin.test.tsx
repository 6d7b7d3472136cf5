/*
 * Leaves behind an interrupted session with two open pages, signs somebody in and checks which
 * screens the navigation is reset to. The rows vary only the person and the link.
 */
import '@/testing/brand';
import { renderHook } from '@testing-library/react';
import { interruptionVar } from '@/platform/auth/interruption';
import { routes } from '@/platform/constants/routes';
import { enterAs } from '@/testing/session';
import { useNavigationAfterLogin } from './useNavigationAfterLogin';

/**
 * Jest lifts the mocks above these variables and lets a factory refer to them only because their
 * names begin with mock.
 */
const mockReset = jest.fn();
let mockLink = '';
jest.mock('@react-navigation/native', () => ({
  ...jest.requireActual('@react-navigation/native'),
  useNavigation: () => ({ reset: mockReset }),
}));
jest.mock('@/platform/settings/brandInfo', () => ({ useRequestBrandInfo: () => async () => undefined }));
jest.mock('@/platform/links/initialLink', () => ({ getInitialDeepLink: async () => mockLink }));

test.each([
  ['goes on where they were', 'mia@example.com', '', [routes.DASHBOARD, routes.WEB_VIEW]],
  ['sees what a link has opened since', 'mia@example.com', '/products/7', [routes.DASHBOARD]],
  ['meets nothing of somebody else', 'june@example.com', '', [routes.DASHBOARD]],
])('whoever signs in after the end of a session %s', async (_, person, link, opened) => {
  mockLink = link;
  const pages = { index: 1, routes: [routes.DASHBOARD, routes.WEB_VIEW].map((name) => ({ name, key: name })) };
  interruptionVar({ owner: 'mia@example.com', pages: pages as never });
  enterAs(person);
  await renderHook(useNavigationAfterLogin).result.current();
  const { routes: shown } = mockReset.mock.lastCall[0];
  expect(shown.map(({ name }: { name: string }) => name)).toEqual(opened);
  // Resumed pages lose the dashboard's params, so the optional access and the fallback let those
  // rows be compared with their missing link.
  expect(shown[0].params?.deeplink || '').toBe(link);
});
