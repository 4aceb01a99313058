/*
 * Describes the explore screen tab by tab, as ordered sections filled with cards. Small builders
 * make rules, links, cards and sections; the named cards and sections come next, and the tab list
 * at the end combines them. Several are shared between tabs, so editing one changes each tab that
 * uses it. Where a tab needs a variant, it spreads the shared object into a new one and leaves the
 * original as it was.
 */
import { airdrops } from './airdrops';
import { IMAGE_FOLDER, imageAddress } from './images';

/**
 * Takes only a rule name, unlike the helper in discoverCards.ts, which also accepts extra fields
 * such as countries.
 */
const whitelist = (rule: string) => ({ policy: 'whitelist', rule });
/**
 * The counterpart of whitelist; firstSteps combines the two, with auth whitelisted and has_traded
 * blacklisted.
 */
const blacklist = (rule: string) => ({ policy: 'blacklist', rule });

/** A card goes by the name of its pictures; the wide ones are for compact sections. */
const card = (type: string, _key: string, title: string, description: string, fields = {}) => ({
  _key,
  type,
  title,
  description,
  image: imageAddress(_key),
  image_wide: imageAddress(`${_key}-wide`),
  ...fields,
});
/**
 * Takes the path without the app's scheme, which is put in front here: 'earn' becomes a deep link
 * to earn. The result is meant to be spread into the card's fields, or passed as them when a card
 * needs nothing else.
 */
const leadsTo = (link: string, text: string) => ({ left_cta: { text, link: `vorlan://${link}` } });

/**
 * The film address is put together from IMAGE_FOLDER because imageAddress would append .jpg. It
 * has to begin with that folder, since the routes replace exactly this prefix with the address
 * under which the request came in.
 */
const weeklyBuys = card(
  'video',
  'weekly-buys',
  'A little every week',
  'Twelve seconds on why the moment matters less than the habit.',
  { video: `${IMAGE_FOLDER}weekly-buys.mp4`, ...leadsTo('asset/BTC', 'Start with bitcoin') },
);
const weeklyRewards = card(
  'basic',
  'weekly-rewards',
  'Rewards every week',
  'Turn on Auto Earn, hold a coin and collect.',
  leadsTo('earn', 'See the rates'),
);
/**
 * Has two buttons, so it writes both out with the full scheme instead of using leadsTo, which
 * makes only the left one.
 */
const firstSteps = card('double', 'first-steps', 'Make a start', 'A small amount is enough.', {
  left_cta: { text: 'Deposit', link: 'vorlan://deposit' },
  right_cta: { text: 'See bundles', link: 'vorlan://explore/bundle' },
  conditional_rules: [whitelist('auth'), blacklist('has_traded')],
});
/**
 * Appears on the all, stock and etf tabs, with its equitiesEnabled rule travelling along.
 */
const slices = card(
  'basic',
  'stocks-by-the-slice',
  'Stocks by the slice',
  'Own a part of a share from 1 dollar.',
  {
    ...leadsTo('explore/stock', 'Browse stocks'),
    conditional_rules: [whitelist('equitiesEnabled')],
  },
);
/**
 * Embeds the first campaign and copies its deadline to the card itself. If the list were empty,
 * both would be undefined and JSON.stringify would leave them out. The key matches the picture
 * name of that campaign's banner, so both show the same image.
 */
const springDrop = card(
  'airdrop',
  'airdrop-spring',
  'Share 20,000 USDG',
  'Trade SOL, and a part of it is yours.',
  {
    ...leadsTo('airdrop/USDG', 'See the drop'),
    airdrop: airdrops[0],
    deadline: airdrops[0]?.deadline,
    conditional_rules: [whitelist('auth')],
  },
);
/**
 * Names its asset in a field of its own instead of carrying a button.
 */
const quantara = card('asset', 'quantara', 'The chips behind the boom', 'Our stock of the week.', {
  asset: { asset: 'QTRA', asset_class: 'equity' },
});
const allInOne = card(
  'basic',
  'all-in-one',
  'Many coins, one buy',
  'A bundle spreads your money, and keeps it spread.',
  leadsTo('bundle/TOP10', 'Open Top 10'),
);
/**
 * The key picks the pictures buy-again and buy-again-wide, so it can't be changed to suit the text
 * alone.
 */
const buyAgain = card(
  'single',
  'buy-again',
  'Borrow, don’t sell',
  'Get cash against your coins, and keep them.',
  { ...leadsTo('borrow', 'See how'), conditional_rules: [whitelist('auth')] },
);
const bothWays = card(
  'basic',
  'price-both-ways',
  'Up or down, you choose',
  'Futures follow a price both ways. Losses can be as quick as gains.',
  leadsTo('asset/BTC', 'Look at bitcoin'),
);
/**
 * The image given here replaces the one that card derives from the key, because the fields are
 * spread last. The wide picture is still on-chain-wide.
 */
const onChain = card(
  'basic',
  'on-chain',
  'Before the exchanges list them',
  'Tokens trade on public networks first. Few of them last.',
  {
    ...leadsTo('token/token-lumo', 'Look at Lumo'),
    image: imageAddress('connected-chains'),
    conditional_rules: [whitelist('auth')],
  },
);
const allNight = card(
  'basic',
  'tokenized-night',
  'The market that never sleeps',
  'Tokenized stocks trade at night and at weekends too.',
  leadsTo('asset/QTRAx', 'Look at Quantara'),
);
const worldMoney = card(
  'basic',
  'world-money',
  'Money of the world',
  'Hold euros, pounds and francs beside your dollars.',
  leadsTo('asset/EUR', 'Look at the euro'),
);

