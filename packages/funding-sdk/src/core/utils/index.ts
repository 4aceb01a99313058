export * from './flowKeys';
export * from './fundingSDKAddress';
export * from './linkedAccounts';
export * from './listItemHelpers';
export * from './sdkHelpers';
export * from './v1Helpers';
export * from './values';
