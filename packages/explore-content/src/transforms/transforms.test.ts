/*
 * Checks the way from raw content to cards: image addresses, rule parsing, spotlight sections,
 * categories and gradient letters. The content settings are set once for the file, with made-up
 * hosts that the expected addresses refer to. A log sink gathers entries in a shared array, which
 * lets the image tests tell a quiet undefined from a reported one. That array is not cleared
 * between tests, so their order matters.
 */
import { configureContentSdk } from '@frontend/content-sdk';
import { addLogSink, type LogEntry } from '@frontend/logger';
import { transformCryptoCategoriesCmsData, transformStockCategoriesCmsData } from './categories';
import { getCardGradient, sanitiseGradientType } from './gradients';
import { transformImageSource } from './images';
import { parseConditional, type SpotlightRecord, transformSpotlightCmsData } from './spotlight';

configureContentSdk({ assetHost: 'assets.test', vendorAssetHost: 'cdn.vendor.test' });

const entries: LogEntry[] = [];
// The sink stays in place for the whole file. The spotlight test leaves warnings behind because of
// its blank cover address, so tests that expect an empty array have to run before it.
addLogSink((entry) => entries.push(entry));

// The first case covers three changes at once: the vendor's host is swapped regardless of case,
// the protocol becomes https and the blank is encoded, while the query stays. The last two are not
// image sources, so they give undefined without a warning.
test.each([
  ['http://CDN.vendor.test/a b.png?w=2', 'https://assets.test/a%20b.png?w=2'],
  ['http://Assets.test/a.png', 'http://Assets.test/a.png'],
  ['http://other.test/a.png', 'https://other.test/a.png'],
  [{ uri: 'http://cdn.vendor.test/a.png' }, 'https://assets.test/a.png'],
  [undefined, undefined],
  [7, undefined],
])('the image %p is loaded from %s', (source, expected) => {
  expect(transformImageSource(source)).toBe(expected);
  expect(entries).toEqual([]);
});

test('an address that cannot be read is reported', () => {
  expect(transformImageSource('not a url')).toBeUndefined();
  // splice both returns the entries and empties the array, so this expected warning does not leak
  // into later checks.
  expect(entries.splice(0)).toMatchObject([{ logger: 'replaceCdnUrl', message: 'Invalid URL' }]);
});

test('rules are read by position, and only those of the vocabulary', () => {
  // Two of the five entries survive: the empty one, the unknown policy and the unknown rule are
  // dropped. The auth rule stands at position 2, where conditions has nothing, so its list is
  // empty.
  const condition_type = {
    value: ['whitelist, country', '', 'blacklist,auth,extra', 'greylist,auth', 'whitelist,moon'],
  };
  expect(parseConditional({ condition_type, conditions: { value: ['de, fr'] } })).toEqual([
    { policy: 'whitelist', rule: 'country', list: 'de, fr' },
    { policy: 'blacklist', rule: 'auth', list: '' },
  ]);
  expect(parseConditional({})).toEqual([]);
});

const image = { value: { url: 'http://cdn.vendor.test/card.png' } };
/**
 * Some fields are awkward on purpose: "gone" is no known tab, the cover address is blank and the
 * gradient letter is in lower case.
 */
const spotlight: SpotlightRecord = {
  title: { value: 'Movers' },
  subtitle: { value: 'Largest moves today' },
  variant: { value: 'topMovers' },
  asset_type: { value: 'crypto' },
  tabs: { value: ['crypto', 'gone'] },
  card_image: image,
  card_image_web: image,
  cover_image: { value: { url: '' } },
  gradient_type: { value: 'c' },
  section_id: { value: 'movers' },
};
const assets = [{ asset: 'BTC', asset_class: 'currency' }];

test('a filtered spotlight section names its filter, a custom one carries its assets', () => {
  // Assets are supplied here although the variant is not custom, to show that they are not copied
  // to the card.
  const filtered = transformSpotlightCmsData({ ...spotlight, assets: { value: assets } });
  expect(filtered).toMatchObject({
    variation: 'Filtered',
    filterBy: 'topMovers',
    assetType: 'crypto',
    tabs: ['crypto'],
    isDraft: false,
    cardImage: { uri: 'https://assets.test/card.png' },
    coverImage: { uri: undefined },
    gradientImage: getCardGradient('C'),
    titleColor: '#FFFFFF',
  });
  expect(filtered).not.toHaveProperty('assets');

  const custom = { ...spotlight, variant: { value: 'custom' } };
  const card = transformSpotlightCmsData({ ...custom, assets: { value: assets } });
  expect(card).toMatchObject({ variation: 'External', assets });
  expect(card).not.toHaveProperty('filterBy');
  // This record has no assets, so the custom section has nothing to show and makes no card.
  expect(transformSpotlightCmsData(custom)).toBeUndefined();
  expect(transformSpotlightCmsData({ ...spotlight, tabs: undefined })).toBeUndefined();
});

test('categories without their content make no card', () => {
  // The cover image is left out, which must give no image object, unlike a blank address, which
  // gives one whose uri is undefined.
  const stock = {
    field_consumer_title: 'Energy',
    field_consumer_description: 'Oil, gas and wind',
    field_consumer_gradient_type: 'B',
    field_consumer_sector_name: 'energy',
    field_consumer_card_image: { asset: { sanityUrl: 'http://cdn.vendor.test/e.png' } },
  };
  expect(transformStockCategoriesCmsData(stock)).toMatchObject({
    categoryName: 'energy',
    cardImage: { uri: 'https://assets.test/e.png' },
    coverImage: undefined,
  });
  // An empty description is treated like an absent one.
  expect(
    transformStockCategoriesCmsData({ ...stock, field_consumer_description: '' }),
  ).toBeUndefined();

  const cms_data = {
    consumer_name: 'Layer 1',
    short_desc: 'Base networks',
    card_image: image.value,
    cover_image: image.value,
    gradient_type: 'A',
  };
  // The record has no top_gainers, so userHubAssets falls back to an empty list.
  expect(transformCryptoCategoriesCmsData({ category: 'layer-1', cms_data })).toMatchObject({
    categoryName: 'layer-1',
    assets: [],
    userHubAssets: [],
  });
  expect(transformCryptoCategoriesCmsData({ category: 'layer-1' })).toBeUndefined();
});

test.each([
  ['c', 'C'],
  ['Z', 'A'],
  ['', 'A'],
  [undefined, 'A'],
])('the gradient %p counts as %s', (text, letter) => {
  // Case is ignored, and a letter outside the set, an empty text and undefined all end at "A".
  expect(sanitiseGradientType(text)).toBe(letter);
});
