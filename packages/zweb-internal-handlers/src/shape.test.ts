/** @jest-environment node */
import * as shape from './shape';

const account = shape.record({
  state: shape.oneOf<'open'>(),
  holdings: shape.list(shape.record({ amount: shape.decimal })),
  prices: shape.optional(shape.table(shape.nullable(shape.numeric))),
  decimals: shape.optional(shape.places),
});

test.each<[object, string | undefined]>([
  [{ state: 'new to us', more: 1, prices: { BTC: 1.5, ETH: '-2e-8', SOL: null } }, undefined],
  [{ state: undefined }, '.state'],
  [{ holdings: '' }, '.holdings'],
  [{ holdings: [[]] }, '.holdings[0]'],
  ...['', ' 1', '1,5', 'NaN', 'Infinity', '0x10', '9'.repeat(60), 1, null].map(
    (amount): [object, string] => [
      { holdings: [{ amount: '1' }, { amount }] },
      '.holdings[1].amount',
    ],
  ),
  ...[-1, 0.5, 1e300].map((decimals): [object, string] => [{ decimals }, '.decimals']),
  [{ prices: [] }, '.prices'],
  [{ prices: { BTC: true } }, '.prices.*'],
  [{ prices: { BTC: -1e300 } }, '.prices.*'],
])('%j departs from the shape at %s', (changes, misfit) => {
  expect(account.findMisfit({ state: 'open', holdings: [], ...changes })).toBe(misfit);
});

test('a null reads as a missing field, and unknown fields are kept', () => {
  const answer = { state: 'open', holdings: [], prices: null, more: null };
  expect(account.findMisfit(answer)).toBeUndefined();
  expect(answer).toStrictEqual({ state: 'open', holdings: [], more: null });
});

test('an offer that does not fit is taken out of its list', () => {
  const offers = [{ price: '5' }, { price: 'five' }, null];
  expect(shape.fittingList(shape.record({ price: shape.decimal })).findMisfit(offers)).toBe(
    undefined,
  );
  expect(offers).toEqual([{ price: '5' }]);
  expect(shape.fittingList(shape.text).findMisfit({})).toBe('');
});

test('an entry that does not fit matters only if the app uses it', () => {
  const price = shape.record({ price: shape.decimal });
  const prices = shape.listUsing(({ id }) => id === 'ours', price);
  const answer = [{ id: 'ours', price: '5' }, { id: 'theirs' }, null];
  expect(prices.findMisfit(answer)).toBeUndefined();
  expect(answer).toEqual([{ id: 'ours', price: '5' }]);
  expect(prices.findMisfit([{ id: 'ours' }])).toBe('[0].price');
});
