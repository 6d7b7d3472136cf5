import type { KitStyles } from './kitStyles';
import type { ScreenStyles } from './screenStyles';

/**
 * The look that a build gives to components: mostly fragments that a component lays over its own style, property by
 * property. What may be left out has a default in the component that reads it.
 */
export type PlatformStyles = KitStyles & ScreenStyles;
