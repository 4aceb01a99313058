export * from './constants';
export * from './kit';
export * from './texts';
export type * from './types';
export * from './utils';
