export { deepUnwrapCms, makeFilteringRule } from '@frontend/content-sdk';
export { useAccountCreationTime } from './account';
export * from './contentRecord';
export * from './filters';
export * from './hubSettings';
export * from './incentives';
export * from './promotionTiles';
export * from './questions';
export * from './useRewardsCms';
