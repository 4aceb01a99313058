/*
 * Supplies the spotlight cards of the older explore tab and the screens that are laid out as a
 * whole. The spotlights are written out in full, while the UpcomingIPOs screen is assembled by
 * small builders: an item is made first, then wrapped in a featured section.
 */
import { imageAddress } from './images';
import { moreScreen } from './moreScreen';

/**
 * The section key is fixed, so a second featured section on the same screen would need another
 * key.
 */
const featured = (...items: { _key: string }[]) => ({
  _key: 'featured',
  kind: 'Featured',
  title: 'Featured',
  hide_title: true,
  size: 'default',
  items,
});

/**
 * The key doubles as the name of the picture, so changing one changes the other.
 */
const basicItem = (
  _key: string,
  title: string,
  description: string,
  link: string,
  text: string,
) => ({
  _key,
  type: 'basic',
  title,
  description,
  image: imageAddress(_key),
  left_cta: { text, link },
});

/**
 * The rule is added after the spread because basicItem sets none; without it the item would carry
 * no condition on equitiesEnabled.
 */
const stocksItem = {
  ...basicItem(
    'stocks-by-the-slice',
    'Stocks by the slice',
    'Own a part of a share from 1 dollar.',
    'vorlan://explore/stock',
    'Browse stocks',
  ),
  conditional_rules: [{ policy: 'whitelist', rule: 'equitiesEnabled' }],
};

/** The cards of the older explore tab, whose rules travel as lists of texts. */
export const exploreSpotlights = [
  {
    section_id: 'movers',
    uuid: 'b3c1f0de-movers',
    title: 'Movers of the day',
    subtitle: 'The largest moves since midnight',
    variant: 'topMovers',
    asset_type: 'crypto',
    tabs: ['all', 'crypto'],
    draft: false,
    card_image: { url: imageAddress('movers') },
    card_image_web: { url: imageAddress('movers-web') },
    cover_image: { url: imageAddress('movers-wide') },
    gradient_type: 'A',
    condition_type: [],
    conditions: [],
  },
  {
    section_id: 'dollar-coins',
    uuid: 'b3c1f0de-dollar-coins',
    title: 'Digital dollars',
    subtitle: 'Coins that follow the dollar',
    variant: 'custom',
    tabs: ['all', 'crypto'],
    assets: ['USDC', 'USDG'].map((asset) => ({ asset, asset_class: 'currency' })),
    draft: false,
    card_image: { url: imageAddress('dollars') },
    card_image_web: { url: imageAddress('dollars-web') },
    cover_image: { url: imageAddress('dollars-wide') },
    gradient_type: 'D',
    condition_type: ['blacklist,country'],
    conditions: ['ca, jp'],
  },
];

/** Screens that editors lay out as a whole. */
export const screens = [moreScreen, { id: 'UpcomingIPOs', content_items: [featured(stocksItem)] }];
