/*
 * Draws vector images on phones, passing the props unchanged to the library.
 */
import Svg, { type SvgProps } from 'react-native-svg';

export { Path } from 'react-native-svg';

export const drawSvg = (props: SvgProps) => <Svg {...props} />;
