/*
 * Lets customers list, create, change and archive their own price alerts. Each handler first
 * narrows the list to the caller's email, so an id that belongs to somebody else is unknown to it.
 * Creating and changing both read their input through readCondition, which brings pair and price
 * to one spelling, and toTrigger turns the stored alert into the shape that is sent back.
 */
import {
  createMarketAlertTrigger,
  getMarketAlertTriggers,
  type MarketAlertTrigger,
  setMarketAlertTriggerState,
  updateMarketAlertTrigger,
} from '@frontend/zweb-internal-handlers';
import { answer } from '../../core/answer';
import { asRecord, asTexts } from '../../core/input';
import { invalid, Refusal } from '../../core/refusal';
import { requireAsset } from '../market/prices';
import { readAmount } from '../trade/orders';
import { type Alert, alertsOf, alertsState, removeAlerts } from './alerts';

const PAGE_SIZE = 10;
const MOST_ALERTS = 25;
const PRICE_DECIMALS = 18;

const toTrigger = ({ id, pair, predicate, price }: Alert): MarketAlertTrigger => ({
  id,
  condition: {
    type: 'comparison',
    left: { type: 'trading_pair_price', pair_name: pair, is_futures: false },
    predicate,
    right: { type: 'threshold', value: price },
  },
  handlers: [{ type: 'consumerNotification' }],
});

function readCondition(body: unknown): Pick<Alert, 'pair' | 'predicate' | 'price'> {
  const { left, right, predicate } = asRecord(asRecord(body).condition);
  const [baseName, quoteName] = String(asRecord(left).pair_name).split('/');
  const [base, quote] = [requireAsset(baseName), requireAsset(quoteName)];
  // The two sides must differ and the base must be a currency, so a stock cannot be the base of an
  // alert.
  if (base === quote || base.assetClass !== 'currency') throw invalid('pair_name');
  if (predicate !== 'ge' && predicate !== 'le') throw invalid('predicate');
  // One spelling for each price, 40000 for 40000.00, because the search for an equal alert
  // compares text.
  const price = readAmount(asRecord(right).value, PRICE_DECIMALS, 'value').toFixed();
  return { pair: `${base.asset}/${quote.asset}`, predicate, price };
}

export const alertAnswers = [
  answer(getMarketAlertTriggers, ({ world, customer, query }) => {
    const { market_pair_name: pair } = query;
    const found = alertsOf(world, customer.email).filter((alert) => !pair || alert.pair === pair);
    const start = Number(query.offset) || 0;
    // A missing or zero limit gives 10, and a larger one is cut to 10. With 25 alerts, the offsets
    // 0, 10 and 20 give 10, 10 and 5 items; the last end, 30, lies past the list, so next_offset
    // is 0.
    const end = start + Math.min(Number(query.limit) || PAGE_SIZE, PAGE_SIZE);
    const items = found.slice(start, end).map(toTrigger);
    return { items, next_offset: end < found.length ? end : 0 };
  }),
  answer(createMarketAlertTrigger, ({ world, customer: { email }, body }) => {
    const { pair, predicate, price } = readCondition(body);
    const owned = alertsOf(world, email);
    // A request that is repeated after a lost answer makes no second alert.
    const same = owned.find(
      (alert) => alert.pair === pair && alert.predicate === predicate && alert.price === price,
    );
    if (same) return toTrigger(same);
    // Comes after the search for an equal alert, so a repeated request is still answered when the
    // customer already has 25.
    if (owned.length >= MOST_ALERTS) throw new Refusal('Too many alerts');
    const state = alertsState(world);
    // The count goes up and is not lowered by a removal, so an id is not given out twice.
    state.count += 1;
    const alert = { id: `alert-${state.count}`, email, pair, predicate, price };
    // Put in front, because the list is kept with the newest first.
    state.waiting.unshift(alert);
    return toTrigger(alert);
  }),
  answer(updateMarketAlertTrigger, ({ world, customer, body }) => {
    const alert = alertsOf(world, customer.email).find(({ id }) => id === body?.id);
    if (!alert) throw new Refusal('Unknown alert', { status: 404, field: 'id' });
    // readCondition runs before the assignment, so refused input leaves the alert as it was. The
    // stored object itself changes and keeps its id and place.
    return toTrigger(Object.assign(alert, readCondition(body)));
  }),
  // An alert that has fired meanwhile is as gone as the customer wants it.
  answer(setMarketAlertTriggerState, ({ world, customer, body }) => {
    if (body?.state !== 'archived') throw invalid('state');
    const ids = asTexts(body.ids);
    // Ids that match none of the customer's alerts are passed over without an error.
    removeAlerts(
      world,
      alertsOf(world, customer.email).filter(({ id }) => ids.includes(id)),
    );
    return {};
  }),
];
