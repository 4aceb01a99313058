export * from './link/plaidLink';
export type * from './link/types';
export * from './operations';
export * from './plaidModule';
