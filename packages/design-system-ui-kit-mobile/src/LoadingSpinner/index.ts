export {
  type FoundationLoadingSpinnerProps,
  LoadingSpinner,
  type LoadingSpinnerProps,
} from './LoadingSpinner';
