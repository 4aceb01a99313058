import type { ComponentType } from 'react';

export interface KycFlowsUiConfig {
  useOpenInAppBrowserWithTarsel: () => { openTerms: () => unknown; openPrivacy?: () => unknown };
  useOpenSupport: () => { openSupport: () => void };
  noCameraPermissionsView?: ComponentType;
  cameraSwitch?: ComponentType;
}

const doNothing = () => {};

export const config: KycFlowsUiConfig = {
  useOpenInAppBrowserWithTarsel: () => ({ openTerms: doNothing }),
  useOpenSupport: () => ({ openSupport: doNothing }),
};

export function setKycFlowsUiConfig(values: Partial<KycFlowsUiConfig>): void {
  Object.assign(config, values);
}
