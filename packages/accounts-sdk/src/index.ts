export * from './hooks';
export * from './methods';
export * from './operations';
