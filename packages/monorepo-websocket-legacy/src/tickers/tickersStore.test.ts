import { Subject } from 'rxjs';
import { spotV2WebsocketClient } from '../client/spotV2WebsocketClient';
import { WEBSOCKET_BUFFER_TIME } from '../constants';
import { subscribeToTickerSymbol, tickersStore$ } from './tickersStore';

jest.useFakeTimers();

test('an absent or empty batch contributes nothing, and later ones still count', () => {
  const batches = new Subject<unknown>();
  jest.spyOn(spotV2WebsocketClient, 'ticker').mockReturnValue(batches as never);
  subscribeToTickerSymbol('BTC/USD');
  const ticker = { symbol: 'BTC/USD', last: 2 };
  for (const batch of [undefined, [], [{ data: [ticker] }]]) batches.next(batch);
  jest.advanceTimersByTime(WEBSOCKET_BUFFER_TIME);
  expect(tickersStore$.tickers.peek()).toEqual({ 'BTC/USD': ticker });
});
