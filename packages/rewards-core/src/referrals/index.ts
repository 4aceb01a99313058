export * from './eligibility';
export * from './referrerPlan';
