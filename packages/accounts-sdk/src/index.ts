export * from './hooks';
export * from './operations';
