/*
 * Sends ticker messages for many symbols through the router into the ticker store and counts the
 * store's change calls.
 */
import { equityTickersStore$ } from '../tickers/equityTickersStore';
import { createMessageRouter } from './messageRouter';

jest.useFakeTimers();

test('a hundred prices that arrive together are one change for whoever adds them up', () => {
  const router = createMessageRouter();
  const symbols = Array.from({ length: 100 }, (_unused, index) => `S${index}/USD`);
  // One listener per symbol, so the router splits each message into 100 parts.
  for (const symbol of symbols) {
    router.listen('ticker', [symbol], ([message]) => {
      equityTickersStore$.tickers[symbol]?.set(message?.data[0] as never);
    });
  }
  const onChange = jest.fn(() => Object.keys(equityTickersStore$.tickers.peek()).length);
  equityTickersStore$.onChange(onChange);
  // The second round changes tickers that already exist.
  for (const last of [1, 2]) {
    const data = symbols.map((symbol) => ({ symbol, last }));
    router.route({ channel: 'ticker', type: 'update', data });
    jest.runAllTimers();
  }
  // One call per round, and each already sees all 100 tickers.
  expect(onChange.mock.results.map(({ value }) => value)).toEqual([100, 100]);
});
