import { getMarketAlertTriggers, type MarketAlertTrigger } from '@frontend/zweb-internal-handlers';
import { answer } from '../../core/answer';
import { findIn } from '../../core/input';

const PAGE_SIZE = 10;

const alert = (
  id: string,
  pair: string,
  predicate: 'ge' | 'le',
  price: string,
): MarketAlertTrigger => ({
  id,
  condition: {
    type: 'comparison',
    left: { type: 'trading_pair_price', pair_name: pair, is_futures: false },
    predicate,
    right: { type: 'threshold', value: price },
  },
  handlers: [{ type: 'consumerNotification' }],
});

/** By username. */
const ALERTS: Record<string, MarketAlertTrigger[]> = {
  demo: [
    alert('alert-1', 'BTC/USD', 'ge', '150000'),
    alert('alert-2', 'BTC/USD', 'le', '40000'),
    alert('alert-3', 'ETH/USD', 'ge', '6000'),
  ],
};

export const alertAnswers = [
  answer(getMarketAlertTriggers, ({ customer, query }) => {
    const { market_pair_name: pair } = query;
    const found = (findIn(ALERTS, customer.username) ?? []).filter(
      ({ condition }) => !pair || condition.left.pair_name === pair,
    );
    const start = Number(query.offset) || 0;
    const end = start + (Number(query.limit) || PAGE_SIZE);
    return { items: found.slice(start, end), next_offset: end < found.length ? end : 0 };
  }),
];
