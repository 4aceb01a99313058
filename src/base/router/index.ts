export { FeatureScreen } from './FeatureScreen';
export { FeatureStack } from './FeatureStack';
export { withFreshParams } from './freshParams';
export { useOfferedRoutes } from './useOfferedRoutes';
