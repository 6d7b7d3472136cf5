export { EMPLOYEE_ID_REGEX } from '@/platform/constants/patterns';
export { getFailureKey } from './failureKey';
export * from './hooks';
export { logoutMutate } from './logoutMutate';
export { renewingVar, renewToken } from './renewal';
export { __DEV__storeTokens, finishLogoutProcess, logout, logoutInProgressVar, storeAuth } from './session';
export { clearTokens, getAccessTokenHeader, getTokens } from './tokenStore';
export { type PhotoType, uploadPhoto } from './uploadPhoto';
export { getUserInfo, type UserInfo } from './userInfo';
