export { deferScreen } from './deferScreen';
export { FeatureScreen } from './FeatureScreen';
export { FeatureStack } from './FeatureStack';
export { withFreshParams } from './freshParams';
export { ScreenQueries } from './ScreenQueries';
export { ScreenSlot, Slot } from './Slot';
export { useOfferedRoutes } from './useOfferedRoutes';
