export * from './utils/handleReferralsDeeplink';
export * from './utils/lookupFriendlyCode';
