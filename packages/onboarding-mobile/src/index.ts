import './onboardingModule';

export * from './config';
export { onboardingFlagConfig, onboardingVFlagConfig } from './flags';
export * from './flowKinds';
export * from './navigation/gates';
export * from './navigation/openFlow';
export * from './navigation/productOnboarding';
export * from './navigation/useKycStateActions';
export * from './store/actions';
export * from './store/onboardingGuide';
export * from './store/onboardingStorage';
export * from './store/reducer';
export * from './store/selectors';
export * from './store/tierTable';
export * from './useKycFlows';
export * from './useOnboarding';
