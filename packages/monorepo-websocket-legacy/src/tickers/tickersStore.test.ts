/*
 * Hand-made batches go through mocked socket clients into the spot and equity stores, and the
 * tests look at what has been stored once the fake clock has passed the buffer time.
 */
import { Subject } from 'rxjs';
import {
  spotV2EquitiesWebsocketClient,
  spotV2WebsocketClient,
} from '../client/spotV2WebsocketClient';
import { WEBSOCKET_BUFFER_TIME } from '../constants';
import { equityTickersStore$, subscribeToEquityTickerSymbol } from './equityTickersStore';
import { subscribeToTickerSymbol, tickersStore$ } from './tickersStore';

jest.useFakeTimers();

test('an absent or empty batch contributes nothing, and later ones still count', () => {
  const batches = new Subject<unknown>();
  jest.spyOn(spotV2WebsocketClient, 'ticker').mockReturnValue(batches as never);
  subscribeToTickerSymbol('BTC/USD');
  const ticker = { symbol: 'BTC/USD', last: 2 };
  // The first two batches have no last message, so the flush timer starts only with the third,
  // which puts its ticker in the buffer.
  for (const batch of [undefined, [], [{ data: [ticker] }]]) batches.next(batch);
  jest.advanceTimersByTime(WEBSOCKET_BUFFER_TIME);
  expect(tickersStore$.tickers.peek()).toEqual({ 'BTC/USD': ticker });
});

test('the prices of a hundred shares are one change for whoever adds them up', () => {
  const batches = new Subject<unknown>();
  // Each call of `ticker` gets this one subject, so a batch reaches all the listeners, whatever
  // symbol they asked for.
  jest.spyOn(spotV2EquitiesWebsocketClient, 'ticker').mockReturnValue(batches as never);
  const symbols = Array.from({ length: 100 }, (_unused, index) => `S${index}/USD`);
  for (const symbol of symbols) subscribeToEquityTickerSymbol(symbol);
  const counts: number[] = [];
  equityTickersStore$.onChange(({ value }) => counts.push(Object.keys(value.tickers).length));
  for (const last of [1, 2]) {
    for (const symbol of symbols)
      batches.next([{ data: [{ symbol, last, is_extended_hours: false }] }]);
    jest.advanceTimersByTime(1000);
  }
  // Two rounds of a hundred separate batches give two changes, and the first already holds all
  // hundred symbols.
  expect(counts).toEqual([100, 100]);
});
