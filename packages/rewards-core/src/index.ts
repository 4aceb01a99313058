export * from './cms';
export * from './operations';
