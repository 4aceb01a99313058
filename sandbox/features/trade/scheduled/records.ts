/*
 * Turns saved actions and their runs into what the API returns: the order itself, its totals and
 * its history. All of it is worked out anew at each call from the action, its ledger entries and
 * the parent quote, so nothing here has to be kept up to date. Times go from milliseconds to
 * seconds. A history id is the run's place counted from the oldest, given before the list is
 * reversed, so it stays valid as a cursor when newer runs are added.
 */
import type {
  QuoteAmount,
  ScheduledAction,
  ScheduledActionStatistics,
  ScheduledOccurrence,
} from '@frontend/zweb-internal-handlers';
import { Decimal } from 'decimal.js';
import type { Asset } from '../../../seeds/assets';
import { nextOpening } from '../../market/stockMarket';
import type { Entry } from '../../portfolio/entries';
import { toAmount, toPtlQuote, toUnitPrice } from '../orders';
import { banksOf, isWallet } from '../payment';
import { findQuote } from '../quotes';
import type { Action } from './actions';

const toSeconds = (time: number) => Math.floor(time / 1000);

const toReference = ({ asset, assetClass }: Asset) => ({ asset, class: assetClass });

function toPaymentData({ trader, payment }: Action): ScheduledAction['payment_data'] {
  const { method, accountId } = payment;
  if (isWallet(method)) return { funding_type: `${method}Pay` };
  if (method === 'creditCard') return { funding_type: method, card_id: accountId };
  // The bank is looked up at each call; once it is gone, the account id is still told but
  // `item_id` is undefined.
  const bank = banksOf(trader).find(({ account_id }) => account_id === accountId);
  return { funding_type: method, account_id: accountId, item_id: bank?.item_id };
}

const spentIn = ({ spend }: Entry) => spend?.amount ?? new Decimal(0);

/** Of a bundle, its worth when it was bought. */
const receivedIn = (entry: Entry) =>
  entry.receive?.amount ?? spentIn(entry).minus(entry.spend?.fee ?? 0);

const toReceived = ({ order, bundle }: Action, amount: Decimal): QuoteAmount =>
  bundle ? { asset: bundle, amount: amount.toFixed() } : toAmount({ asset: order.receive, amount });

export function toStatistics(action: Action): ScheduledActionStatistics {
  const { order, bundle, runs } = action;
  // Runs that failed have no entry and drop out, so they count neither as executions nor in the
  // sums.
  const entries = runs.flatMap(({ entry }) => entry ?? []);
  // The leading 0 is needed because `Decimal.sum` throws without arguments, as it would for an
  // order that hasn't run yet.
  const spent = { asset: order.spend, amount: Decimal.sum(0, ...entries.map(spentIn)) };
  const received = { amount: Decimal.sum(0, ...entries.map(receivedIn)) };
  // The average is left out before the first execution, where it would divide by zero, and for a
  // bundle, which has no single asset to price.
  return {
    executions: entries.length,
    total_spent: toAmount(spent),
    total_received: toReceived(action, received.amount),
    ...(entries.length > 0 &&
      !bundle && {
        average_price: toUnitPrice(order, received.amount.div(spent.amount)),
      }),
  };
}

export function toScheduledAction(action: Action): ScheduledAction {
  const { id, trader, type, status, order, bundle, trigger, parent, error } = action;
  const parentTerms = parent && findQuote(trader, parent.quote_id).terms;
  // A price order has no `dueAt`, so no next occurrence is told for it. A paused recurring order
  // keeps its date, but that is held back below until it is active again.
  const next = trigger.type === 'market_open' ? nextOpening(trader.world) : action.dueAt;
  return {
    id,
    status,
    action: {
      type: bundle ? 'bundle_top_up' : 'ptl_single_trade',
      trade_type: type,
      spend_asset: toReference(order.spend),
      receive_asset: bundle ? { asset: bundle, class: 'bundle' } : toReference(order.receive),
      amount: order.amount.toFixed(),
      amount_asset: order.amountSide,
    },
    trigger,
    payment_data: toPaymentData(action),
    parent,
    parent_details: parent && parentTerms && toPtlQuote(parent.quote_id, parentTerms),
    created_at: toSeconds(action.createdAt),
    next_occurrence: status === 'active' && next ? toSeconds(next) : undefined,
    error,
  };
}

/** Newest first. */
export const toOccurrences = (action: Action): ScheduledOccurrence[] =>
  action.runs
    .map(
      ({ time, entry, error }, index): ScheduledOccurrence => ({
        id: `${action.id}-${index + 1}`,
        time: toSeconds(time),
        status: entry ? 'successful' : 'failed',
        error,
        details: entry?.spend && {
          ref_id: entry.id,
          spend: toAmount(entry.spend),
          receive: toReceived(action, receivedIn(entry)),
        },
      }),
    )
    .reverse();
