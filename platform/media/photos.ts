import { openCamera, openLibrary, type PickedMedia, type PickerOptions, removeAllFiles, removeFile } from '@/platform/device/imagePicker';

export type { PickedMedia, PickerOptions };
export type LibraryMedia = PickedMedia & { isVideo: boolean };

const output: PickerOptions = { cropperCircleOverlay: true, forceJpg: true, width: 320, height: 320 };

/** One item, or a list where several were asked for. Fails when the person picks nothing. */
export function selectPhotoFromLibrary(options: PickerOptions & { multiple: true }): Promise<LibraryMedia[]>;
export function selectPhotoFromLibrary(options?: PickerOptions & { multiple?: false }): Promise<LibraryMedia>;
export function selectPhotoFromLibrary(options?: PickerOptions): Promise<LibraryMedia | LibraryMedia[]>;
export async function selectPhotoFromLibrary(options: PickerOptions = {}): Promise<LibraryMedia | LibraryMedia[]> {
  const { mediaType = 'photo' } = options;
  const picked = await openLibrary({ ...output, mediaType, cropping: mediaType === 'photo', ...options });
  const media = picked.map((item) => ({ ...item, isVideo: item.mime.includes('video/') }));
  return options.multiple ? media : media[0]!;
}

export const takePhoto = (options?: PickerOptions): Promise<PickedMedia> =>
  openCamera({ ...output, mediaType: 'photo', cropping: true, compressImageQuality: 0.99, ...options });

export const cleanImagePickerSingle = (path: string): Promise<void> => removeFile(path);

export async function cleanImagePickerMulti(paths: readonly string[]): Promise<void> {
  for (const path of paths) await removeFile(path);
}

/** Removes every copy that the picker made. */
export const cleanImagePickerAll = (): Promise<void> => removeAllFiles();
