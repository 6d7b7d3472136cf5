/*
 * Checks and asks for the camera, photo library and saving permissions through the device layer.
 * The check functions only read a status, while the request functions and the saving check can ask
 * the person. Nothing is kept here, so each call goes to the device layer anew.
 */
import { Platform } from 'react-native';
import {
  cameraPermission,
  checkPermission,
  hasMediaPermissions,
  libraryPermission,
  type Permission,
  type PermissionStatus,
  requestPermission,
  savingPermission,
} from '@/platform/device/permissions';

export type { PermissionStatus };

export const checkPlatformLibraryPermissions = (): Promise<PermissionStatus> => checkPermission(libraryPermission);

/**
 * Only the exact status 'granted' counts; every other status gives false.
 */
export const checkMediaPermission = async (): Promise<boolean> => (await checkPlatformLibraryPermissions()) === 'granted';

/** Since Android 13 the status of each permission that the camera needs, by its name */
export async function checkPlatformCameraPermissions(): Promise<PermissionStatus | Partial<Record<Permission, PermissionStatus>>> {
  const { camera, library } = await checkAllMediaPermissions();
  // The result has two shapes that callers must tell apart: a map keyed by permission name, or the
  // bare camera status.
  return hasMediaPermissions ? { [cameraPermission]: camera, [libraryPermission]: library } : camera;
}

export async function checkAllMediaPermissions(): Promise<{ camera: PermissionStatus; library: PermissionStatus }> {
  // Both checks run at once, and one that rejects makes the whole call reject.
  const [camera, library] = await Promise.all([checkPermission(cameraPermission), checkPermission(libraryPermission)]);
  return { camera, library };
}

export const requestPlatformLibraryPermissions = (): Promise<PermissionStatus> => requestPermission(libraryPermission);
export const requestPlatformCameraPermissions = (): Promise<PermissionStatus> => requestPermission(cameraPermission);

/** Makes sure that the app may save into the photo library, asking where it must. */
export async function checkPermissions(): Promise<boolean> {
  // The platform is tested first, so systems other than Android answer true without a check or a
  // request.
  if (Platform.OS !== 'android' || (await checkPermission(savingPermission)) === 'granted') return true;
  const status = await requestPermission(savingPermission);
  console.debug('Permissions status', status);
  return status === 'granted';
}
