import { imageAddress } from './images';

const assetCarousel = (variant: string, title: string, fields = {}) => ({
  _key: `carousel-${variant}`,
  kind: 'AssetCarousel',
  variant,
  title,
  ...fields,
});

const featured = (...items: { _key: string }[]) => ({
  _key: 'featured',
  kind: 'Featured',
  title: 'Featured',
  hide_title: true,
  size: 'default',
  items,
});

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

const earnItem = basicItem(
  'weekly-rewards',
  'Rewards every week',
  'Choose a coin, keep it here and collect.',
  'vorlan://earn',
  'See the rates',
);
const stocksItem = basicItem(
  'stocks-by-the-slice',
  'Stocks by the slice',
  'Own a part of a share from 1 dollar.',
  'vorlan://explore/stock',
  'Browse stocks',
);

/** The sections of each explore tab; a tab that is missing here shows the app's own. */
export const exploreTabs = [
  {
    tab: 'all',
    sections: [
      featured(earnItem, stocksItem),
      assetCarousel('mostPopular', 'Most popular'),
      {
        _key: 'spotlights',
        kind: 'SpotlightCarousel',
        title: 'In the spotlight',
        items: [
          { _key: 'hot', variant: 'hot', title: 'Moving today' },
          { _key: 'bought', variant: 'bought', title: 'Bought the most' },
          {
            _key: 'editors',
            variant: 'custom',
            title: 'Networks to know',
            assets: ['ETH', 'SOL', 'ADA'].map((asset) => ({ asset, asset_class: 'currency' })),
          },
        ],
      },
    ],
  },
  {
    tab: 'crypto',
    sections: [
      featured(earnItem),
      assetCarousel('topGainers', 'Top gainers'),
      assetCarousel('recentlyListed', 'New here', { section_view_limit: 6 }),
      { _key: 'categories', kind: 'Categories', title: 'Categories' },
    ],
  },
  {
    tab: 'stock',
    sections: [
      featured(stocksItem),
      assetCarousel('mostPopular', 'Most popular', {
        conditional_rules: [{ policy: 'whitelist', rule: 'equitiesEnabled' }],
      }),
      { _key: 'categories', kind: 'Categories', title: 'Sectors' },
      { _key: 'ipos', kind: 'UpcomingIpos', title: 'Coming to the market', draft: true },
    ],
  },
];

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
export const screens = [
  {
    id: 'More',
    content_items: [
      featured(earnItem),
      {
        _key: 'apps',
        kind: 'Cards',
        title: 'Our other apps',
        items: [
          { _key: 'pro', type: 'appCard', card: 'MoreProCard' },
          { _key: 'bixo', type: 'appCard', card: 'MoreBixoCard' },
        ],
      },
    ],
  },
  { id: 'UpcomingIPOs', content_items: [featured(stocksItem)] },
];
