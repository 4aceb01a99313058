/*
 * Lays out the cards of the home tab as one document whose list order is the display order. Many
 * cards hold just a key and a type, while the simple ones bring their own texts and link. The
 * airdrop card embeds the whole first campaign of airdrops.ts, so reordering that list changes
 * this card.
 */
import { airdrops } from './airdrops';

/**
 * Extra fields land beside the policy: whitelist('country', { countries: ['us'] }) gives policy,
 * rule and countries in one flat object. They are spread last, so a field called policy or rule
 * would replace the one set here.
 */
const whitelist = (rule: string, fields = {}) => ({ policy: 'whitelist', rule, ...fields });

/** The cards of the home tab, in the order in which they may show. */
export const discoverCards = [
  {
    _id: 'home-cards',
    _type: 'discoverCards',
    cards: [
      {
        _key: 'welcome',
        type: 'simpleCard',
        title: 'Make your first trade',
        description: 'See what there is, and start small.',
        icon: 'Trade',
        cta: { text: 'Start', link: 'vorlan://asset/BTC' },
        conditional_rules: [{ policy: 'blacklist', rule: 'has_traded' }],
      },
      { _key: 'protection', type: 'lossProtection' },
      { _key: 'airdrop', type: 'airdrop', airdrop: airdrops[0] },
      { _key: 'recurring', type: 'recurringBuy' },
      { _key: 'membership', type: 'vorlanPlus' },
      { _key: 'fees', type: 'vorlanPlusFeeSavings' },
      { _key: 'usdg', type: 'usdgYield' },
      { _key: 'earn', type: 'earn' },
      {
        _key: 'stocks',
        type: 'bonusOnStockTransfers',
        conditional_rules: [whitelist('country', { countries: ['us'] })],
      },
      { _key: 'referrals', type: 'referrals', conditional_rules: [whitelist('auth')] },
      { _key: 'bundles', type: 'bundles' },
      { _key: 'spin', type: 'spinToWin' },
      { _key: 'perps', type: 'perps' },
      { _key: 'margin', type: 'margin' },
      {
        _key: 'portfolio',
        type: 'simpleCard',
        title: 'How are you doing?',
        description: 'See what each asset has returned.',
        icon: 'Sparkles',
        cta: { text: 'Open', link: 'vorlan://portfolio' },
        conditional_rules: [whitelist('auth'), whitelist('has_traded')],
      },
    ],
  },
];
