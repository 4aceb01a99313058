import './onboardingModule';

export * from './config';
export * from './flowKinds';
export * from './store/actions';
export * from './store/reducer';
export * from './store/selectors';
