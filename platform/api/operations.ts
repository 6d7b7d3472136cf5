export * from './generated/operations';
export * from './generated/schema';
