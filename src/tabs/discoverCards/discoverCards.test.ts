/*
 * Checks the logic of the discover cards without rendering any: when all count as empty, which
 * entries are taken, which links a simple card may carry, and which assets a list of trades comes
 * down to. The first test changes observables that live as long as their module.
 */
import { readSimpleCard } from './cards/CmsSimpleCard';
import { allCardsEmpty$, setCardEmpty, setCarouselDisabled, setCmsCardTypes } from './emptiness';
import { getUniqueAssets, type TradeLegs } from './rules/uniqueAssets';
import { getCardEntries } from './useGetDiscoverabilityCards';

test('all cards are empty once every listed custom card has said so', () => {
  // The steps build on each other, so their order matters. An empty list isn't empty cards, hence
  // false; a lone simple card is filtered out, and `every` on nothing is true. After that both
  // listed cards must report, and a disabled carousel overrides them.
  const steps = [
    () => setCmsCardTypes([]),
    () => setCmsCardTypes(['simpleCard']),
    () => setCmsCardTypes(['earn', 'referrals']),
    () => setCardEmpty('earn', true),
    () => setCardEmpty('referrals', true),
    () => setCardEmpty('earn', false),
    () => setCarouselDisabled(true),
  ];
  const seen = steps.map((step) => {
    step();
    return allCardsEmpty$.get();
  });
  expect(seen).toEqual([false, true, false, false, true, false, true]);
});

test('the entries are those of the document of discover cards, wherever it stands', () => {
  const earn = { _key: 'a', type: 'earn' };
  // The null card has to be skipped, and the document isn't the first one.
  const documents = [
    { _type: 'other', cards: [{ _key: 'b', type: 'perps' }] },
    { _type: 'discoverCards', cards: [null as never, earn] },
  ];
  expect(getCardEntries(documents)).toEqual([earn]);
  expect(getCardEntries(documents.slice(0, 1))).toEqual([]);
});

test.each([
  ['vorlan://portfolio', true],
  ['javascript:alert(1)', false],
  ['https://elsewhere.example', false],
  [undefined, false],
])('a simple card with the link %s is shown: %s', (link, isShown) => {
  const card = readSimpleCard({ _key: 'a', type: 'simpleCard', title: 'Hello', cta: { link } });
  expect(card !== undefined).toBe(isShown);
});

test('each trade names the asset that it was about, and each asset stands once', () => {
  const leg = (asset: string, asset_class = 'currency') => ({ asset, asset_class });
  const [USD, BTC, ETH] = [leg('USD'), leg('BTC'), leg('ETH')];
  const [bundle, token] = [leg('TOP10', 'bundle'), leg('ALDVx', 'tokenized_asset')];
  const trades = [
    [USD, bundle],
    [BTC, USD],
    [USD, BTC],
    [BTC, token],
    [BTC, ETH],
    [bundle, USD],
  ].map(([spend, receive]) => ({ spend, receive }) as TradeLegs);
  // USD to TOP10 gives the bundle, and BTC counts once though it is both sold and bought for USD.
  // BTC to ALDVx gives the token, BTC to ETH gives ETH, and the last trade repeats the bundle. The
  // order is that of first appearance.
  const isVirtual = (asset: string) => asset === 'BTC' || asset === 'ETH';
  expect(getUniqueAssets(trades, isVirtual)).toEqual([bundle, BTC, token, ETH]);
});
