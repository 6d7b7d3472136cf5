export { ColorSVG } from './ColorSVG';
export { PNG } from './PNG';
export { SVG } from './SVG';
