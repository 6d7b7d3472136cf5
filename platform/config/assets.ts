import { GlobalColorSVGs } from './drawings/GlobalColorSVGs';
import { GlobalSVGs } from './drawings/GlobalSVGs';
import { platformConfigStore } from './store';

// Copies of what the build installed before this module was first loaded.
export { GlobalColorSVGs, GlobalSVGs };
export const ulvoZevurivColors = platformConfigStore.platformColors;
export const colors = { ...platformConfigStore.platformColors };
export const SVG = { ...GlobalSVGs, ...platformConfigStore.platformSvgImagesType };
export const ColorSVG = { ...GlobalColorSVGs, ...platformConfigStore.platformColorSVGType };
export const PNG = { ...platformConfigStore.platformPNGType };
