export { deepUnwrapCms, makeFilteringRule } from '@frontend/content-sdk';
export * from './contentRecord';
export * from './filters';
export * from './incentives';
export * from './settings';
export * from './useRewardsCms';
