/*
 * Remembers, by strategy, a move that was begun and whose end the customer has not been told, in
 * one stored record. A single entry is read, written and cleared through the accessor for its
 * strategy, while the search for an open move looks across all of them. Before a new move, the
 * check on its strategy either lets the caller go on or opens a sheet about the earlier move and
 * makes the caller stop.
 */
import { isRecord } from '@frontend/guards';
import type { UnsettledRecord } from '@frontend/money-action';
import { defineStoredValue } from '@frontend/storage';
import { openRoute, toCallbackParam } from '../../../../base/navigation';
import { leaveOnceMoved } from '../../../../components/leaveOnceMoved';
import type { StrategyMove } from './strategyStatus';

/**
 * Only the two required fields are checked, and mode merely for being a string. The optional ones
 * pass as they were stored.
 */
const isMove = (stored: unknown): stored is StrategyMove =>
  isRecord(stored) && typeof stored.mode === 'string' && typeof stored.strategyId === 'string';

/** By strategy, the move whose outcome the customer has not learnt yet. */
const unsettledMoves = defineStoredValue<Record<string, StrategyMove>>('earn.unsettledMoves', {
  default: {},
  owner: 'customer',
  schema: {
    // Entries are judged one by one, so a malformed one is dropped without losing the others: { a:
    // { mode: 'x', strategyId: 'a' }, b: 5 } keeps only a. Anything that isn't a record becomes an
    // empty one.
    parse: (stored) =>
      Object.fromEntries(
        Object.entries(isRecord(stored) ? stored : {}).flatMap(([id, move]) =>
          isMove(move) ? [[id, move]] : [],
        ),
      ),
  },
});

export const unsettledMoveOf = (strategyId: string): UnsettledRecord<StrategyMove> => ({
  get: () => unsettledMoves.get()[strategyId] ?? null,
  // The updater form spreads the present record, so moves of other strategies stay. A second move
  // for the same strategy replaces the first.
  set: (move) => unsettledMoves.set((moves) => ({ ...moves, [strategyId]: move })),
  // Takes the strategy's key out by destructuring and stores the rest. Where there was no such
  // key, the contents stay the same.
  reset: () => unsettledMoves.set(({ [strategyId]: _settled, ...others }) => others),
});

export const findUnsettledMove = (): StrategyMove | undefined =>
  Object.values(unsettledMoves.get())[0];

/** Before more is moved, the customer hears how the last move ended: it may be the same one. */
export function opensUnsettledMove(
  strategyId: string,
  review: Parameters<typeof leaveOnceMoved>[0],
): boolean {
  // A function rather than a value, because it is asked again after the sheet was opened, when the
  // move may have been settled and its entry removed.
  const isOpen = () => unsettledMoveOf(strategyId).get() !== null;
  if (!isOpen()) return false;
  openRoute('UnsettledMoveSheet', {
    strategyId,
    onClosed: toCallbackParam(leaveOnceMoved(review, isOpen)),
  });
  // True tells the caller to stop: the sheet has taken over, and the new move must not be started
  // beneath it.
  return true;
}
