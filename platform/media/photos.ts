import {
  openCamera,
  openLibrary,
  openLost,
  type PickedMedia,
  type PickerOptions,
  removeAllFiles,
  removeFile,
} from '@/platform/device/imagePicker';
import { persistentStore } from '@/platform/device/persistentStore';
import { getOwner } from '@/platform/storage/owner';

export type { PickedMedia, PickerOptions };
export type LibraryMedia = PickedMedia & { isVideo: boolean };

const output: PickerOptions = { cropperCircleOverlay: true, forceJpg: true, width: 320, height: 320 };

const ASKED = 'askedPhoto';

/** Whose photo it is, and for which place: nobody else may get it, and a portrait is no header. */
const describe = ({ width, height }: PickerOptions): string => JSON.stringify([getOwner(), width, height]);

const forgetLost = (): Promise<void> =>
  persistentStore.removeItem(ASKED).catch((error: unknown) => console.warn('The last photo is not forgotten', error));

/** The photo that was being taken for the same place when the system ended the app, as phones with little memory do behind the camera */
export async function findLostPhoto(options?: PickerOptions): Promise<PickedMedia | undefined> {
  const wanted = { ...output, cropping: true, ...options };
  try {
    if ((await persistentStore.getItem(ASKED)) !== describe(wanted)) return undefined;
    await persistentStore.removeItem(ASKED);
    return await openLost(wanted);
  } catch (error) {
    console.warn('The last photo is lost', error);
    return undefined;
  }
}

/** One item, or a list where several were asked for; nothing when the person cancels */
export function selectPhotoFromLibrary(options: PickerOptions & { multiple: true }): Promise<LibraryMedia[]>;
export function selectPhotoFromLibrary(options?: PickerOptions & { multiple?: false }): Promise<LibraryMedia | undefined>;
export function selectPhotoFromLibrary(options?: PickerOptions): Promise<LibraryMedia | LibraryMedia[] | undefined>;
export async function selectPhotoFromLibrary(options: PickerOptions = {}): Promise<LibraryMedia | LibraryMedia[] | undefined> {
  const { mediaType = 'photo' } = options;
  // What is picked takes the lost photo's place on the device.
  void forgetLost();
  const picked = await openLibrary({ ...output, mediaType, cropping: mediaType === 'photo', ...options });
  const media = picked.map((item) => ({ ...item, isVideo: item.mime.includes('video/') }));
  return options.multiple ? media : media[0];
}

export async function takePhoto(options?: PickerOptions): Promise<PickedMedia | undefined> {
  const wanted: PickerOptions = { ...output, mediaType: 'photo', cropping: true, compressImageQuality: 0.99, ...options };
  const noted = persistentStore.setItem(ASKED, describe(wanted));
  try {
    return await openCamera(wanted);
  } finally {
    void noted.then(forgetLost, (error: unknown) => console.warn('The photo is not noted', error));
  }
}

export const cleanImagePickerSingle = (path: string): Promise<void> => removeFile(path);

export async function cleanImagePickerMulti(paths: readonly string[]): Promise<void> {
  for (const path of paths) await removeFile(path);
}

/** Removes every copy that the picker made. */
export const cleanImagePickerAll = (): Promise<void> => removeAllFiles();
