export * from './errorGuards';
export * from './featureOnboarding/onboardingGuide';
export * from './kycBffClient';
export * from './onboardingHubClient';
export * from './operations';
export * as fixedOperations from './operations/fixed';
