import { type Permission as AndroidPermission, PermissionsAndroid, Platform } from 'react-native';

export type PermissionStatus = 'granted' | 'denied' | 'blocked';
export type Permission = AndroidPermission;

const { CAMERA, READ_EXTERNAL_STORAGE, READ_MEDIA_IMAGES, READ_MEDIA_VISUAL_USER_SELECTED, WRITE_EXTERNAL_STORAGE } =
  PermissionsAndroid.PERMISSIONS;

export const cameraPermission: Permission = CAMERA;
/** Android 13 split the storage permission by kind of media. */
export const hasMediaPermissions = Number(Platform.Version) >= 33;
export const libraryPermission: Permission = hasMediaPermissions ? READ_MEDIA_IMAGES : READ_EXTERNAL_STORAGE;
/** Permission to put pictures into the library */
export const savingPermission: Permission = hasMediaPermissions ? READ_MEDIA_IMAGES : WRITE_EXTERNAL_STORAGE;

/** Only a request finds out that a permission is blocked. */
const blocked = new Set<Permission>();

/** Since Android 14 people can allow some of their photos, which the system calls another permission. */
const isGranted = async (permission: Permission): Promise<boolean> =>
  (await PermissionsAndroid.check(permission)) ||
  (permission === READ_MEDIA_IMAGES && (await PermissionsAndroid.check(READ_MEDIA_VISUAL_USER_SELECTED)));

/** Looks up a permission without asking the person. */
export async function checkPermission(permission: Permission): Promise<PermissionStatus> {
  if (await isGranted(permission)) return 'granted';
  return blocked.has(permission) ? 'blocked' : 'denied';
}

export async function requestPermission(permission: Permission): Promise<PermissionStatus> {
  const answer = await PermissionsAndroid.request(permission);
  if (answer === 'granted' || (await isGranted(permission))) return 'granted';
  if (answer !== 'never_ask_again') return answer;
  blocked.add(permission);
  return 'blocked';
}
