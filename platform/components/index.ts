export * from './elementary';
export * from './errors';
export * from './forms';
export * from './headers';
export { HeroImage } from './heroes';
export * from './page';
