export {
  useIsVorlanCardOnboardingAvailable,
  useVorlanCardEntrypoint,
} from './useVorlanCardEntrypoint';
