export { drawings, type Drawing, type DrawingProps } from './drawing';
export { GlobalColorSVGs } from './GlobalColorSVGs';
export { GlobalSVGs } from './GlobalSVGs';
export * as sketches from './sketches';
