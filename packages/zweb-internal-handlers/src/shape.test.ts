/** @jest-environment node */
import * as shape from './shape';

/**
 * `prices` and `decimals` are optional as "none", so an unreadable value in them refuses the
 * record. As "unknown" they would be dropped, and the rows below would find no misfit there.
 */
const account = shape.record({
  state: shape.oneOf<'open'>(),
  holdings: shape.completeList(shape.record({ amount: shape.decimal })),
  prices: shape.optional(shape.completeTable(shape.nullable(shape.numeric)), 'none'),
  decimals: shape.optional(shape.places, 'none'),
});

// The first row shows what passes: an unlisted state, an extra field, an exponent and a null
// price. Sixty nines are well-formed decimal text but lie beyond the 1e30 limit, and 1e300 is an
// integer but more than 20 places.
test.each<[object, string | undefined]>([
  [{ state: 'new to us', more: 1, prices: { BTC: 1.5, ETH: '-2e-8', SOL: null } }, undefined],
  [{ state: undefined }, '.state'],
  [{ holdings: '' }, '.holdings'],
  [{ holdings: [[]] }, '.holdings[0]'],
  ...['', ' 1', '1,5', 'NaN', 'Infinity', '0x10', '9'.repeat(60), true, null].map(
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
  // The changes are spread last, so each row spoils an otherwise fitting account, and `state:
  // undefined` really replaces "open".
  expect(shape.findMisfit(account, { state: 'open', holdings: [], ...changes })).toBe(misfit);
});

test('a null reads as a missing field, and unknown fields are kept', () => {
  const answer = { state: 'open', holdings: [], prices: null, more: null };
  expect(shape.findMisfit(account, answer)).toBeUndefined();
  // Strict, because `toEqual` would also accept a `prices` key that is still there and holds
  // `undefined`.
  expect(answer).toStrictEqual({ state: 'open', holdings: [], more: null });
});

test('a list that is null is empty, unless it may be null', () => {
  const orders = shape.series(shape.record({ time: shape.number }));
  // `nullable` tries the exact null first, so the value fits before the list's conversion could
  // make it `[]`.
  const lists = shape.record({ orders, closed: shape.nullable(orders) });
  const answer = { orders: null, closed: null };
  expect(shape.findMisfit(lists, answer)).toBeUndefined();
  expect(answer).toEqual({ orders: [], closed: null });
});

test('a figure reads the same as a number and as text', () => {
  const level = shape.record({ points: shape.number, price: shape.decimal, id: shape.text });
  const answer = { points: '560', price: 12.5, id: 7 };
  expect(shape.findMisfit(level, answer)).toBeUndefined();
  expect(answer).toEqual({ points: 560, price: '12.5', id: '7' });
  // "many" is no decimal text, so there is nothing to convert it to and the misfit stands.
  expect(shape.findMisfit(level, { points: 'many', price: 1, id: 7 })).toBe('.points');
});

const offer = shape.record({ price: shape.decimal, note: shape.optional(shape.text) });
const isOurs = ({ id }: Record<string, unknown>) => id === 'ours';

// The last two columns are the misfit and what is left of the answer. A refused list keeps its
// entries, as `[{}]` shows: they are taken out only after all have been read. `isOurs` changes the
// outcome for `{}`: without it the list is unreadable, with it the entry is foreign and the list
// is empty.
test.each<[string, shape.Shape<unknown>, unknown, string | undefined, unknown]>([
  [
    'leaves it out alone',
    shape.list(offer),
    [{ price: '5' }, {}, null],
    undefined,
    [{ price: '5' }],
  ],
  ['is unreadable where nothing fits', shape.list(offer), [{}], '[0].price', [{}]],
  ['is empty where only others’ are left', shape.list(offer, isOurs), [{}], undefined, []],
  [
    'is refused if it has to be whole',
    shape.completeList(offer),
    [{ price: '5' }, {}],
    '[1].price',
    undefined,
  ],
  [
    'is refused if one of ours does not fit',
    shape.completeList(offer, isOurs),
    [{ price: '5' }, { id: 'ours' }],
    '[1].price',
    undefined,
  ],
  [
    'of names does the same',
    shape.table(offer),
    { a: { price: '5' }, b: 1 },
    undefined,
    { a: { price: '5' } },
  ],
])('a list with an entry that does not fit %s', (_, entries, answer, misfit, rest) => {
  expect(shape.findMisfit(entries, answer)).toBe(misfit);
  // Rows without a remainder check the refusal alone.
  if (rest) expect(answer).toEqual(rest);
});

test('a chart begins with its earliest moment, whatever order they come in', () => {
  const prices = shape.series(shape.record({ time: shape.number, close: shape.decimal }));
  // The entry at 20 has no `close` and is taken out; "4" becomes 4, and then the sort puts it
  // before 30.
  const answer = [{ time: 30, close: 3 }, { time: '4', close: '1' }, { time: 20 }];
  expect(shape.findMisfit(prices, answer)).toBeUndefined();
  expect(answer).toEqual([
    { time: 4, close: '1' },
    { time: 30, close: '3' },
  ]);
});

test('a record whose list is added up tells where an entry of ours is missing', () => {
  const wallet = shape.summed(shape.record({ coins: shape.list(offer, isOurs) }));
  // Reading changes the answer in place, so the helper returns the same object that it passed in.
  const read = (...coins: object[]) => {
    const answer = { coins };
    expect(shape.findMisfit(wallet, answer)).toBeUndefined();
    return answer;
  };
  // Shared by the answers and the expectations. Its price is already text; a number would be
  // converted in place, and the expected value would change along with it.
  const coin = { price: '5' };
  expect(read(coin, { id: 'theirs' })).toEqual({ coins: [coin] });
  expect(read(coin, { id: 'ours' })).toEqual({ coins: [coin], isIncomplete: true });

  // What is done without as a whole leaves no gap in the list beside it.
  const aside = shape.optional(shape.record({ offers: shape.list(offer), id: shape.text }));
  // `offers` is read first and does have a gap, but then `id` is missing, which refuses the whole
  // of `aside`. It is deleted, and the gap found inside goes with it.
  const withAside = { coins: [coin], aside: { offers: [coin, {}] } };
  const both = shape.summed(shape.record({ coins: shape.list(offer), aside }));
  expect(shape.findMisfit(both, withAside)).toBeUndefined();
  expect(withAside).toEqual({ coins: [coin] });

  // A gap counts only for the list that lost the entry. `lists` keeps its one entry, so the outer
  // record isn't marked although `offers` inside is shorter.
  const inner = shape.list(shape.record({ offers: shape.list(offer) }));
  const answer = { lists: [{ offers: [coin, {}] }] };
  expect(shape.findMisfit(shape.summed(shape.record({ lists: inner })), answer)).toBeUndefined();
  expect(answer).toEqual({ lists: [{ offers: [coin] }] });
});

// The last two columns are the results for an empty text and for "much", in that order.
test.each<[shape.Absence, unknown, unknown]>([
  ['unknown', {}, {}],
  ['none', {}, '.fee'],
  ['free', '.fee', '.fee'],
])(
  'where a missing field tells "%s", an empty one reads as %j, an odd one as %j',
  (absence, ...rest) => {
    const quote = shape.record({ fee: shape.optional(shape.decimal, absence) });
    const read = (fee: unknown) => {
      const answer = { fee };
      return shape.findMisfit(quote, answer) ?? answer;
    };
    // The first two results hold for every kind of absence: `undefined` and null always read as
    // missing.
    expect([undefined, null, '', 'much'].map(read)).toEqual([{}, {}, ...rest]);
  },
);

test('what may be missing at any time costs nothing, and has its default', () => {
  const quote = shape.record({
    spread: shape.optional(shape.decimal),
    note: shape.optional(shape.decimal),
    legs: shape.list(offer),
  });
  const answer = { spread: 'wide', note: '', legs: [{ price: '1', note: [] }, {}] };
  const places: string[] = [];
  const misfit = shape.findMisfit(quote, answer, (ways) => places.push(...ways));
  expect(misfit).toBeUndefined();
  expect(answer).toEqual({ legs: [{ price: '1' }] });
  // The empty `note` isn't reported, since it counts as missing rather than unreadable. Ways keep
  // the index that an entry had on arrival, so `.legs[1]` is named although it has been taken out.
  expect(places).toEqual(['.spread', '.legs[0].note', '.legs[1].price']);

  // The default of 8 stands in for a missing, an empty and an unreadable value alike; only the
  // readable 2 is kept.
  const coin = shape.record({ decimals: shape.optional(shape.places, 'unknown', 8) });
  const coins = [{}, { decimals: '' }, { decimals: 'two' }, { decimals: 2 }];
  expect(shape.findMisfit(shape.list(coin), coins)).toBeUndefined();
  expect(coins.map(({ decimals }) => decimals)).toEqual([8, 8, 8, 2]);
});
