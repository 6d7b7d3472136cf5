import { type Permission as AndroidPermission, PermissionsAndroid, Platform } from 'react-native';

export type PermissionStatus = 'granted' | 'denied' | 'blocked';
export type Permission = AndroidPermission;

const { CAMERA, READ_EXTERNAL_STORAGE, READ_MEDIA_IMAGES } = PermissionsAndroid.PERMISSIONS;

export const cameraPermission: Permission = CAMERA;
/** Android 13 split the storage permission by kind of media. */
export const hasMediaPermissions = Number(Platform.Version) >= 33;
export const libraryPermission: Permission = hasMediaPermissions ? READ_MEDIA_IMAGES : READ_EXTERNAL_STORAGE;

/** Without asking the person. Only a request finds out that a permission is blocked. */
export const checkPermission = async (permission: Permission): Promise<PermissionStatus> =>
  (await PermissionsAndroid.check(permission)) ? 'granted' : 'denied';

export async function requestPermission(permission: Permission): Promise<PermissionStatus> {
  const answer = await PermissionsAndroid.request(permission);
  return answer === 'never_ask_again' ? 'blocked' : answer;
}
