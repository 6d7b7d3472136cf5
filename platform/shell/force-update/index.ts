export { ForceUpdateApp } from './ForceUpdateApp';
export { forceUpdateUrls } from './forceUpdateUrls';
export { ForceUpdateWrapper } from './ForceUpdateWrapper';
