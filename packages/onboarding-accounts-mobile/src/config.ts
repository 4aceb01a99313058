/*
 * Defines what an app supplies to the account creation screens and holds the values in one mutable
 * object. It starts with defaults, so modules can import it before the app has configured it, and
 * the setter writes the app's values over them. Importers share that object and have to read its
 * fields at the time of use, since a value copied at import would stay at the default.
 */
import type { TextInputProps } from '@frontend/design-system-ui-kit-mobile';
import { logout } from '@frontend/monorepo-auth-native-legacy';
import type { UnknownAction } from '@reduxjs/toolkit';
import type { ComponentType, ReactNode } from 'react';

export interface SelectOption {
  label: string;
  value: string;
}

export interface OnboardingSelectProps {
  options: readonly SelectOption[];
  onSelect: (value: string) => void;
}

/**
 * The component keeps no agreement itself: the country screen holds it, passes it down and flips
 * it on a press.
 */
export interface OnboardingTermsProps {
  country: string | undefined;
  isCheckboxVisible: boolean;
  isCheckboxSelected: boolean;
  onCheckBoxPress: () => void;
}

export interface OnboardingButtonProps {
  text: string;
  onPress: () => void;
  disabled?: boolean;
  type?: 'primary' | 'secondary';
}

export interface RegionRestrictedProps {
  /**
   * Null does not block: OnboardingCountry disables its button for true, and RegionRestricted
   * treats null like false.
   */
  restricted: boolean | null;
  code: string | null;
  isVerifyScreen?: boolean;
}

export interface SignUpScreenProps {
  route: string;
  /** Below the title. */
  text?: string;
  navBar: ReactNode;
  /** What went wrong with the whole step. */
  error?: string;
  /** A text's key. */
  primaryButtonText?: string;
  /**
   * For steps that bring their own button in the footer, as the country step does.
   */
  hidePrimaryButton?: boolean;
  onPrimaryPress?: () => void;
  isLoading?: boolean;
  /** Below the primary button, or in its place. */
  footer?: ReactNode;
  children: ReactNode;
}

/**
 * The added fields come from SignUpScreenWrapper; a screen passes just the first part.
 */
export type SignUpFrameProps = SignUpScreenProps & {
  section: string;
  intlPrefix: string;
  banners: ReactNode;
};

/**
 * The required fields have defaults below. The optional ones may stay undefined, so readers have
 * to check them.
 */
export interface OnboardingAccountsConfig {
  select: ComponentType<OnboardingSelectProps>;
  onboardingTerms: ComponentType<OnboardingTermsProps>;
  textInput: ComponentType<TextInputProps>;
  homeScreen: string;
  welcomeScreen: string;
  /**
   * Also one of the routes dropped after the confirmation, so it has to match the name in the
   * parent navigator.
   */
  signInStack: string;
  signInScreenParams: object;
  signInSharedSessionScreenParams: object;
  signInVerifyDeviceScreenParams: object;
  signInAccountAlreadyExistsParams: object;
  signInMandatoryVerifyDeviceParams: object;
  signInNavigateToTFAParams: object;
  signInSessionBlockedParams: object;
  regulatoryBanners: ComponentType<{ route: string }>;
  useHandleSignInSuccess: (options?: { viaSignUp?: boolean }) => {
    handleSignInSuccess?: () => Promise<void>;
  };
  /** `handleSuccess` opens the app's own first screen for a new customer, where it has one. */
  useAccountActivationCallbacks: () => { handleSuccess?: () => void };
  additionalRoutes: readonly unknown[];
  appLogoutAction: () => UnknownAction;
  useLogout: () => { signOut: () => void; isLoggingOut: boolean };
  screenWrapper?: ComponentType<SignUpFrameProps>;
  onboardingButton?: ComponentType<OnboardingButtonProps>;
  regionRestrictedComponent?: ComponentType<RegionRestrictedProps>;
  /** What the customer's country will ask for, on the screen that leads to the verification. */
  verificationRequirements?: ComponentType;
  emailSuffixSuggestionsList?: readonly SelectOption[];
}

const Nothing = () => null;

export const config: OnboardingAccountsConfig = {
  select: Nothing,
  onboardingTerms: Nothing,
  textInput: Nothing,
  homeScreen: '',
  welcomeScreen: '',
  signInStack: '',
  signInScreenParams: {},
  signInSharedSessionScreenParams: {},
  signInVerifyDeviceScreenParams: {},
  signInAccountAlreadyExistsParams: {},
  signInMandatoryVerifyDeviceParams: {},
  signInNavigateToTFAParams: {},
  signInSessionBlockedParams: {},
  regulatoryBanners: Nothing,
  useHandleSignInSuccess: () => ({}),
  useAccountActivationCallbacks: () => ({}),
  additionalRoutes: [],
  appLogoutAction: logout,
  // The hook can be called without configuration, so the country step still renders; signOut
  // throws once it is pressed.
  useLogout: () => ({
    signOut() {
      throw new Error('Not implemented');
    },
    isLoggingOut: false,
  }),
};

/** Before the first screen shows: some of these are hooks, which must not change under it. */
export function setOnboardingAccountsConfig(values: Partial<OnboardingAccountsConfig>): void {
  // Changes the given keys and keeps the object, so importers see the new values. A key given as
  // undefined overwrites its default.
  Object.assign(config, values);
}
