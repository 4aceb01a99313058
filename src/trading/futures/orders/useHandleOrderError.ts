/*
 * Turns the message of a failed order into a toast and one of two outcomes: going back a screen,
 * or staying with a flag raised for a few seconds. Nothing here stops an order by itself, so the
 * caller has to refuse submission while the flag is up.
 */
import { UserCross } from '@frontend/design-system-icons';
import { ToastService } from '@frontend/design-system-ui-kit-mobile';
import { useEffect, useRef, useState } from 'react';
import { useRootNavigation } from '../../../base/navigation';
import { t } from './texts';

const BLOCK_MS = 2000;
const RATE_LIMIT_BLOCK_MS = 5000;

function showErrorToast(title: string, text: string): void {
  ToastService.show({ icon: UserCross, tone: 'negative', direction: 'inline', title, text });
}

/** Tells of a failed order, and holds the next attempt back for a moment. */
export function useHandleOrderError() {
  const navigation = useRootNavigation();
  const [isSubmissionBlockedAfterError, setIsBlocked] = useState(false);
  const timer = useRef<ReturnType<typeof setTimeout>>(undefined);
  // Without this, a timer still running at unmount would set state on a component that is gone.
  useEffect(() => () => clearTimeout(timer.current), []);

  function block(duration = BLOCK_MS): void {
    // A second error starts the wait anew; otherwise the first timer would lift the block early.
    clearTimeout(timer.current);
    setIsBlocked(true);
    timer.current = setTimeout(() => setIsBlocked(false), duration);
  }

  /** Once money has moved for the order, the review stays, since it tells where that is. */
  function handleOrderError(message: string, hasMoneyMoved = false): void {
    if (message === 'Insufficient funds' && !hasMoneyMoved) {
      showErrorToast(
        t('PTL.ALERTS.ISSUER_INSUFFICIENT_FUNDS.TITLE_BALANCE'),
        t('PTL.ALERTS.ISSUER_INSUFFICIENT_FUNDS.BODY_BALANCE'),
      );
      navigation.goBack();
      return;
    }
    showErrorToast(t('FUTURES.REVIEW.ERROR.TITLE'), t('FUTURES.REVIEW.ERROR.BODY'));
    // Passing undefined picks the default of 2000 ms.
    block(message === 'Too many requests' ? RATE_LIMIT_BLOCK_MS : undefined);
  }

  return { handleOrderError, isSubmissionBlockedAfterError };
}
