export * from './constants';
export * from './kit';
export type * from './types';
export * from './utils';
