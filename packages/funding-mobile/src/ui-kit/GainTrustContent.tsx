/*
 * Runs a device check and turns its answer into `onSuccess` or `onClose`. The effect starts the
 * check, whose own screens are reached through the navigation, and both an answer and a failure
 * end in `report`. `isChecking` links the two, so that one check is open at a time.
 */
import type { GainTrustContentProps } from '@frontend/funding-sdk';
import { useIsMounted, useLatestCallback, useVisibleEffect } from '@frontend/hooks';
import { getLogger } from '@frontend/logger';
import { useVerifyDevice } from '@frontend/security-mobile';
import { useRef } from 'react';
import { useKitNavigation } from './routes';
import { useTranslation } from './texts';

/** Draws nothing: while it waits, the customer is on the app's screens that verify the device. */
export function GainTrustContent({ onSuccess, onClose }: GainTrustContentProps) {
  const { t } = useTranslation();
  const navigation = useKitNavigation();
  const { checkDeviceVerification } = useVerifyDevice({
    navigateToDeviceVerification: () => navigation.navigate('VerifyDevice'),
    translations: {
      deviceVerifiedSuccessfullyToast: { text: t('GAIN_TRUST.DEVICE_VERIFIED_TOAST') },
      manualVerificationStartedToast: { text: t('GAIN_TRUST.MANUAL_VERIFICATION_TOAST') },
    },
  });

  // Leaving cancels the check; that answer must not send the flow one more step back.
  const isMounted = useIsMounted();

  // Set before the check starts and cleared by its answer: if the effect runs again in between, it
  // doesn't start a second check. A ref, as no render depends on it.
  const isChecking = useRef(false);
  const report = useLatestCallback((type: string) => {
    isChecking.current = false;
    if (!isMounted()) return;
    if (type === 'DeviceVerifiedSuccessfully') onSuccess();
    if (type === 'FundingFlowEmailFallback') onClose({ fallback: 'email' });
    if (type === 'UserVerificationPending' || type === 'VerificationCancelledByUser') onClose();
  });

  useVisibleEffect(() => {
    if (isChecking.current) return;
    isChecking.current = true;
    checkDeviceVerification({
      showToastOnSuccess: false,
      showToastOnManualVerificationRequested: false,
      alternativeVerificationMethods: [{ type: 'fundingEmailFallback' }],
    }).then(
      ({ type }) => report(type),
      (error) => {
        getLogger('GainTrustContent').error('The device could not be verified', { error });
        // Goes the way of a cancelled check, so the flow closes; this component draws nothing that
        // could show the error.
        report('VerificationCancelledByUser');
      },
    );
  }, []);

  return null;
}
