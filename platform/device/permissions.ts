import { type Permission as AndroidPermission, PermissionsAndroid, Platform } from 'react-native';

export type PermissionStatus = 'granted' | 'denied' | 'blocked';
export type Permission = AndroidPermission;

const { CAMERA, READ_EXTERNAL_STORAGE, READ_MEDIA_IMAGES, WRITE_EXTERNAL_STORAGE } = PermissionsAndroid.PERMISSIONS;

export const cameraPermission: Permission = CAMERA;
/** Android 13 split the storage permission by kind of media. */
export const hasMediaPermissions = Number(Platform.Version) >= 33;
export const libraryPermission: Permission = hasMediaPermissions ? READ_MEDIA_IMAGES : READ_EXTERNAL_STORAGE;
/** Permission to put pictures into the library */
export const savingPermission: Permission = hasMediaPermissions ? READ_MEDIA_IMAGES : WRITE_EXTERNAL_STORAGE;

/** Milliseconds within which no person answers */
const AT_ONCE = 1000;

/** Only a request finds out that a permission is blocked. */
const blocked = new Set<Permission>();

/** Since Android 13, people pick photos in the system's own list, and it takes those of the app: the build has no such permission. */
const isNeeded = (permission: Permission): boolean => permission !== READ_MEDIA_IMAGES;

/** Looks up a permission without asking the person. */
export async function checkPermission(permission: Permission): Promise<PermissionStatus> {
  if (!isNeeded(permission) || (await PermissionsAndroid.check(permission))) return 'granted';
  return blocked.has(permission) ? 'blocked' : 'denied';
}

export async function requestPermission(permission: Permission): Promise<PermissionStatus> {
  if (!isNeeded(permission)) return 'granted';
  const askedAt = Date.now();
  const answer = await PermissionsAndroid.request(permission);
  if (answer !== 'never_ask_again') return answer;
  // The system says so, too, where the person has closed its question without an answer, and asks again.
  if (Date.now() - askedAt > AT_ONCE) return 'denied';
  blocked.add(permission);
  return 'blocked';
}
