export * from './errorGuards';
export * from './kycBffClient';
export * from './onboardingHubClient';
export * from './operations';
