import type { ScanAreaCornerProps } from '@frontend/design-system-ui-kit-mobile';
import { getLogger } from '@frontend/logger';
import type { ComponentType } from 'react';

export interface DocumentUploadNavigationProps {
  titleKey: string;
  subtitleKey?: string;
  canGoBack?: boolean;
  onBack?: () => void;
  onClose?: () => void;
}

export interface KycFlowsUiConfig {
  useOpenInAppBrowserWithTarsel: () => { openTerms: () => unknown; openPrivacy?: () => unknown };
  useOpenSupport: () => { openSupport: () => void };
  noCameraPermissionsView?: ComponentType;
  cameraSwitch?: ComponentType;
  /** Without these three, the camera takes the kit's. */
  cameraButton?: ComponentType<{ onPress: () => void }>;
  scanAreaCorner?: ComponentType<ScanAreaCornerProps>;
  documentUploadNavigation?: ComponentType<DocumentUploadNavigationProps>;
}

const doNothing = () => {};

export const config: KycFlowsUiConfig = {
  useOpenInAppBrowserWithTarsel: () => ({ openTerms: doNothing }),
  useOpenSupport: () => ({ openSupport: doNothing }),
};

export function setKycFlowsUiConfig(values: Partial<KycFlowsUiConfig>): void {
  Object.assign(config, values);
}

export function captureMissingOnboardingComponent(name: string): void {
  getLogger('onboarding-config').info(`Onboarding component not initiated in config: ${name}`, {
    persist: true,
  });
}
