/** @jest-environment node */
import { isSoundBook, isSoundTicker, isSoundTrade, withSoundEntries } from './soundEntries';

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
  const batch = [{ data: [...damaged, sound] }, { data: damaged }, { data: [] }];
  expect(withSoundEntries(batch, isSound)).toEqual([{ data: [sound] }, { data: [] }]);
});
