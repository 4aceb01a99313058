/*
 * Assembles the options with which a money action sends a move and follows it to its end.
 * toMoveOptions adds preparing and sending to followMove, which also serves a move that is already
 * out. Each reading compares the latest operation with the move, then lets the quote tell whether
 * a failed move has converted the money.
 */
import { getHybridOperationsCacheKeys } from '@frontend/hybrid-earn-sdk';
import type { MoneyActionOptions } from '@frontend/money-action';
import {
  getAccountBalanceV2CacheKeys,
  listAllocationsCacheKeys,
  listStrategiesCacheKeys,
} from '@frontend/zweb-internal-handlers';
import { findOutWhetherConverted, OnlyConvertedError, toMoveError } from './conversionOutcome';
import {
  judgeOperation,
  readLatestOperation,
  type StrategyMove,
  waitForStrategyStatus,
} from './strategyStatus';
import { unsettledMoveOf } from './unsettledMoves';

type MoveOptions = MoneyActionOptions<void, void, StrategyMove>;

/** How any move is followed to its end, also one that was sent before a restart. */
export const followMove = (strategyId: string) =>
  ({
    readStatus: async (move, reading) =>
      findOutWhetherConverted(
        judgeOperation(await readLatestOperation(move), move, reading),
        move.quoteId,
        reading,
      ),
    refreshes: [
      listStrategiesCacheKeys(),
      listAllocationsCacheKeys(),
      getAccountBalanceV2CacheKeys(),
      getHybridOperationsCacheKeys({ path: { network: 'ethereum' } }),
    ],
    unsettled: unsettledMoveOf(strategyId),
    isHalfway: (error) => error instanceof OnlyConvertedError,
    ...waitForStrategyStatus,
  }) satisfies Partial<MoveOptions>;

/** Moves money into a strategy or out of it. `send` settles once the backend has accepted. */
export const toMoveOptions = (
  move: Omit<StrategyMove, 'before'>,
  send: () => Promise<unknown>,
): MoveOptions => ({
  ...followMove(move.strategyId),
  // Has to be read ahead of the sending: the id of the latest operation until then is how later
  // readings tell this move from the one before it.
  prepare: async () => ({ ...move, before: (await readLatestOperation(move)).id }),
  async submit() {
    try {
      await send();
    } catch (error) {
      throw await toMoveError(error, move.quoteId);
    }
    // Accepted isn't done yet; the readings tell how it ends.
    return { status: 'pending' };
  },
});
