/** @jest-environment node */
import {
  isSoundBook,
  isSoundTicker,
  isSoundTrade,
  withNumbers,
  withSoundEntries,
} from './soundEntries';

const level = { price: 5, qty: 1 };

test.each([
  [
    isSoundTicker,
    { symbol: 'BTC/USD', last: 5 },
    [{ last: null }, { last: '5' }, { last: 1e300 }, { bid: {} }, null],
  ],
  [isSoundTrade, level, [{ price: 5 }, { price: 5, qty: 'wrong' }, 7]],
  [isSoundBook, { bids: [level], asks: [] }, [{ bids: [level] }, { bids: [null], asks: [] }]],
])('%p leaves out what could not be computed with', (isSound, sound, damaged) => {
  // The second message holds nothing sound and so vanishes, while the third was empty from the
  // start, counts as whole and stays. Hence three messages go in and two come out.
  const batch = [{ data: [...damaged, sound] }, { data: damaged }, { data: [] }];
  expect(withSoundEntries(batch, isSound)).toEqual([{ data: [sound] }, { data: [] }]);
});

test('the price of a share may come as text, and without the rest', () => {
  // `'5.5'` turns into 5.5, `change_pct` and `high` are dropped, and `'ABC/USD'` stays text
  // because it makes no number.
  const entry = { symbol: 'ABC/USD', last: '5.5', bid: 5, change_pct: null, high: '' };
  expect(withNumbers(entry)).toEqual({ symbol: 'ABC/USD', last: 5.5, bid: 5 });
});
