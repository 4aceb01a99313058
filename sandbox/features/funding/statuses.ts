/*
 * Lists deposits and withdrawals as the funding API reports them. Each answer takes the movements
 * of one direction from the ledger, newest first, turns them into status entries, and filters
 * those by the query. Filtering comes after the conversion, so a query speaks of the API's
 * statuses and not the ledger's.
 */
import { FundingSDKTransactionStatus } from '@frontend/funding-sdk/constants';
import * as api from '@frontend/zweb-internal-handlers';
import { answer, type CustomerCall } from '../../core/answer';
import { asTexts } from '../../core/input';
import { Refusal } from '../../core/refusal';
import type { Entry } from '../portfolio/entries';
import type { Direction } from './catalogue/method';
import { type Movement, movementsOf } from './movements';

const isStatus = (status: string) =>
  Object.values<string>(FundingSDKTransactionStatus).includes(status);

/**
 * Any other ledger status becomes OnHold or Pending, depending on the entry's state.
 */
const STATUSES: Record<string, string> = { successful: 'Success', failed: 'Failure' };

/**
 * Only a deposit that was converted on arrival has this; a plain one gives undefined.
 */
export const creditedBy = ({ type, receive }: Pick<Entry, 'type' | 'receive'>) =>
  type === 'deposit_action' && receive
    ? { asset: receive.asset.asset, amount: receive.amount.toFixed() }
    : undefined;

export function toFundingStatus(
  direction: Direction,
  { entry, leg, method }: Omit<Movement, 'value'>,
): api.FundingStatusEntry {
  // The ledger's milliseconds become whole seconds, rounded down: 1999 gives 1.
  return {
    id: entry.id,
    status: STATUSES[entry.status] ?? (entry.state === 'on_hold' ? 'OnHold' : 'Pending'),
    amount: leg.amount.toFixed(),
    fee: leg.fee?.toFixed() ?? '0',
    asset: leg.asset.asset,
    asset_class: leg.asset.assetClass,
    credited: direction === 'deposit' ? creditedBy(entry) : undefined,
    method: method?.name,
    request_id: entry.funding?.requestId,
    payment_url: entry.funding?.paymentUrl,
    funding_reference: entry.core?.funding_reference ?? undefined,
    [direction === 'deposit' ? 'created_time' : 'request_time']: Math.floor(entry.time / 1000),
  };
}

const listStatuses = (direction: Direction) => (call: CustomerCall) => {
  const { query } = call;
  // A misspelt status is refused, as an empty list would look like having no transfers.
  const unknownStatus = asTexts(query.status).some((status) => !isStatus(status));
  if (unknownStatus) throw new Refusal('Invalid arguments', { field: 'status' });
  // No wanted values let everything pass, and several let any one of them pass. A missing value is
  // compared as empty text.
  const fits = (wanted: unknown, value: string | undefined) =>
    asTexts(wanted).length === 0 || asTexts(wanted).includes(value ?? '');
  // The limit is applied last, so it counts matching entries: the newest 50 unless the query says
  // otherwise.
  return movementsOf(call, direction)
    .map((movement) => toFundingStatus(direction, movement))
    .filter(
      ({ id, asset, asset_class, status, request_id }) =>
        fits(query.tx_ids, id) &&
        fits(query.asset, asset) &&
        fits(query.asset_class, asset_class) &&
        fits(query.status, status) &&
        fits(query.request_id, request_id),
    )
    .slice(0, Number(query.limit ?? 50));
};

export const statusAnswers = [
  answer(api.listDepositStatus, listStatuses('deposit')),
  answer(api.getWithdrawalStatus, listStatuses('withdraw')),
  answer(api.listFundingDepositsV1, (call) => ({ items: listStatuses('deposit')(call) })),
];
