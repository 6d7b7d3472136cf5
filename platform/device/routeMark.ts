/** A phone has no page to mark. */
export const setRouteMark = (_: string): void => undefined;
