/*
 * Shows a move into or out of a strategy for a last look and carries it out on confirmation. The
 * amount comes from the flow's draft, goes through useStrategyMove to one of two mutations, and
 * the outcome decides what follows. Success or acceptance refreshes the earn data and leaves the
 * flow, a failure is told in the review, and an outcome that nobody knows replaces the review with
 * a way to check again.
 */
import { Screen, UnknownOutcome } from '@frontend/design-system-ui-kit-mobile';
import {
  EarnMode,
  useAllocateStrategyMutation,
  useDeallocateStrategyMutation,
  useRefetchEarnQueries,
} from '@frontend/earn-sdk';
import { trackingPlan } from '@frontend/monorepo-tracking-legacy';
import { useStackNavigation } from '../../../navigation';
import { useEarnFlow } from '../EarnFlowContext';
import { getErrorMessageKey } from '../submission/earnErrors';
import { useStayWhileMoving } from '../submission/useStayWhileMoving';
import { useStrategyMove } from '../submission/useStrategyMove';
import { useTranslation } from '../texts';
import { useLeaveEarnFlow } from '../useLeaveEarnFlow';
import { ReviewFrame } from './ReviewFrame';
import { useReviewItems } from './useReviewItems';
import { useReviewTitle } from './useReviewTitle';

export function OrdinaryReview() {
  const { t } = useTranslation();
  const navigation = useStackNavigation<'EarnAmountInputFlow'>();
  const leave = useLeaveEarnFlow();
  const refetchEarnQueries = useRefetchEarnQueries();
  // derivedMode may be undefined and then falls back to mode. It serves the button's text and the
  // tracking; which mutation runs is decided by mode.
  const { mode, asset, strategy, derivedMode = mode, draft } = useEarnFlow();
  const { nativeAmount: amount } = draft;
  const allocate = useAllocateStrategyMutation();
  const deallocate = useDeallocateStrategyMutation();

  const move = useStrategyMove<string>({
    move: { mode, strategyId: strategy.id },
    // Uses the amount handed to submit. Its promise must settle only after the backend has
    // answered, because useStrategyMove takes that as acceptance.
    send: (sent) =>
      (mode === EarnMode.allocate ? allocate : deallocate).mutateAsync({
        strategyId: strategy.id,
        amount: sent,
      }),
    onOutcome(outcome) {
      // An accepted move whose end isn't known yet is left as pending, so the customer needn't
      // wait here for it.
      const isAccepted = outcome.status === 'unknown' && outcome.wasAccepted;
      // A failure stays on the review, where it can be confirmed again; an unknown outcome without
      // acceptance goes to the branch below.
      if (outcome.status !== 'succeeded' && !isAccepted) return;
      refetchEarnQueries();
      leave({
        assetTicker: asset,
        strategy: { id: strategy.id },
        mode,
        nativeAmount: amount,
        isPending: isAccepted,
      });
    },
  });
  const { state, isBusy, submit, resume } = move;
  useStayWhileMoving(move);
  const items = useReviewItems(amount);
  const title = useReviewTitle({ nativeAmount: amount });

  // Takes the confirm button away, since sending again could move the money twice. Checking again
  // only resumes the move that was sent.
  if (state.status === 'unknown' && !state.wasAccepted) {
    return (
      <Screen header={<Screen.NavBar onBack={navigation.goBack} />}>
        <UnknownOutcome
          onCheckAgain={() => void resume()}
          onOpenHistory={() => navigation.popTo('TransactionsHistory')}
        />
      </Screen>
    );
  }

  function confirm() {
    void trackingPlan.elementClicked({
      displayedIn: 'Earn',
      elementId: `Earn Review - ${derivedMode} - ${asset}`,
      type: 'Button',
    });
    void submit(amount);
  }
  // The frame stays busy after success too, so there is no second confirmation while the flow is
  // being left. An unknown state that gets this far has been accepted.
  return (
    <ReviewFrame
      confirmText={t(`EARN_INPUT_FLOW.ACTIONS.CONFIRM.${derivedMode}`)}
      error={
        state.status === 'failed'
          ? t(`EARN_INPUT_FLOW.ERROR.${getErrorMessageKey(state.error)}`)
          : undefined
      }
      isBusy={isBusy || state.status === 'succeeded' || state.status === 'unknown'}
      items={items}
      onConfirm={confirm}
      title={title}
    />
  );
}
