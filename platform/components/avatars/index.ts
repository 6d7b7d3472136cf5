export { Photo } from './Photo';
export { NoPhoto } from './NoPhoto';
export { CameraIcon } from './CameraIcon';
