/** @jest-environment node */
import { serveSandbox } from '../../testing/serveSandbox';

const sandbox = serveSandbox();

// Puts the real Date.now back, so that a clock fixed in one test does not reach the next.
afterEach(() => jest.restoreAllMocks());

test('a new world opens with the same prices, which then move on and leave their history', async () => {
  // Cut to a whole second, because history points fall on whole seconds and the last must match
  // the ticker exactly.
  const start = Date.now() - (Date.now() % 1000);
  const clock = jest.spyOn(Date, 'now').mockReturnValue(start);
  const client = sandbox.connect();
  // Reads the price in three ways and expects them to agree, then returns the three closes, oldest
  // first.
  const read = async () => {
    const [tickers, history, rates] = await Promise.all([
      client.call('GET /markets/tickers', { query: { pairs: ['BTC/USD'] } }),
      client.call('GET /markets/BTCUSD/ticker/history', { query: { interval: 1, count: 3 } }),
      client.call('GET /markets/assets/rates', {
        query: { base: [{ name: 'BTC' }], quote: [{ name: 'USD' }] },
      }),
    ]);
    const closes = history.result.data.map(({ close }: { close: string }) => close);
    expect(closes.at(-1)).toBe(tickers.result.data['BTC/USD'].last);
    expect(rates.result).toEqual([{ base: 'BTC', quote: 'USD', rate: closes.at(-1) }]);
    return closes;
  };

  await client.call('POST /sandbox/reset');
  const opening = await read();
  // One interval later the window moves by one point: the old second and third closes become the
  // first and second, and only the last is new.
  clock.mockReturnValue(start + 60_000);
  const later = await read();
  expect(later.slice(0, 2)).toEqual(opening.slice(1));
  expect(later[2]).not.toBe(later[1]);

  // A reset at another hour must give the same opening, so prices may depend on the time since the
  // world's start but not on the date.
  clock.mockReturnValue(start + 3_600_000);
  await client.call('POST /sandbox/reset');
  expect(await read()).toEqual(opening);
});

test('equities are found by text, kind and page, the largest first', async () => {
  const find = async (query: object) => {
    const { result } = await sandbox.connect().call('GET /markets/all/equities', {
      query: { sort_by: 'market_cap', ...query },
    });
    return result.data.map(({ symbol }: { symbol: string }) => symbol);
  };
  // Ten stocks fit on the default page, so this full list can serve to check the smaller page
  // below.
  const stocks = await find({ subclass: 'stock' });
  expect(stocks).toHaveLength(10);
  expect(stocks[0]).toBe('QTRA');
  expect(await find({ subclass: 'stock', page: 2, page_size: 4 })).toEqual(stocks.slice(4, 8));
  // The text does not occur in the symbol, so this match has to come through the name.
  expect(await find({ search: 'lumeno' })).toEqual(['LMNO']);
  expect(await find({ subclass: 'etf' })).toEqual(['WBRD', 'GRNB']);
});

const closeMarket = (isClosed: boolean) =>
  sandbox.control('stockMarket', { state: isClosed ? 'closed' : 'open' });
const halt = (halted: boolean) => sandbox.control('haltStock', { asset: 'ALDV', halted });

test.each([
  ['the market is closed', closeMarket],
  ['it is halted', halt],
])('a stock’s price stands still while %s', async (_case, pause) => {
  const priceOf = async (name: string) => {
    const { result } = await sandbox.connect().call('GET /markets/assets/rates', {
      query: { base: [{ name }], quote: [{ name: 'USD' }] },
    });
    return result[0].rate;
  };
  // Paused before the first reading, or the price could still move between the two.
  await pause(true);
  const [stock, coin] = [await priceOf('ALDV'), await priceOf('BTC')];
  await sandbox.advanceClock(10 * 3_600_000);
  // The tokenized share has to stand still with the stock it follows.
  expect([await priceOf('ALDV'), await priceOf('ALDVx')]).toEqual([stock, stock]);
  // The coin shows that the clock did move, without which a still stock would prove nothing.
  expect(await priceOf('BTC')).not.toBe(coin);
  await pause(false);
  await sandbox.advanceClock(1000);
  expect(await priceOf('ALDV')).not.toBe(stock);
});