/**
 * Every call gives the same key. The crypto tab uses two of these sections, so it renames the
 * second to on-chain to keep the keys apart.
 */
const featured = (items: readonly { _key: string }[], size = 'default') => ({
  _key: 'featured',
  kind: 'Featured',
  title: 'Featured',
  hide_title: true,
  size,
  items,
});

/** A title shows only once there is a subtitle, which heads the whole list. */
const section = (kind: string, variant: string, title: string, subtitle: string, fields = {}) => ({
  _key: `${kind}-${variant}`,
  kind,
  variant,
  title,
  subtitle,
  ...fields,
});

/**
 * The variant is also the key, so a carousel can hold each variant once. The custom one names its
 * assets in the extra fields.
 */
const spotlight = (variant: string, title: string, subtitle: string, fields = {}) => ({
  _key: variant,
  variant,
  title,
  subtitle,
  ...fields,
});

/**
 * Key and section_id are fixed, which is enough as long as a tab has no more than one such
 * carousel.
 */
const spotlights = (items: readonly { _key: string }[]) => ({
  _key: 'spotlights',
  section_id: 20,
  kind: 'SpotlightCarousel',
  title: 'In the spotlight',
  items,
});

/**
 * Its key becomes AssetCarousel-mostPopular, distinct from the AssetGrid-mostPopular of the forex
 * tab. The stock tab adds a rule to a copy, so the other tabs show this section without one.
 */
const popular = section('AssetCarousel', 'mostPopular', 'Most popular', 'The largest first.');
/**
 * The section_id goes in through the extra fields and stays on the stock tab's copy as well.
 */
const gainers = section(
  'AssetCarousel',
  'gainers',
  'Top gainers',
  'Up today, the biggest rise first.',
  { section_id: 12 },
);
/**
 * Written by hand, as it has neither the variant nor the subtitle that section asks for.
 */
const predictions = { _key: 'predictions', kind: 'Predictions', title: 'Where next?' };
/**
 * Carries no title at all, only a key and a kind, and stands on both the all and the stock tab.
 */
const listings = { _key: 'ipos', kind: 'UpcomingIpos' };

/** The sections of each explore tab; a tab that is missing here shows the app's own. */
export const exploreTabs = [
  {
    tab: 'all',
    sections: [
      featured([firstSteps, weeklyBuys, weeklyRewards, springDrop, slices]),
      popular,
      spotlights([
        spotlight('hot', 'Busy today', 'By the value traded in the past 24 hours.'),
        spotlight('bought', 'In demand', 'Rising, with much of it traded.'),
        spotlight('custom', 'Networks to know', 'Picked by our editors.', {
          assets: ['ETH', 'SOL', 'ADA'].map((asset) => ({ asset, asset_class: 'currency' })),
        }),
      ]),
      section('BundleCarousel', 'bundles', 'Bundles of the day', 'Those that did best.'),
      predictions,
      listings,
      section('AssetGrid', 'earning', 'Works with Auto Earn', 'With it on, these pay every week.'),
    ],
  },
  {
    tab: 'crypto',
    sections: [
      featured([weeklyRewards, buyAgain], 'compact'),
      gainers,
      { _key: 'categories', kind: 'Categories', title: 'Themes' },
      { ...featured([onChain]), _key: 'on-chain' },
      spotlights([
        spotlight('losers', 'Down today', 'The biggest fall first.'),
        spotlight('sold', 'Under pressure', 'Falling, with much of it traded.'),
        spotlight('stablecoins', 'Digital dollars', 'Made to keep the value of a currency.'),
      ]),
      section('AssetGrid', 'volume', 'Most traded', 'By the value of the past 24 hours.'),
    ],
  },
  {
    tab: 'stock',
    sections: [
      featured([quantara, slices]),
      { ...popular, conditional_rules: [whitelist('equitiesEnabled')] },
      { _key: 'categories', kind: 'Categories', title: 'Sectors' },
      listings,
      { ...gainers, conditional_rules: [whitelist('equitiesEnabled')] },
      { ...section('AssetCarousel', 'losers', 'Sale season', 'Not yet decided.'), draft: true },
    ],
  },
  { tab: 'etf', sections: [featured([slices], 'compact'), popular, gainers] },
  {
    tab: 'bundle',
    sections: [
      featured([allInOne]),
      section('BundleCarousel', 'bundles', 'All bundles', 'Today’s best first.', {
        section_view_limit: 20,
      }),
    ],
  },
  {
    tab: 'forex',
    sections: [
      featured([worldMoney]),
      section('AssetGrid', 'mostPopular', 'Currencies', 'All that you can hold.', {
        section_view_limit: 12,
      }),
    ],
  },
  { tab: 'tokenized_assets', sections: [featured([allNight]), popular, gainers] },
  {
    tab: 'perps',
    sections: [
      featured([bothWays]),
      section('PerpsCarousel', 'trendingPerps', 'Trending', 'The most traded contracts.'),
      predictions,
      section('PerpsCarousel', 'bullishPerps', 'Buyers pay', 'Where most expect a rise.'),
      section('PerpsCarousel', 'bearishPerps', 'Sellers pay', 'Where most expect a fall.'),
    ],
  },
];
