/** This build adds no hooks of its own. */
export const platformHooks = {};
