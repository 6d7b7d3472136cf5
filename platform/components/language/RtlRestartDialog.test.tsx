import '@/testing/brand';
import { act, fireEvent, render, screen, waitFor } from '@testing-library/react';
import { DEV_SETTINGS_DIRECTION } from '@/platform/constants/environment';
import { isRightToLeft, setRightToLeft } from '@/platform/device/layoutDirection';
import { persistentStore } from '@/platform/device/persistentStore';
import { restartApp } from '@/platform/device/restart';
import { sessionStorage } from '@/platform/storage/sessionStorage';
import { localeStoreVar } from '@/platform/translations/localeStore';
import { RtlRestartDialog } from './RtlRestartDialog';

jest.mock('@/platform/device/layoutDirection', () => ({ isRightToLeft: jest.fn(), setRightToLeft: jest.fn() }));
jest.mock('@/platform/device/restart', () => ({ restartApp: jest.fn() }));

const callback = jest.fn();
beforeEach(() => {
  jest.clearAllMocks();
  callback.mockResolvedValue(true);
  jest.mocked(isRightToLeft).mockReturnValue(false);
  sessionStorage.setItem('language', 'en');
  act(() => void localeStoreVar({ ...localeStoreVar(), lang: 'en' }));
});
const choose = (tempLang: string) => render(<RtlRestartDialog tempLang={tempLang} callback={callback} />);
const press = async (name: string) => fireEvent.click(await screen.findByText(name));

test('a language of the same direction needs no restart', () => {
  choose('ko');
  expect(callback.mock.calls).toEqual([[true]]);
});

test.each([
  ['ar', false],
  ['ko', true],
])('%s turns the layout around, when the user agrees', async (lang, isTurned) => {
  jest.mocked(isRightToLeft).mockReturnValue(isTurned);
  choose(lang);
  await press('Cancel');
  expect(callback.mock.calls).toEqual([[false]]);
  await press('Relaunch now');
  await waitFor(() => expect(restartApp).toHaveBeenCalled());
  expect(callback).toHaveBeenLastCalledWith(true);
  expect(setRightToLeft).toHaveBeenCalledWith(!isTurned);
});

test('the layout stays when the language could not be changed', async () => {
  callback.mockResolvedValue(false);
  choose('ar');
  await press('Relaunch now');
  await act(async () => undefined);
  expect(setRightToLeft).not.toHaveBeenCalled();
  expect(restartApp).not.toHaveBeenCalled();
});

test('a start in the wrong direction is put right without a way out, once its texts are there', async () => {
  sessionStorage.setItem('language', 'he');
  render(<RtlRestartDialog />);
  await act(async () => undefined);
  expect(setRightToLeft).not.toHaveBeenCalled();
  act(() => void localeStoreVar({ ...localeStoreVar(), lang: 'he' }));
  await screen.findByText('Relaunch now');
  expect(screen.queryByText('Cancel')).toBeNull();
  expect(setRightToLeft).toHaveBeenCalledWith(true);
});

test('a start in the direction that a tester chose stays as it is', async () => {
  jest.mocked(isRightToLeft).mockReturnValue(true);
  await persistentStore.setItem(DEV_SETTINGS_DIRECTION, 'rtl');
  render(<RtlRestartDialog />);
  await act(() => new Promise((resolve) => setTimeout(resolve, 50)));
  expect(screen.queryByText('Relaunch now')).toBeNull();
  expect(setRightToLeft).not.toHaveBeenCalled();

  // Whoever switched it off again is told of a layout that doesn't fit, as everybody is.
  await persistentStore.setItem(DEV_SETTINGS_DIRECTION, 'ltr');
  render(<RtlRestartDialog />);
  await screen.findByText('Relaunch now');
});
