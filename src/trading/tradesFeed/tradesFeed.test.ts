/** @jest-environment node */
import type { SpotV2Trade } from '@frontend/monorepo-websocket-legacy';
import { updateTrades } from '../../markets/markets/tradesFeed';
import { getSentiment } from './sentiment';
import { feedTradesByAssetSelector, MAX_TRADES, websocketReducer } from './websocketSlice';

/**
 * The id doubles as the time in seconds, so a higher id is newer unless a test says otherwise.
 * Each trade costs 2 × 10 = 20.
 */
const trade = (id: number, second = id, more: Partial<SpotV2Trade> = {}): SpotV2Trade => ({
  symbol: 'BTC/USD',
  side: 'buy',
  qty: 2,
  price: 10,
  timestamp: new Date(second * 1000).toISOString(),
  trade_id: id,
  ...more,
});

/**
 * Goes through the real action, reducer and selector. The order of the messages is the order of
 * arrival.
 */
const feedOf = (messages: SpotV2Trade[], assetName = 'BTC') =>
  feedTradesByAssetSelector(
    { websocket: websocketReducer(undefined, updateTrades(messages)) },
    { assetName },
  );

// In the third case trade 1 comes at second 9 and again at second 1. The later time wins, which
// puts it ahead of trade 2.
test.each([
  ['the newest first', [trade(1), trade(3), trade(2)], [3, 2, 1]],
  ['a later arrival before its equal in time', [trade(1, 5), trade(2, 5)], [2, 1]],
  ['a repeated trade once, at its later time', [trade(1, 9), trade(2), trade(1, 1)], [1, 2]],
  [
    'nothing of half a symbol',
    [trade(1, 1, { symbol: 'BTC' }), trade(2, 2, { symbol: '/USD' })],
    [],
  ],
])('the feed holds %s', (_what, messages, ids) => {
  expect(feedOf(messages).map(({ id }) => id)).toEqual(ids);
});

test('a full feed drops its oldest trade, and takes no older one', () => {
  // Ids 10 to 80 are one too many, so 10 drops out and 11 is the last.
  const many = Array.from({ length: MAX_TRADES + 1 }, (_unused, index) => trade(index + 10));
  const feed = feedOf([...many, trade(1)]);
  expect([feed.length, feed.at(-1)?.id]).toEqual([MAX_TRADES, 11]);
});

test('the mood weighs trades in one currency, and leaves out those without a rate', () => {
  const rates: Record<string, number> = { USD: 1, EUR: 3 };
  const sale = (id: number, symbol: string) => trade(id, id, { symbol, side: 'sell' });
  const feed = feedOf(
    [trade(1, 1, { symbol: 'DOT/USD' }), sale(2, 'DOT/EUR'), sale(3, 'DOT/JPY')],
    'DOT',
  );
  // The buy is worth 20 × 1 and the EUR sale 20 × 3, so buying is 20 / 80 = 0.25. The JPY sale has
  // no rate and isn't counted.
  const rated = feed.map((one) => ({ ...one, rate: rates[one.costCurrency] }));
  expect(getSentiment(rated)).toEqual({ buying: 0.25, mood: 'MORE_SELLING', count: 2 });
  expect(getSentiment([])).toBeUndefined();
});
