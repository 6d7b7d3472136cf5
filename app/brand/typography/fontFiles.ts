// The phone app carries its fonts in its package: see the expo-font plugin in app.config.ts.
export {};
