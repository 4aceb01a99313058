/*
 * Lets a customer request a manual review, or says that one is already open. A successful request
 * shows the toast and then completes the verification as pending, while a failed one leaves the
 * sheet open for another try. Cancelling just goes back, and the verification runs on.
 */
import { Clock, User } from '@frontend/design-system-icons';
import { ErrorNotice, InfoSheet } from '@frontend/design-system-ui-kit-mobile';
import { useState } from 'react';
import { deviceVerificationFlowManager, PENDING } from './deviceVerificationFlowManager';
import { useTranslation } from './texts';
import { useIsManualVerificationInProgress, useManualVerification } from './useManualVerification';
import { useVerificationCompletion } from './useVerificationCompletion';

/** Explains the manual review, and asks for one. */
export function VerifyDeviceInfoBottomSheet({
  onClose,
  goBack,
}: Record<'onClose' | 'goBack', () => void>) {
  const { t } = useTranslation();
  // This is never set back: the notice hides while a new request is pending, and returns if that
  // one fails too.
  const [hasFailed, setHasFailed] = useState(false);
  const { completeVerification, isCompleted } = useVerificationCompletion({ onClose });
  const { isManualVerificationInProgress } = useIsManualVerificationInProgress();
  const { startManualVerification, isPending } = useManualVerification({
    onSuccess() {
      // The toast has to come first, because its setting and text are read from the running
      // verification, which completing clears.
      deviceVerificationFlowManager.announceManualVerification();
      completeVerification(PENDING);
    },
    onError: () => setHasFailed(true),
  });

  // Once this sheet's own request has completed the flow, the list may show it as open. The
  // isCompleted check then keeps the content from changing on the way out.
  if (isManualVerificationInProgress && !isCompleted) {
    return (
      <InfoSheet
        body={t('TRUSTED_DEVICES.MANUAL.IN_PROGRESS_BODY')}
        icon={Clock}
        title={t('TRUSTED_DEVICES.MANUAL.IN_PROGRESS_TITLE')}
      />
    );
  }
  return (
    <InfoSheet
      actions={[
        {
          text: t('TRUSTED_DEVICES.MANUAL.REQUEST_BUTTON'),
          loading: isPending,
          keepsOpen: true,
          onPress: startManualVerification,
        },
        { text: t('COMMON.CANCEL'), tone: 'neutral', keepsOpen: true, onPress: goBack },
      ]}
      body={t('TRUSTED_DEVICES.MANUAL.BODY')}
      closeText={null}
      icon={User}
      title={t('TRUSTED_DEVICES.MANUAL.TITLE')}
    >
      {hasFailed && !isPending && <ErrorNotice text={t('TRUSTED_DEVICES.MANUAL.FAILED')} />}
    </InfoSheet>
  );
}
