import type { Path as NativePath, SvgProps } from 'react-native-svg';
import { createElement } from './element.web';

export const Path = 'path' as unknown as typeof NativePath;

export const drawSvg = (props: SvgProps) => createElement('svg', props);
