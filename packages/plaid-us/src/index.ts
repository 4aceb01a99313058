export * from './banks';
export * from './operations';
