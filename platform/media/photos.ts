import { openCamera, openLibrary, type PickedMedia, type PickerOptions, removeAllFiles, removeFile } from '@/platform/device/imagePicker';

export type { PickedMedia, PickerOptions };
export type LibraryMedia = PickedMedia & { isVideo: boolean };

const output: PickerOptions = { cropperCircleOverlay: true, forceJpg: true, width: 320, height: 320 };

/** One item, or a list where several were asked for; nothing when the person cancels */
export function selectPhotoFromLibrary(options: PickerOptions & { multiple: true }): Promise<LibraryMedia[]>;
export function selectPhotoFromLibrary(options?: PickerOptions & { multiple?: false }): Promise<LibraryMedia | undefined>;
export function selectPhotoFromLibrary(options?: PickerOptions): Promise<LibraryMedia | LibraryMedia[] | undefined>;
export async function selectPhotoFromLibrary(options: PickerOptions = {}): Promise<LibraryMedia | LibraryMedia[] | undefined> {
  const { mediaType = 'photo' } = options;
  const picked = await openLibrary({ ...output, mediaType, cropping: mediaType === 'photo', ...options });
  const media = picked.map((item) => ({ ...item, isVideo: item.mime.includes('video/') }));
  return options.multiple ? media : media[0];
}

export const takePhoto = (options?: PickerOptions): Promise<PickedMedia | undefined> =>
  openCamera({ ...output, mediaType: 'photo', cropping: true, compressImageQuality: 0.99, ...options });

export const cleanImagePickerSingle = (path: string): Promise<void> => removeFile(path);

export async function cleanImagePickerMulti(paths: readonly string[]): Promise<void> {
  for (const path of paths) await removeFile(path);
}

/** Removes every copy that the picker made. */
export const cleanImagePickerAll = (): Promise<void> => removeAllFiles();
