/**
 * Gives the app's name, typed as the literal 'Zaq'.
 */
export const appNameConfig = { name: 'Zaq' } as const;
