import { type MoneyOutcome, useMoneyAction, type Verdict } from '@frontend/money-action';
import {
  getAccountBalanceV2CacheKeys,
  getWithdrawalsLimitsCacheKeys,
  listAllocationsCacheKeys,
  listStrategiesCacheKeys,
} from '@frontend/zweb-internal-handlers';
import { useRef } from 'react';
import {
  judgeOperation,
  readLatestOperation,
  type StrategyMove,
  waitForStrategyStatus,
} from './strategyStatus';

type MoveVerdict = Verdict<void, StrategyMove>;

interface Options<Input> {
  move: StrategyMove;
  /** Settles once the backend has accepted the move. */
  send: (input: Input) => Promise<unknown>;
  /** Looks into a failure before it counts as one. Where it throws, it is asked again. */
  examine?: (verdict: MoveVerdict) => Promise<MoveVerdict>;
  onOutcome?: (outcome: MoneyOutcome<void>) => void;
}

/**
 * Moves money into a strategy or out of it. A move has no name of its own until it is accepted, so
 * after a lost answer it is told from the one before by that one's id.
 */
export function useStrategyMove<Input>({
  move,
  send,
  examine = async (verdict) => verdict,
  onOutcome,
}: Options<Input>) {
  const before = useRef<string>(undefined);
  return useMoneyAction<Input, void, StrategyMove>({
    referenceOf: () => move,
    async submit(input) {
      try {
        before.current = (await readLatestOperation(move)).id;
      } catch (error) {
        return { status: 'failed', error };
      }
      await send(input);
      return { status: 'pending' };
    },
    readStatus: async (_move, reading) =>
      examine(judgeOperation(await readLatestOperation(move), before.current, reading)),
    refreshes: [
      listStrategiesCacheKeys(),
      listAllocationsCacheKeys(),
      getAccountBalanceV2CacheKeys(),
      getWithdrawalsLimitsCacheKeys(),
    ],
    onOutcome,
    ...waitForStrategyStatus,
  });
}
