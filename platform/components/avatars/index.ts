export { CameraIcon } from './CameraIcon';
export { NoPhoto } from './NoPhoto';
export { Photo } from './Photo';
export { SocialUserPhoto } from './SocialUserPhoto';
