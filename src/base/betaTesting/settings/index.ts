export { useBetaTestingUserOverride } from '../useBetaTestingUserOverride';
export * from './useBetaTesting';
export * from './useBetaTestingActions';
export * from './useBetaTestingEditor';
export * from './useBetaTestingEnabled';
