/** @jest-environment node */
import { createSelectGlintCards } from './feed';

/**
 * The only asset that the selector knows in these tests; 'NEW' below stands for one it doesn't
 * know.
 */
const BTC = { asset: 'BTC' };
const select = (glint: unknown) => createSelectGlintCards({ BTC })({ data: { result: { glint } } });
/**
 * `ctas` and `card_id` are loosely typed so that a test can pass values the schema refuses.
 */
const card = (ctas: unknown[], card_id: unknown = 1) => ({
  card_id,
  card_type: 'news',
  card_content: { title: 'Title', content: 'Text', ctas },
  generated_at: 'then',
});
const of = (id: string, asset: string) => ({ id, params: { asset } });

// The second row shows that priority beats position: 'asset_buy' wins although 'watchlist' comes
// first. 'custom_order' is valid without an asset, but is dropped when it names an unknown one.
// 'constructor' guards against keys that a plain object inherits. In the row before the last,
// 'asset_buy' lacks its asset, which fails the whole card, valid 'explore' included.
test.each([
  [[{ id: 'deposit' }, of('asset_details', 'BTC')], { type: 'asset_details', asset: BTC }],
  [[of('watchlist', 'BTC'), of('asset_buy', 'BTC')], { type: 'asset_buy', asset: BTC }],
  [[{ id: 'explore' }, { id: 'deposit' }], { type: 'deposit' }],
  [[of('asset_buy', 'NEW'), { id: 'explore' }], { type: 'explore' }],
  [[of('auto_earn', 'BTC')], { type: 'auto_earn' }],
  [[{ id: 'custom_order' }], { type: 'custom_order' }],
  [[of('custom_order', 'NEW')], undefined],
  [[of('asset_buy', 'constructor')], undefined],
  [[{ id: 'asset_buy' }, { id: 'explore' }], undefined],
  [[], undefined],
])('the calls to action %j become %j', (ctas, cta) => {
  expect(select({ generated_at: 'now', cards: [card(ctas)] })?.cards[0]?.cta).toEqual(cta);
});

// Ids are read as numbers, so '0012' becomes '12', while 'one' gives NaN and costs the card its
// place.
test('a damaged card is left out and the others stay, in their order', () => {
  const ctas = [{ id: 'explore' }];
  const cards = [card(ctas, '0012'), null, card(ctas, 'one'), card(ctas, ''), card(ctas, 3)];
  expect(select({ generated_at: 'now', cards })?.cards.map(({ id }) => id)).toEqual([
    '12',
    '0',
    '3',
  ]);
});

// Cards that are missing make an empty feed, but `null` in their place makes the body invalid, as
// does a missing time.
test.each([
  [{ generated_at: 'now' }, { generatedAt: 'now', cards: [] }],
  [{ generated_at: 'now', cards: null }, null],
  [{ cards: [] }, null],
  [undefined, null],
])('the body %j is the feed %j', (glint, feed) => expect(select(glint)).toEqual(feed));
