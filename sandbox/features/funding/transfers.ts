/*
 * Cancels a transfer between customers by ending its ledger entry as failed, with the state
 * "cancelled".
 */
import { cancelPeerToPeerTransfer } from '@frontend/zweb-internal-handlers';
import { answer } from '../../core/answer';
import { Refusal } from '../../core/refusal';
import { endEntry, entriesOf } from '../portfolio/ledger';

export const transferAnswers = [
  answer(cancelPeerToPeerTransfer, ({ world, customer, path }) => {
    const entry = entriesOf(world, customer).find(({ id }) => id === path.id);
    if (!entry) throw new Refusal('Unknown transfer', { status: 404 });
    if (!entry.core?.is_cancellable) throw new Refusal('Transfer cannot be cancelled');
    // Clearing the flag makes a second attempt to cancel fail the check above.
    const core = { ...entry.core, is_cancellable: false };
    endEntry(world, customer, entry.id, { status: 'failed', state: 'cancelled', core });
    return true;
  }),
];
