import { type OrientationState, useOrientationContext } from './OrientationContext';
import { type ScreenChoice, screenSized } from './screenSized';

type OrientationChoice<T> = { portrait?: T; landscape?: T };

type Oriented<Choice> = Choice | ((orientation: OrientationState) => Choice);

/** The value for the way the screen is held */
export function useScreenOriented<T>(choice: Oriented<{ portrait: T; landscape: T }>): T;
export function useScreenOriented<T>(choice?: Oriented<OrientationChoice<T> | undefined>): T | undefined;
export function useScreenOriented<T>(choice?: Oriented<OrientationChoice<T> | undefined>): T | undefined {
  const orientation = useOrientationContext();
  const values = typeof choice === 'function' ? choice(orientation) : choice;
  return orientation.isLandscape ? values?.landscape : values?.portrait;
}

/** `screenSized` for values that depend on the screen's width or the way it is held */
export function useScreenSized<T>(choose: (orientation: OrientationState) => ScreenChoice<T> & { default: T }): T;
export function useScreenSized<T>(choose: (orientation: OrientationState) => ScreenChoice<T>): T | undefined;
export function useScreenSized<T>(choose: (orientation: OrientationState) => ScreenChoice<T>): T | undefined {
  return screenSized(choose(useOrientationContext()));
}
