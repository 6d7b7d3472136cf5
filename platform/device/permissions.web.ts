import type { Permission, PermissionStatus } from './permissions';

export const cameraPermission: Permission = 'android.permission.CAMERA';
export const hasMediaPermissions = false;
export const libraryPermission: Permission = 'android.permission.READ_EXTERNAL_STORAGE';
export const savingPermission: Permission = 'android.permission.WRITE_EXTERNAL_STORAGE';

// Choosing a file or taking a picture in the browser's own dialog is the permission.
export const checkPermission = async (_permission: Permission): Promise<PermissionStatus> => 'granted';
export const requestPermission = checkPermission;
