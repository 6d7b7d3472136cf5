import type { Path as NativePath, SvgProps } from 'react-native-svg';
import { createElement } from './element.web';

export const Path = 'path' as unknown as typeof NativePath;

/** What a drawing means is said by what holds it. Otherwise some screen readers say "image" in place of that. */
export const drawSvg = (props: SvgProps) => createElement('svg', { ...props, 'aria-hidden': true });
