/*
 * Lets the customer confirm an iDEAL deposit, running the second-factor prompt first. Nothing is
 * paid here: confirming sends CONFIRM with the second factor in the route params, where
 * useIdealPayment reads it. A failure on the way closes the page window and shows a notification.
 */
import { useAsyncMutex, useIsMounted } from '@frontend/hooks';
import { closePageWindow } from '@frontend/linking';
import type { OneFundingScreenProps } from '../../../core/kit';
import { useOneFundingDepHooks } from '../../context';
import {
  getTfaOfPromptResult,
  isUserPromptedTfaButDismissed,
  useTfaPromptHelper,
} from '../../data/account/useTfaPromptHelper';
import { useConfirmationScreenBase, useUnsettledTransfer } from '../Confirmation';
import { useFundingTrackingWithDefaultProps, useOneFundingSend } from '../shared';
import { useTranslation } from './texts';

export function useFiatDepositIdealConfirmationScreen(): OneFundingScreenProps {
  const { t } = useTranslation();
  const send = useOneFundingSend();
  const notify = useOneFundingDepHooks().useNotification();
  const tracking = useFundingTrackingWithDefaultProps();
  const { TfaPrompt, waitForTfaPrompt, isWaitingForTfa } = useTfaPromptHelper(undefined, true);
  const { withMutex } = useAsyncMutex();
  const isMounted = useIsMounted();
  const { mayBegin } = useUnsettledTransfer('unsettledDeposit');

  async function confirm() {
    // useIdealPayment writes to the same 'unsettledDeposit' entry, so an earlier payment can stop
    // a new one here, before the customer is prompted.
    if (!mayBegin()) return;
    const answer = await waitForTfaPrompt();
    // The screen may be gone by the time the prompt is answered; then CONFIRM must not be sent.
    if (!isMounted()) return closePageWindow();
    if (isUserPromptedTfaButDismissed(answer)) return;
    // Tracked after the prompt, so a dismissed one doesn't count as initiated.
    tracking.idealInitiated();
    const tfa = getTfaOfPromptResult(answer);
    send({ type: 'CONFIRM', routeParams: tfa ? { tfa } : {} });
  }
  function apologize() {
    closePageWindow();
    notify({ tone: 'negative', text: t('OneFunding.Ideal.NotAsked') });
  }

  return useConfirmationScreenBase({
    groupingMode: 'DepositConfirmationOverviewOneFunding',
    canSubmit: true,
    isSubmitting: isWaitingForTfa,
    extraContent: <TfaPrompt />,
    // The catch covers all of confirm, so a prompt that rejects ends in apologize and not in an
    // unhandled rejection.
    handleConfirm: () => void withMutex(() => confirm().catch(apologize)),
  });
}
