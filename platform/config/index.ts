export { defaultColors, dexToHex, opacity } from './defaultColors';
export * from './store';
