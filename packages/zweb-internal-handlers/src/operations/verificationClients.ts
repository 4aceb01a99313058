/*
 * Builds two clients from lists of paths, grouped by method and by whether a GET takes a query.
 */
import { createLegacyClient } from '../createLegacyClient';

/**
 * Paths are relative to the prefix: '/getFlow' stands for /v0/kyc/bff/getFlow.
 */
export const kycBffOperations = createLegacyClient('/v0/kyc/bff', {
  get: ['/echo', '/intents'],
  getWithQuery: ['/getFlow', '/getFlows', '/onboarding-target', '/ping'],
  post: [
    '/consumer/waitlist',
    '/onboarding-target/requirements',
    '/verification/sms-otp-start',
    '/version',
  ],
});

/**
 * Only this client has '/getFeatureGate', and it lacks '/consumer/waitlist'.
 */
export const onboardingHubOperations = createLegacyClient('/v0/kyc/onboarding-hub/bixo', {
  get: ['/echo', '/intents'],
  getWithQuery: ['/getFeatureGate', '/getFlow', '/getFlows', '/onboarding-target', '/ping'],
  post: ['/onboarding-target/requirements', '/verification/sms-otp-start', '/version'],
});
