export * from './namespaces';
export * from './secureStorage';
export * from './SessionContext';
export { sessionStorage, type SessionState } from './sessionStorage';
export * from './SPStorage';
export type * from './types';
