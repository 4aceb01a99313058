export * from './operations';
export * as earlyOperations from './operations/early';
