export * from './configuredComponents';
export type * from './types';
