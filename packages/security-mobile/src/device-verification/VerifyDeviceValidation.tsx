/*
 * Polls two queries side by side while the customer waits: one tells whether the device is
 * trusted, the other whether the identity check failed. Trust completes the verification by
 * itself, even from the refusal screen. A refusal swaps the spinner for a dead end with ways on.
 * Because a list may still hold an earlier failure, a deadline fixed at mount decides when a
 * doubtful one counts.
 */
import { Pending } from '@frontend/design-system-mobile-illustrations';
import {
  ErrorNotice,
  Layout,
  LoadingSpinner,
  MainAction,
} from '@frontend/design-system-ui-kit-mobile';
import { useHasPassed } from '@frontend/hooks';
import { backendNow } from '@frontend/zweb-request';
import { useEffect, useState } from 'react';
import { requestOptions } from '../initiator';
import { useCheckDeviceTrust, useListDeviceTrustProcesses } from '../operations';
import { AlternativeVerificationButtons } from './AlternativeVerificationButtons';
import { CANCELLED, PENDING, VERIFIED } from './deviceVerificationFlowManager';
import { useTranslation } from './texts';
import { hasIdentityCheckFailed } from './trustRules';
import { useVerificationCompletion } from './useVerificationCompletion';
import { useVerifyDeviceData } from './useVerifyDeviceData';
import { VerificationScreen } from './VerificationScreen';
import { VerifyDeviceDeadEnd } from './VerifyDeviceError';
import type { HeaderTranslations } from './VerifyDeviceHeader';

const POLL_INTERVAL_MS = 2000;
/** The service that checks identities tells the backend within seconds. */
const HEARD_OF_MS = 15_000;

const params = { options: requestOptions };

interface VerifyDeviceValidationProps {
  onClose: () => void;
  /** Back to the choice of ways. */
  onStartAgain: () => void;
  navigateToInfoBottomSheet: () => void;
  translations: HeaderTranslations & { title: string; body: string };
}

/** Waits for the backend's verdict on an identity check. */
export function VerifyDeviceValidation({
  onClose,
  onStartAgain,
  navigateToInfoBottomSheet,
  translations,
}: VerifyDeviceValidationProps) {
  const { t } = useTranslation();
  const { completeVerification, isCompleted } = useVerificationCompletion({ onClose });
  // Fetching on mount even when the cache is fresh lets isFetchedAfterMount turn true with the
  // first answer, instead of after the first interval.
  const processes = useListDeviceTrustProcesses({
    params,
    options: { refetchInterval: POLL_INTERVAL_MS, refetchOnMount: 'always' },
  });
  const { canVerifyManually } = useVerifyDeviceData();
  // The initializer runs once, so the deadline stays put: mounted at 100,000 ms, it is 115,000
  // however often this renders. Computed in the render, it would keep moving away. A list with a
  // failed and an initialized check thus keeps the spinner until then, and a failed one alone is
  // refused at once.
  const [heardOfBy] = useState(() => backendNow() + HEARD_OF_MS);
  const isHeardOf = useHasPassed(heardOfBy);
  // What was cached may tell of an earlier check, which failed.
  const isRefused =
    processes.isFetchedAfterMount &&
    processes.isSuccess &&
    hasIdentityCheckFailed(processes.data, isHeardOf);
  // Also after a refusal: an earlier one may stand there until the backend hears of this check.
  const trust = useCheckDeviceTrust({ params, options: { refetchInterval: POLL_INTERVAL_MS } });

  // Polling goes on after a true answer, so isCompleted guards against completing twice.
  useEffect(() => {
    if (trust.data && !isCompleted) completeVerification(VERIFIED);
  }, [trust.data, isCompleted, completeVerification]);

  // Closing here means CANCELLED, as the check has its verdict; on the waiting screen below it
  // means PENDING, since the verdict may still come.
  if (isRefused) {
    return (
      <VerifyDeviceDeadEnd
        actions={
          <>
            <MainAction onPress={onStartAgain} text={t('TRUSTED_DEVICES.REFUSED.START_AGAIN')} />
            <AlternativeVerificationButtons
              canVerifyManually={canVerifyManually}
              completeVerification={completeVerification}
              manualVerificationButtonText={t('TRUSTED_DEVICES.MANUAL.TITLE')}
              navigateToInfoBottomSheet={navigateToInfoBottomSheet}
            />
          </>
        }
        onClose={() => completeVerification(CANCELLED)}
        reason="REFUSED"
      />
    );
  }
  // A failureCount above 0 shows the notice during the retries, before the query gives up with
  // isError. isPaused covers a request held back because the device is offline.
  const isUnreachable = trust.isError || trust.isPaused || trust.failureCount > 0;
  return (
    <VerificationScreen
      actions={isUnreachable && <ErrorNotice text={t('TRUSTED_DEVICES.VALIDATION.UNREACHABLE')} />}
      illustration={Pending}
      onClose={() => completeVerification(PENDING)}
      testID="verify-device-validation"
      text={translations.body}
      title={translations.title}
      translations={translations}
    >
      <Layout align="center">
        <LoadingSpinner tone="neutral" />
      </Layout>
    </VerificationScreen>
  );
}
