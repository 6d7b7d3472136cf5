/*
 * Checks what AddPhotoDialog does after each answer of the camera, the library and the permission
 * request, all of which are mocked. open renders the dialog with a given permission status, a
 * press on one of its two buttons follows, and the counts of calls show the outcome. The mocks are
 * shared by the tests, so their calls are cleared before each one.
 */
import '@/testing/brand';
import { act, fireEvent, render, screen } from '@testing-library/react';
import { showAlert } from '@/platform/device/alert';
import { openCamera, openLibrary } from '@/platform/device/imagePicker';
import { openSettingsOfApp } from '@/platform/device/links';
import { checkPermission, type PermissionStatus, requestPermission } from '@/platform/device/permissions';
import { AddPhotoDialog } from './AddPhotoDialog';

// Jest lifts these calls above the imports, so the dialog gets the mocks too.
jest.mock('@/platform/device/alert', () => ({ showAlert: jest.fn() }));
jest.mock('@/platform/device/imagePicker', () => ({ openCamera: jest.fn(), openLibrary: jest.fn(), openLost: jest.fn() }));
jest.mock('@/platform/device/links', () => ({ openSettingsOfApp: jest.fn(async () => undefined) }));
jest.mock('@/platform/device/permissions', () => ({ checkPermission: jest.fn(), requestPermission: jest.fn() }));

const photo = { path: 'file:///a.jpg', mime: 'image/jpeg', size: 1, width: 1, height: 1 };
const onClose = jest.fn();
const onSelectPhoto = jest.fn();

/**
 * Awaiting act lets the promises that the press starts settle before the test looks at the calls.
 */
const pressCamera = async () => act(async () => void fireEvent.click(screen.getByTestId('photo-take-photo-button')));

async function open(status: PermissionStatus, multiple = false) {
  // Set before the render, because the dialog's first look already depends on the status.
  jest.mocked(checkPermission).mockResolvedValue(status);
  const params = { visible: true, onClose, onSelectPhoto, selectPhotoFromLibraryParams: { multiple }, testID: 'photo' };
  await act(async () => void render(<AddPhotoDialog {...params} />));
}

beforeEach(() => {
  jest.clearAllMocks();
  // Clearing drops the calls but keeps the answers a test has set. Without this line, the
  // undefined of the cancelled camera below would last into later tests.
  jest.mocked(openCamera).mockResolvedValue(photo);
});

/**
 * After the answer come the expected calls of openCamera, which onSelectPhoto has to match, and
 * then those of onClose. A plain denial leaves the dialog open; a blocked camera closes it without
 * a photo.
 */
const answers: [answer: PermissionStatus, opensCamera: number, closes: number][] = [
  ['granted', 1, 1],
  ['denied', 0, 0],
  ['blocked', 0, 1],
];

test.each(answers)('the camera opens only with permission: %s', async (answer, opened, closed) => {
  jest.mocked(requestPermission).mockResolvedValue(answer);
  // The status is not yet granted, so the press has to ask, and the answer above decides.
  await open('denied');
  await pressCamera();
  expect([openCamera, onSelectPhoto, onClose].map((call) => jest.mocked(call).mock.calls.length)).toEqual([opened, opened, closed]);
});

test('photos can be picked without access to all of them', async () => {
  jest.mocked(requestPermission).mockResolvedValue('denied');
  jest.mocked(openLibrary).mockResolvedValue([photo]);
  await open('denied');
  await act(async () => void fireEvent.click(screen.getByTestId('photo-choose-photo-button')));
  expect(onSelectPhoto).toHaveBeenCalledTimes(1);
});

test('whoever cancels finds the choice again, and is told of no failure', async () => {
  // Undefined from the camera and an empty list from the library both mean that the user has
  // cancelled.
  jest.mocked(openCamera).mockResolvedValue(undefined);
  jest.mocked(openLibrary).mockResolvedValue([]);
  await open('granted');
  await pressCamera();
  await act(async () => void fireEvent.click(screen.getByTestId('photo-choose-photo-button')));
  // Both pickers were opened once, yet no photo was passed on, the dialog stayed open and no alert
  // came.
  expect([openCamera, openLibrary, onSelectPhoto, onClose, showAlert].map((call) => jest.mocked(call).mock.calls.length)).toEqual([
    1, 1, 0, 0, 0,
  ]);
});

test('where the camera is blocked, its row leads to the settings', async () => {
  await open('blocked');
  // The blocked status changes the text of the row before anything is pressed.
  expect(screen.getByText('Allow Access to Camera')).toBeTruthy();
  await pressCamera();
  expect(openSettingsOfApp).toHaveBeenCalled();
  expect(openCamera).not.toHaveBeenCalled();
});

test('several photos come oldest first', async () => {
  // The dates are strings of different lengths. Compared as text, '1700000000' would come before
  // '900000000', so this order comes out right only if they are compared as numbers.
  const [late, early] = ['1700000000', '900000000'].map((creationDate) => ({ ...photo, creationDate }));
  jest.mocked(openLibrary).mockResolvedValue([late!, early!]);
  await open('granted', true);
  await act(async () => void fireEvent.click(screen.getByTestId('photo-choose-photo-button')));
  // The photos arrive in one call as an array, each with an isVideo that the library did not give.
  expect(onSelectPhoto).toHaveBeenCalledWith([early, late].map((item) => ({ ...item, isVideo: false })));
});
