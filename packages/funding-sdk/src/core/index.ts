export * from './constants';
export type * from './types';
export * from './utils';
