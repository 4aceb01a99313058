import type {
  ScheduledAction,
  ScheduledActionStatistics,
  ScheduledOccurrence,
} from '@frontend/zweb-internal-handlers';
import { Decimal } from 'decimal.js';
import type { Asset } from '../../../seeds/assets';
import { nextOpening } from '../../market/stockMarket';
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
  const bank = banksOf(trader).find(({ account_id }) => account_id === accountId);
  return { funding_type: method, account_id: accountId, item_id: bank?.item_id };
}

export function toStatistics({ order, runs }: Action): ScheduledActionStatistics {
  const entries = runs.flatMap(({ entry }) => entry ?? []);
  const total = (side: 'spend' | 'receive') => ({
    asset: order[side],
    amount: Decimal.sum(0, ...entries.map((entry) => entry[side]?.amount ?? 0)),
  });
  const [spent, received] = [total('spend'), total('receive')];
  return {
    executions: entries.length,
    total_spent: toAmount(spent),
    total_received: toAmount(received),
    ...(entries.length > 0 && {
      average_price: toUnitPrice(order, received.amount.div(spent.amount)),
    }),
  };
}

export function toScheduledAction(action: Action): ScheduledAction {
  const { id, trader, type, status, order, trigger, parent, error } = action;
  const parentTerms = parent && findQuote(trader, parent.quote_id).terms;
  const next = trigger.type === 'market_open' ? nextOpening(trader.world) : action.dueAt;
  return {
    id,
    status,
    action: {
      type: 'ptl_single_trade',
      trade_type: type,
      spend_asset: toReference(order.spend),
      receive_asset: toReference(order.receive),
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
export const toOccurrences = ({ id, runs }: Action): ScheduledOccurrence[] =>
  runs
    .map(
      ({ time, entry, error }, index): ScheduledOccurrence => ({
        id: `${id}-${index + 1}`,
        time: toSeconds(time),
        status: entry ? 'successful' : 'failed',
        error,
        details: entry?.spend &&
          entry.receive && {
            ref_id: entry.id,
            spend: toAmount(entry.spend),
            receive: toAmount(entry.receive),
          },
      }),
    )
    .reverse();
