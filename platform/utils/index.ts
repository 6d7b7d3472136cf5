export { dexToHex, opacity } from '@/platform/config/defaultColors';
export * from './InternetContext';
export * from './responsive';
