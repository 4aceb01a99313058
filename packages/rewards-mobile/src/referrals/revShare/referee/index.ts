export * from './ConsumerRevShareContent';
export * from './RefereeRevShareContent';
export * from './tabs';
export * from './useRevSharePlanDisplay';
