export * from './useReferralsFeedbackHandler';
export * from './useReferralsFeedbackTracker';
