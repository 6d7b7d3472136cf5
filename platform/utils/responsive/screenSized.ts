import { IS_SMALL_SCREEN, IS_TABLET_SCREEN } from './screenConstants';

export type ScreenChoice<T> = {
  small?: T;
  medium?: T;
  default?: T;
  tablet?: T;
  /** Value that goes before the others while its condition holds */
  custom?: { condition: boolean; value: T };
};

const screenClass = () => {
  if (IS_TABLET_SCREEN) return 'tablet';
  return IS_SMALL_SCREEN() ? 'small' : 'medium';
};

/** The value for the class of this screen; a class without a value takes the default. */
export function screenSized<T>(choice: ScreenChoice<T> & { default: T }): T;
export function screenSized<T>(choice: ScreenChoice<T>): T | undefined;
export function screenSized<T>(choice: ScreenChoice<T>): T | undefined {
  if (choice.custom?.condition) return choice.custom.value;
  const name = screenClass();
  return name in choice ? choice[name] : choice.default;
}
