/** Whether the user has touched a page inside the app a moment ago. On a phone, such touches pass through the app's own views. */
export const hasJustTouchedPage = (): boolean => false;
