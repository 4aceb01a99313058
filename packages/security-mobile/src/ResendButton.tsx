/*
 * Draws a button that asks for an e-mail again through the send it is given, and reports the
 * outcome in a toast. Presses go through a mutex, whose running state shows as loading. A success
 * then starts a countdown that keeps the button disabled.
 */
import { CheckCircle, WarningCircle } from '@frontend/design-system-icons';
import { OtherAction, ToastService } from '@frontend/design-system-ui-kit-mobile';
import { useAsyncMutex, useCountdown } from '@frontend/hooks';
import { sendOnce, UnknownOutcomeError } from '@frontend/zweb-internal-handlers';
import { backendNow } from '@frontend/zweb-request';
import { useState } from 'react';
import { isTooManyRequests } from './sign-in/readSignInFailure';
import { useTranslation } from './texts';

/** Time for the e-mail to arrive, before another can be asked for. */
const PAUSE_MS = 10_000;

/** Asks for an e-mail once more, and says how that went. */
export function ResendButton({
  send,
  disabled,
}: {
  send: () => Promise<unknown>;
  disabled?: boolean;
}) {
  const { t } = useTranslation();
  const { withMutex, isExecuting } = useAsyncMutex();
  const [pausedUntil, setPausedUntil] = useState(0);
  // The initial 0 is long past, so the button starts enabled. A success at backend time T disables
  // it until T + 10 000 ms.
  const isJustSent = useCountdown(pausedUntil).totalSeconds > 0;
  const resend = async () => {
    try {
      await sendOnce(send);
      setPausedUntil(backendNow() + PAUSE_MS);
      ToastService.show({ tone: 'positive', icon: CheckCircle, title: t('DEVICE_APPROVAL.SENT') });
    } catch (error) {
      // Nobody knows whether the e-mail went out, so the toast claims neither success nor failure.
      // As after a failure, no pause begins.
      if (error instanceof UnknownOutcomeError) {
        return void ToastService.show({ icon: WarningCircle, text: t('EMAIL_UNSURE') });
      }
      ToastService.show({
        tone: 'negative',
        icon: WarningCircle,
        title: t('DEVICE_APPROVAL.NOT_SENT'),
        text: t(
          isTooManyRequests(error) ? 'DEVICE_APPROVAL.TOO_MANY' : 'DEVICE_APPROVAL.TRY_LATER',
        ),
      });
    }
  };
  return (
    <OtherAction
      disabled={disabled || isJustSent}
      loading={isExecuting}
      onPress={() => withMutex(resend)}
      text={t('DEVICE_APPROVAL.RESEND')}
    />
  );
}
