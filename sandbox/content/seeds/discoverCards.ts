import { airdrops } from './airdrops';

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
        description: 'Start from 1 dollar',
        icon: 'Trade',
        cta: { text: 'Start', link: 'vorlan://trade' },
        conditional_rules: [{ policy: 'blacklist', rule: 'has_traded' }],
      },
      { _key: 'airdrop', type: 'airdrop', airdrop: airdrops[0] },
      { _key: 'recurring', type: 'recurringBuy' },
      { _key: 'earn', type: 'earn' },
      {
        _key: 'stocks',
        type: 'bonusOnStockTransfers',
        conditional_rules: [whitelist('country', { countries: ['us'] })],
      },
      { _key: 'referrals', type: 'referrals', conditional_rules: [whitelist('auth')] },
      { _key: 'bundles', type: 'bundles' },
    ],
  },
];
