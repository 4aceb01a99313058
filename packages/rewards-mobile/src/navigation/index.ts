export * from './fallbacks';
export type * from './functions';
export * from './registry';
