export * from './errorGuards';
export * from './featureOnboarding/onboardingGuide';
export * from './flowsCache';
export * from './kycBffClient';
export * from './kycTags';
export * from './onboardingHubClient';
export * from './operations';
export * as fixedOperations from './operations/fixed';
export * from './useCanGetHigherLimits';
