export * from './plan';
export * from './status';
