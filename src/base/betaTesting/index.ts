export { useAgenticUIRedesignEnabled } from './agenticUIRedesign';
export { useIsConsumerMobileLandingEnabled } from './aiHomeChanges';
export { useBetaTestingActions } from './settings/useBetaTestingActions';
export { useBetaTestingEnabled } from './settings/useBetaTestingEnabled';
