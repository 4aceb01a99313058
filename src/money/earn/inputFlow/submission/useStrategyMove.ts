import { EarnMode, isTimedStrategy, useAccountId } from '@frontend/earn-sdk';
import { useLeaveGuard } from '@frontend/hooks';
import { useMoneyAction } from '@frontend/money-action';
import { getApiErrorCode } from '@frontend/monorepo-api-legacy';
import { getStrategyLockPeriod } from '../../../../markets/earnRates';
import { useRefusalCheck } from '../../../../trading/trade';
import { useEarnFlow } from '../EarnFlowContext';
import { useLeaveEarnFlow } from '../useLeaveEarnFlow';
import { toMoveOptions } from './strategyMove';

interface Options {
  /** In units of the strategy's asset. */
  nativeAmount: string;
  /** Formatted; there when it was bought just now. */
  spendAmount?: string;
  /** Of the conversion that pays for it. */
  quoteId?: string;
  /** Settles once the backend has accepted the move. */
  send: (accountId: string | undefined) => Promise<unknown>;
  onFailure?: (error: unknown) => void;
}

/** The move for which the flow was opened. Once it is done, the flow is left for the earn screen. */
export function useStrategyMove(options: Options) {
  const { nativeAmount, spendAmount, quoteId, send, onFailure } = options;
  const { mode, asset, strategy } = useEarnFlow();
  const leave = useLeaveEarnFlow();
  const accountId = useAccountId() ?? undefined;
  const { checkRefusal, lock } = useRefusalCheck();
  const action = useMoneyAction({
    ...toMoveOptions({ mode, strategyId: strategy.id, accountId, quoteId }, () => send(accountId)),
    onOutcome(outcome) {
      const hasFailed = outcome.status === 'failed';
      if (hasFailed) {
        onFailure?.(outcome.error);
        if (getApiErrorCode(outcome.error) === 'Permission denied') checkRefusal();
      }
      // Whoever bought the asset has it now, and can try the rest again from outside.
      const isOnlyBought = hasFailed && spendAmount !== undefined;
      const isPending = outcome.status === 'unknown' && outcome.wasAccepted;
      if (outcome.status !== 'succeeded' && !isPending && !isOnlyBought) return;
      // What comes out of a fixed term has waited already.
      const hasWait = mode === EarnMode.deallocate && !isTimedStrategy(strategy);
      const wait = hasWait ? getStrategyLockPeriod(strategy) * 1000 : 0;
      leave({
        assetTicker: asset,
        strategy: { id: strategy.id },
        mode,
        spendAmount,
        nativeAmount,
        allocationFailed: isOnlyBought,
        isPending,
        lockedUntil: wait ? Date.now() + wait : undefined,
      });
    },
  });
  useLeaveGuard(action);
  return { ...action, lock };
}
