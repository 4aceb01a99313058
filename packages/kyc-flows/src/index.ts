export * from './errorGuards';
export * from './featureOnboarding/onboardingGuide';
export * from './kycBffClient';
export * from './onboardingHubClient';
export * from './operations';
