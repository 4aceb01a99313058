/*
 * Carries out the two answers of a cancel panel. A confirm submits the cancellation, moves the
 * customer on if the panel is still focused, then tracks and announces the outcome; a refusal only
 * navigates. The submit function and its busy flag are passed in, so the same answers serve
 * scheduled orders and other kinds.
 */
import { type SanitizedScheduledAction, useCancelScheduledOrder } from '@frontend/cts-core';
import type { MoneyOutcome } from '@frontend/money-action';
import { trackingPlan } from '@frontend/monorepo-tracking-legacy';
import { useRootNavigation } from '../../../../base/navigation';
import { parseError } from '../parseError';
import { announceCancelled, announceNotCancelled, announceUnknown } from './announcements';

interface Cancellation {
  /**
   * An undefined outcome ends the confirm quietly, with no navigation, tracking or announcement.
   */
  submit: (id: string) => Promise<MoneyOutcome<unknown> | undefined>;
  isBusy: boolean;
}

interface Leaving {
  navigateOnPress: () => void;
}

/** The two answers of a cancel panel, for any kind of order. */
export function useCancelAnswers({ submit, isBusy }: Cancellation, id: string, orderKind: string) {
  const navigation = useRootNavigation();

  async function onCancelConfirm({
    navigateOnPress,
    confirmationText,
  }: Leaving & { confirmationText: string }) {
    const outcome = await submit(id);
    if (!outcome) return;
    // The customer may have closed the panel meanwhile, and be anywhere.
    if (navigation.isFocused()) {
      // Only a success takes the caller's way out. A failed or unknown outcome closes just the
      // panel, so the order stays in view.
      if (outcome.status === 'succeeded') navigateOnPress();
      else navigation.goBack();
    }
    switch (outcome.status) {
      case 'succeeded':
        trackingPlan.scheduledOrderCancelled({ orderKind });
        return announceCancelled(confirmationText);
      case 'failed':
        trackingPlan.scheduledOrderCancelFailed({
          orderKind,
          errorName: parseError(outcome.error)?.name,
        });
        // The zero timeout lets this call and the navigation above finish before the failure is
        // announced.
        return void setTimeout(() => announceNotCancelled(outcome.error), 0);
      case 'unknown':
        return announceUnknown();
    }
  }

  const onCancelCancel = ({ navigateOnPress }: Leaving) => navigateOnPress();
  return { onCancelConfirm, onCancelCancel, isCancelling: isBusy };
}

export const useScheduledOrderStateChange = (action: SanitizedScheduledAction) =>
  useCancelAnswers(useCancelScheduledOrder(), action.id, action.trigger.type);
