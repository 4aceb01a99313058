import {
  EarnMode,
  getAllocateStrategyStatus,
  getDeallocateStrategyStatus,
  requestOptions,
} from '@frontend/earn-sdk';
import type { Reading, StatusReading } from '@frontend/money-action';
import { type EarnOperationStatus, selectResult } from '@frontend/zweb-internal-handlers';

/** Where operations have no id, one that isn't pending by then is no longer that of the move before. */
const READINGS_UNTIL_CURRENT = 3;

/** Until it is accepted a move has no name but its place behind the one before. */
export interface StrategyMove {
  mode: EarnMode;
  strategyId: string;
  accountId?: string;
  /** Of the conversion that pays for it. */
  quoteId?: string;
  /** The id of the latest operation when it was sent; absent where there was none. */
  before?: string;
}

export class MoveFailedError extends Error {
  override name = 'MoveFailedError';
}

/** Of the latest allocation to the strategy, or of the latest withdrawal from it. */
export async function readLatestOperation({
  mode,
  strategyId,
  accountId,
}: StrategyMove): Promise<EarnOperationStatus> {
  const read = mode === EarnMode.allocate ? getAllocateStrategyStatus : getDeallocateStrategyStatus;
  const query = accountId === undefined ? {} : { account_id: accountId };
  return selectResult(await read({ path: { strategyId }, query, options: requestOptions }));
}

/** What the latest operation says of a move. */
export function judgeOperation(
  { id, status }: EarnOperationStatus,
  { before, quoteId }: Pick<StrategyMove, 'before' | 'quoteId'>,
  { attempt, wasAccepted }: Omit<StatusReading, 'isDecisive'>,
): Reading<void, StrategyMove> {
  const isNameless = id === undefined && wasAccepted && attempt >= READINGS_UNTIL_CURRENT;
  if (id === before && !isNameless) {
    if (wasAccepted) return { status: 'pending' };
    // It has no name to be told by when sent again. Only a quote that is cancelled stops a late request.
    return quoteId === undefined
      ? { status: 'missing' }
      : { status: 'notMade', error: new MoveFailedError('The request never arrived') };
  }
  if (status === 'success') return { status: 'succeeded', result: undefined };
  if (status === 'failure') {
    return { status: 'failed', error: new MoveFailedError('The strategy has refused the move') };
  }
  return { status: 'pending' };
}

/** How a money action follows a move until it has settled. */
export const waitForStrategyStatus = { pollIntervalMs: 1000, patienceMs: 30_000 };
