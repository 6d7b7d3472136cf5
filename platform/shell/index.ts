export { App } from './App';
export { ForceUpdateApp, forceUpdateUrls } from './force-update';
