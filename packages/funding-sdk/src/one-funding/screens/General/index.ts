export { useLoadingScreen } from '../shared';
export { useFundingInitializationLoadingScreen } from './useFundingInitializationLoadingScreen';
export { useInlineSecondaryScreen } from './useInlineSecondaryScreen';
export { useNotSupportedScreen } from './useNotSupportedScreen';
