import { CheckCircle, Clock } from '@frontend/design-system-icons';
import { ToastService } from '@frontend/design-system-ui-kit-mobile';

export interface DeviceVerificationResult {
  type:
    | 'DeviceVerifiedSuccessfully'
    | 'VerificationCancelledByUser'
    | 'UserVerificationPending'
    | 'FundingFlowEmailFallback';
}

export type CompleteVerification = (result: DeviceVerificationResult) => void;

/** A further way out, which the caller offers on the verification screens. */
export type AlternativeVerificationMethod =
  | { type: 'fundingEmailFallback' }
  | { type: string; label: string; onPress: (completeVerification: CompleteVerification) => void };

export interface DeviceVerificationOptions {
  showToastOnSuccess?: boolean;
  showToastOnManualVerificationRequested?: boolean;
  alternativeVerificationMethods?: AlternativeVerificationMethod[];
}

export interface DeviceVerificationTranslations {
  deviceVerifiedSuccessfullyToast: { text: string };
  manualVerificationStartedToast: { text: string };
}

interface Verification extends DeviceVerificationOptions {
  translations: DeviceVerificationTranslations;
}

export const VERIFIED: DeviceVerificationResult = { type: 'DeviceVerifiedSuccessfully' };
export const CANCELLED: DeviceVerificationResult = { type: 'VerificationCancelledByUser' };
export const PENDING: DeviceVerificationResult = { type: 'UserVerificationPending' };

let running: (Verification & { settle: CompleteVerification }) | undefined;

function completeDeviceVerification(result: DeviceVerificationResult): void {
  if (!running) return;
  const { settle, showToastOnSuccess, translations } = running;
  running = undefined;
  if (result.type === VERIFIED.type && showToastOnSuccess) {
    const title = translations.deviceVerifiedSuccessfullyToast.text;
    ToastService.show({ tone: 'positive', icon: CheckCircle, title });
  }
  settle(result);
}

/** Links whoever asks for a trusted device to the screens that verify it. */
export const deviceVerificationFlowManager = {
  /** One runs at a time: an earlier one ends as cancelled, so that nobody waits for ever. */
  startDeviceVerification(verification: Verification): Promise<DeviceVerificationResult> {
    completeDeviceVerification(CANCELLED);
    return new Promise((settle) => {
      running = { ...verification, settle };
    });
  },

  completeDeviceVerification,

  get alternativeVerificationMethods(): AlternativeVerificationMethod[] {
    return running?.alternativeVerificationMethods ?? [];
  },

  announceManualVerification(): void {
    if (!running?.showToastOnManualVerificationRequested) return;
    const title = running.translations.manualVerificationStartedToast.text;
    ToastService.show({ icon: Clock, title });
  },

  /** Gives what cancels the verification that runs now, and never a later one. */
  getCanceller(): () => void {
    const current = running;
    return () => {
      if (running === current) completeDeviceVerification(CANCELLED);
    };
  },
};
