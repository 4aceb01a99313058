/*
 * Reviews a move that goes straight to the strategy, with no quote or conversion.
 * `useStrategyMove` owns the state of the move; this screen supplies the request and turns that
 * state into the frame's error, busy flag or replacement button. An unknown outcome that wasn't
 * accepted replaces the whole screen.
 */
import { MainAction, Screen, UnknownOutcome } from '@frontend/design-system-ui-kit-mobile';
import {
  EarnMode,
  useAllocateStrategyMutation,
  useDeallocateStrategyMutation,
} from '@frontend/earn-sdk';
import { trackingPlan } from '@frontend/monorepo-tracking-legacy';
import { useStackNavigation } from '../../../../base/navigation';
import { useEarnFlow } from '../EarnFlowContext';
import { getErrorMessageKey } from '../submission/earnErrors';
import { opensUnsettledMove } from '../submission/unsettledMoves';
import { useStrategyMove } from '../submission/useStrategyMove';
import { useTranslation } from '../texts';
import { ReviewFrame } from './ReviewFrame';
import { useReviewItems } from './useReviewItems';
import { useReviewTitle } from './useReviewTitle';

export function OrdinaryReview() {
  const { t } = useTranslation();
  const navigation = useStackNavigation<'EarnAmountInputFlow'>();
  // `derivedMode` only words the title button and the tracking; `mode` chooses the request that is
  // sent.
  const { mode, asset, strategy, derivedMode = mode, draft } = useEarnFlow();
  const { nativeAmount } = draft;
  const allocate = useAllocateStrategyMutation();
  const deallocate = useDeallocateStrategyMutation();
  const { state, isBusy, lock, submit, resume } = useStrategyMove({
    nativeAmount,
    send: () =>
      (mode === EarnMode.allocate ? allocate : deallocate).mutateAsync({
        strategyId: strategy.id,
        amount: nativeAmount,
      }),
  });
  const items = useReviewItems(nativeAmount);
  const title = useReviewTitle({ nativeAmount });

  // Offers to check again or open the history, not to confirm again, since the first request may
  // have gone through. An unknown outcome that was accepted stays in the frame below, shown as
  // busy.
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
    // The order matters: a press while busy stops before `opensUnsettledMove`, which is handed the
    // navigation. When that returns true, nothing is submitted.
    if (!isBusy && !opensUnsettledMove(strategy.id, navigation)) void submit();
  }
  // Success also counts as busy, so the same move can't be sent twice while the screen is still
  // up. A lock replaces the button, and after a failure its title goes before the general error
  // text.
  return (
    <ReviewFrame
      action={lock && <MainAction {...lock.action} />}
      confirmText={t(`EARN_INPUT_FLOW.ACTIONS.CONFIRM.${derivedMode}`)}
      error={
        state.status === 'failed'
          ? (lock?.title ?? t(`EARN_INPUT_FLOW.ERROR.${getErrorMessageKey(state.error)}`))
          : undefined
      }
      isBusy={isBusy || state.status === 'succeeded' || state.status === 'unknown'}
      items={items}
      onConfirm={confirm}
      title={title}
    />
  );
}
