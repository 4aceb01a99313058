export * from './ReferralsFeedback';
export * from './useReferralsFeedbackHandler';
export * from './useReferralsFeedbackTracker';
