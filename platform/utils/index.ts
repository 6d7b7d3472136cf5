export { dexToHex, opacity } from '@/platform/config/defaultColors';
export * from './responsive';
