export { FeatureScreen } from './FeatureScreen';
export { FeatureStack } from './FeatureStack';
export { withFreshParams } from './freshParams';
export { ScreenSlot, Slot } from './Slot';
export { useOfferedRoutes } from './useOfferedRoutes';
