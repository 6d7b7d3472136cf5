export * from './appNewFeatures';
export * from './queue';
