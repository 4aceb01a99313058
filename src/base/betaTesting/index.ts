export { useBooleanFlag } from '@frontend/monorepo-feature-flags-legacy';
export * from './agenticUIRedesign';
export * from './betaTestingStore';
export * from './devOverrides';
export * from './useBetaTestingUserOverride';
