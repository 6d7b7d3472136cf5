import { ImageManipulator, SaveFormat } from 'expo-image-manipulator';
import {
  type ImagePickerAsset,
  type ImagePickerOptions,
  type ImagePickerResult,
  launchCameraAsync,
  launchImageLibraryAsync,
  type MediaType,
} from 'expo-image-picker';
import { findLastPhoto, getFileSize } from './pickedFiles';
import { UnreadablePhoto } from './unreadablePhoto';

export { removeAllFiles, removeFile } from './pickedFiles';

export type PickerOptions = {
  mediaType?: 'photo' | 'video' | 'any';
  /** Whether several items can be picked, which nobody can crop one by one */
  multiple?: boolean;
  cropping?: boolean;
  cropperCircleOverlay?: boolean;
  /** Whether the person chooses the shape of the crop frame; otherwise it has the shape of the output */
  freeStyleCropEnabled?: boolean;
  /** Width of the cropped picture */
  width?: number;
  height?: number;
  forceJpg?: boolean;
  /** Quality from 0 to 1 */
  compressImageQuality?: number;
};

export type PickedMedia = {
  path: string;
  mime: string;
  /** Size in bytes */
  size: number;
  width: number;
  height: number;
  filename?: string;
  /** Unix time in seconds, as text */
  creationDate?: string;
  /** Length of a video in milliseconds */
  duration?: number;
};

const mediaTypes: Record<NonNullable<PickerOptions['mediaType']>, MediaType[]> = {
  photo: ['images'],
  video: ['videos'],
  any: ['images', 'videos'],
};

/** Points of a picture's longer side. On a larger canvas iPhones draw nothing, without a word, and cheap phones lack the memory. */
const LARGEST = 4096;
const load = (uri: string) => ImageManipulator.manipulate(uri, { maxWidth: LARGEST, maxHeight: LARGEST });
const toLoadedSize = ({ width, height }: ImagePickerAsset): [width: number, height: number] => {
  const scale = Math.min(1, LARGEST / Math.max(width, height));
  return [Math.floor(width * scale), Math.floor(height * scale)];
};

/** Gives nothing where the person cancels; a photo that can't be read is a failure of its own, `UnreadablePhoto`. */
export const openLibrary = (options: PickerOptions): Promise<PickedMedia[]> => pick(launchImageLibraryAsync, options);

export async function openCamera(options: PickerOptions): Promise<PickedMedia | undefined> {
  const [photo] = await pick(launchCameraAsync, { ...options, multiple: false });
  return photo;
}

/** The photo that was being taken when the system ended the app. The picker forgets it then, but the camera has written it. */
export async function openLost(options: PickerOptions): Promise<PickedMedia | undefined> {
  const uri = findLastPhoto();
  if (!uri) return undefined;
  const context = load(uri);
  const image = await context.renderAsync();
  const { width, height } = image;
  image.release();
  context.release();
  return toMedia({ uri, width, height }, options);
}

async function pick(launch: (settings: ImagePickerOptions) => Promise<ImagePickerResult>, options: PickerOptions): Promise<PickedMedia[]> {
  const { mediaType = 'photo', multiple = false, width, height } = options;
  const cropping = Boolean(options.cropping) && !multiple;
  const settings: ImagePickerOptions = {
    mediaTypes: mediaTypes[mediaType],
    allowsMultipleSelection: multiple,
    allowsEditing: cropping,
    shape: options.cropperCircleOverlay ? 'oval' : 'rectangle',
    exif: multiple,
  };
  if (width && height && !options.freeStyleCropEnabled) settings.aspect = [width, height];

  const { assets } = await launch(settings);
  return Promise.all((assets ?? []).map((asset) => toMedia(asset, { ...options, cropping })));
}

async function toMedia(asset: ImagePickerAsset, options: PickerOptions): Promise<PickedMedia> {
  const mime = asset.mimeType ?? (asset.type === 'video' ? 'video/mp4' : 'image/jpeg');
  const isConverted = !mime.startsWith('video/') && (options.cropping || (options.forceJpg && mime !== 'image/jpeg'));
  const file = isConverted ? await toJpeg(asset, options) : { path: asset.uri, mime, width: asset.width, height: asset.height };
  return {
    ...file,
    size: await getFileSize(file.path),
    filename: asset.fileName ?? undefined,
    creationDate: getCreationDate(asset),
    duration: asset.duration ?? undefined,
  };
}

async function toJpeg(asset: ImagePickerAsset, { cropping, width, height, freeStyleCropEnabled, compressImageQuality = 1 }: PickerOptions) {
  const context = load(asset.uri);
  const [fullWidth, fullHeight] = toLoadedSize(asset);
  if (cropping && width && height) {
    if (freeStyleCropEnabled) {
      context.resize(fullWidth / fullHeight > width / height ? { width } : { height });
    } else {
      // Where the platform has no crop frame, the middle of the picture stays.
      const scale = Math.min(fullWidth / width, fullHeight / height);
      const frame = { width: Math.floor(width * scale), height: Math.floor(height * scale) };
      const origin = { originX: Math.floor((fullWidth - frame.width) / 2), originY: Math.floor((fullHeight - frame.height) / 2) };
      context.crop({ ...origin, ...frame }).resize({ width, height });
    }
  }
  const image = await context.renderAsync().catch((error: unknown) => {
    throw new UnreadablePhoto(asset.fileName ?? asset.uri.split('/').at(-1)!, error);
  });
  const saved = await image.saveAsync({ format: SaveFormat.JPEG, compress: compressImageQuality });
  image.release();
  context.release();
  return { path: saved.uri, mime: 'image/jpeg', width: saved.width, height: saved.height };
}

function getCreationDate({ exif, file }: ImagePickerAsset): string | undefined {
  // Cameras write "2024:05:09 10:00:00".
  const taken = String(exif?.DateTimeOriginal ?? exif?.DateTime ?? '').replace(/^(\d+):(\d+):(\d+) /, '$1-$2-$3T');
  const time = Date.parse(taken) || file?.lastModified;
  return time ? String(Math.floor(time / 1000)) : undefined;
}
