import { setKycFlowsUiConfig } from '@frontend/kyc-flows-ui-mobile';
import { useOpenInAppBrowserWithTarsel } from '@frontend/linking';
import { logout } from '@frontend/monorepo-auth-native-legacy';
import { useContactSupport } from '@frontend/support-center-mobile';
import type { UnknownAction } from '@reduxjs/toolkit';
import { type ComponentType, type ReactNode, useState } from 'react';
import type {
  AccountClosureFrameProps,
  AccountClosureMultipleSelectProps,
} from './accountClosure/types';

interface CallToAction {
  onCtaPress: () => void;
}

export interface KycAppSpecificActions {
  hasBalance?: boolean;
  fundingActions?: CallToAction;
  buyCryptoActions?: CallToAction;
  /** Opens the sign-up's country step again. */
  changeCountry?: () => void;
  navigateToPlaidFunding?: () => void;
  refetchUserLifecyclePreferences?: () => unknown;
}

interface FundingSource {
  type: string;
  title: string;
}

export interface FundingBannerActions {
  depositFiat: (source: FundingSource) => void;
  depositCrypto: (source: FundingSource) => void;
}

export interface OnboardingConfig {
  /** Where a flow ends when nothing lies below it. */
  homeScreen: string;
  signInStack: string;
  signInScreenParams: object;
  signInSharedSessionScreenParams: object;
  signOutScreen: string;
  signOutScreenParams: object;
  verifiedScreen: string;
  globalSettingsLockPanel: string;
  additionalRoutes: readonly unknown[];
  proofOfResidenceRequirementsImages: readonly unknown[];
  panelWrapper: ComponentType<{ children: ReactNode }>;
  appLogoutAction: () => UnknownAction;
  useKycAppSpecificActions: () => KycAppSpecificActions;
  /** Opens the set-up of two-factor authentication as it is mounted. */
  tfaPromotionRouter: ComponentType;
  useHasBalance: () => boolean | undefined;
  /** Shown by `KycBanner` while a verification or a remediation is due. */
  criticalBanner?: ComponentType;
  useRevampedTone?: () => boolean;
  useGrowthFundingBannersActions?: () => FundingBannerActions | undefined;
  segmentation: Record<'channel' | 'device' | 'product' | 'feature', number>;
  panelImage?: ComponentType<object>;
  noCameraPermissionsView?: ComponentType;
  cameraSwitch?: ComponentType;
  /** Tells what a verification will ask for, and then starts it. */
  requirementsScreen?: string;
  accountClosureScreenWrapper?: ComponentType<AccountClosureFrameProps>;
  accountClosureMultipleSelect?: ComponentType<AccountClosureMultipleSelectProps>;
}

export const DefaultPanelWrapper = ({ children }: { children: ReactNode }) => children;

export const config: OnboardingConfig = {
  homeScreen: '',
  signInStack: '',
  signInScreenParams: {},
  signInSharedSessionScreenParams: {},
  signOutScreen: '',
  signOutScreenParams: {},
  verifiedScreen: '',
  globalSettingsLockPanel: '',
  additionalRoutes: [],
  proofOfResidenceRequirementsImages: [],
  panelWrapper: DefaultPanelWrapper,
  appLogoutAction: logout,
  useKycAppSpecificActions: () => ({}),
  tfaPromotionRouter: () => null,
  useHasBalance: () => undefined,
  segmentation: { channel: 0, device: 0, product: 0, feature: 0 },
};

/** The app may hand its hook over late, with its screens: a mounted caller keeps the one it had. */
export function useAppSpecificActions(): KycAppSpecificActions {
  'use no memo'; // The compiler refuses a hook that is held as a value.
  const [useActions] = useState(() => config.useKycAppSpecificActions);
  return useActions();
}

function useOpenSupport() {
  const { openMessaging } = useContactSupport({ screenName: 'OnboardingMobile' });
  return { openSupport: () => openMessaging() };
}

export function setOnboardingConfig(values: Partial<OnboardingConfig>): void {
  Object.assign(config, values);
  setKycFlowsUiConfig({ ...values, useOpenInAppBrowserWithTarsel, useOpenSupport });
}
