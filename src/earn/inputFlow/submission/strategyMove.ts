import type { MoneyActionOptions, Verdict } from '@frontend/money-action';
import {
  getAccountBalanceV2CacheKeys,
  getWithdrawalsLimitsCacheKeys,
  listAllocationsCacheKeys,
  listStrategiesCacheKeys,
} from '@frontend/zweb-internal-handlers';
import {
  judgeOperation,
  readLatestOperation,
  type StrategyMove,
  waitForStrategyStatus,
} from './strategyStatus';

export type MoveVerdict = Verdict<void, StrategyMove>;

export interface MoveSteps<Input> {
  move: StrategyMove;
  /** Settles once the backend has accepted the move. */
  send: (input: Input) => Promise<unknown>;
  /** Looks into a failure before it counts as one. Where it throws, it is asked again. */
  examine?: (verdict: MoveVerdict) => Promise<MoveVerdict>;
}

/**
 * Moves money into a strategy or out of it. A move has no name of its own until it is accepted, so
 * after a lost answer it is told from the one before by that one's id.
 */
export function createMoveTracker() {
  let before: string | undefined;
  return <Input>({
    move,
    send,
    examine = async (verdict) => verdict,
  }: MoveSteps<Input>): MoneyActionOptions<Input, void, StrategyMove> => ({
    referenceOf: () => move,
    async submit(input) {
      try {
        before = (await readLatestOperation(move)).id;
      } catch (error) {
        return { status: 'failed', error };
      }
      await send(input);
      return { status: 'pending' };
    },
    readStatus: async (_move, reading) =>
      examine(judgeOperation(await readLatestOperation(move), before, reading)),
    refreshes: [
      listStrategiesCacheKeys(),
      listAllocationsCacheKeys(),
      getAccountBalanceV2CacheKeys(),
      getWithdrawalsLimitsCacheKeys(),
    ],
    ...waitForStrategyStatus,
  });
}
