export * from './eventTimes';
export * from './format';
export * from './locale';
export * from './periods';
