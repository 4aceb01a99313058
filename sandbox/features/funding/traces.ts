import type { ConsolidatedTransactionDetails } from '@frontend/zweb-internal-handlers';
import { hashOf } from '../../seeds/seedEvents';
import type { Entry } from '../portfolio/entries';
import { endEntry, entriesOf } from '../portfolio/ledger';
import type { FundingMethod } from './catalogue/method';
import type { Caller } from './situations';

export interface Place {
  address?: string;
  tag?: string;
  memo?: string;
}

export type Trace = Pick<Entry, 'core' | 'extended'>;

type Extended = ConsolidatedTransactionDetails['extended'];

/** Where coins come to or go: known before they travel. */
export const traceTo = ({ network }: FundingMethod, place: Place): Extended => ({
  address_description: place.address,
  address_tag: place.tag ?? place.memo,
  network_info: network && { network: network.name },
});

/** Once coins travel, their network knows them by an id, and its explorer shows them. */
export function traceOnChain(
  { network }: FundingMethod,
  { extended }: Pick<Entry, 'extended'>,
  seed: string,
): Trace {
  if (!network) return { extended };
  const id = `${network.caip2Id ? '0x' : ''}${hashOf(seed)}`;
  const explorer = network.explorer && `${network.explorer}/tx/${id}`;
  return {
    core: { crypto_transaction_id: id },
    extended: { ...extended, network_info: { network: network.name, explorer } },
  };
}

/** As people recognise an account: by its name and its last digits. */
export function describeAccount(name: string | undefined, number = ''): string {
  const digits = number.replaceAll(/\s/g, '').slice(-4);
  return [name, digits && `•••• ${digits}`].filter(Boolean).join(' ');
}

/** Why a transfer has failed, as its receipt tells it. */
export type FailureReason =
  | 'quantity_too_small'
  | 'funding_rail_transaction_limit_exceeded'
  | 'name_mismatch'
  | 'payment_not_approved'
  | 'returned';

export type TransferEnd =
  { status: 'successful' } | { status: 'failed'; state?: string; reason?: FailureReason };

/** Of a transfer that is under way. It ends once: whatever comes later does nothing. */
export function settleEntry(
  { world, customer }: Caller,
  id: string,
  end: TransferEnd,
  trace: Trace = {},
): void {
  const entry = entriesOf(world, customer).find((each) => each.id === id);
  if (entry?.status !== 'in_progress') return;
  const failure = end.status === 'failed' ? { failure_reason: end.reason } : {};
  endEntry(world, customer, id, {
    status: end.status,
    state: end.status === 'failed' ? end.state : undefined,
    core: { ...entry.core, ...trace.core, ...failure, is_cancellable: undefined },
    extended: trace.extended ?? entry.extended,
  });
}
