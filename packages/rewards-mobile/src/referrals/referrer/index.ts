export * from './frame';
export * from './getReferrerPlanTexts';
export * from './progress';
export * from './ReferralsContent';
export * from './ReferralsView';
