import { showAlert } from '@/platform/device/alert';
import { openLink } from './openLink';

jest.mock('@/platform/utils/responsive/screenConstants', () => ({ IS_ANDROID: true }));
jest.mock('@/platform/device/settings', () => ({
  getSetting: (name: string) => ({ PDF_VIEWER_URL: 'https://viewer.com/view?url=', API_BFF_URL: 'https://api.zaq.com/v1' })[name],
}));
jest.mock('@/platform/device/alert', () => ({ showAlert: jest.fn() }));
jest.mock('@/platform/translations/useTranslations', () => ({
  getTranslations: () => ({ f: (_: string, { address }: { address: string }) => address }),
}));
const open = jest.spyOn(window, 'open').mockReturnValue(null);
beforeEach(() => open.mockClear());

test.each([
  [
    'a public PDF in the viewer, whole',
    'https://site.com/Guide.PDF?a=1&b=2',
    'https://viewer.com/view?url=https%3A%2F%2Fsite.com%2FGuide.PDF%3Fa%3D1%26b%3D2',
  ],
  ['a page by itself', 'https://site.com/guide', 'https://site.com/guide'],
  ['a page that was named without https', 'www.site.com/guide', 'https://www.site.com/guide'],
  ['a PDF with a token by itself', 'https://site.com/guide.pdf?access_token=abc', 'https://site.com/guide.pdf?access_token=abc'],
  ['a PDF behind a password by itself', 'https://me:pw@site.com/guide.pdf', 'https://me:pw@site.com/guide.pdf'],
  ["a PDF of the app's own backend by itself", 'https://api.zaq.com/guide.pdf', 'https://api.zaq.com/guide.pdf'],
])('Android opens %s', async (_, address, opened) => {
  await openLink(address);
  expect(open.mock.calls.map(([url]) => url)).toEqual([opened]);
});

test('what opens nothing names its address instead, and fails nobody', async () => {
  jest.useFakeTimers();
  jest.spyOn(document, 'hasFocus').mockReturnValue(true);
  jest.spyOn(console, 'log').mockImplementation();
  jest.spyOn(console, 'error').mockImplementation();
  await openLink('javascript:alert(1)');
  const letter = openLink('mailto:help@zaq.com?subject=Hello');
  await jest.runAllTimersAsync();
  await letter;
  await openLink(undefined);
  expect(open).not.toHaveBeenCalled();
  expect(jest.mocked(showAlert).mock.calls).toEqual([['javascript:alert(1)'], ['help@zaq.com']]);
});
