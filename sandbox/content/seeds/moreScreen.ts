/*
 * Builds the content of one tab as plain data, split into sections that each hold a list of items.
 * Small builders turn positional arguments into three item shapes, which `type` tells apart. They
 * run while the module loads, so as `const` functions they must stay above `moreScreen`.
 */
import { imageAddress } from './images';

/**
 * Wraps one rule name in a policy object. Callers put the result in an array, since
 * `conditional_rules` is a list; items without a rule leave the field out.
 */
const whitelist = (rule: string) => ({ policy: 'whitelist', rule });
/**
 * The card's name doubles as `_key`, so listing the same card twice in a section would repeat a
 * key.
 */
const app = (card: string) => ({ _key: card, type: 'appCard', card });

/**
 * `fields` is spread last, so it supplies the destination, as `link` or `link_id`, and would
 * override an icon or title of the same name.
 */
const link = (_key: string, icon: string, title: string, description: string, fields: object) => ({
  _key,
  type: 'linkCard',
  icon,
  title,
  description,
  ...fields,
});

/**
 * `_key` also picks the image, so renaming one means renaming the other. `to` is only the part
 * after the scheme, such as `learn`.
 */
const featured = (_key: string, title: string, description: string, to: string, text: string) => ({
  _key,
  type: 'basic',
  title,
  description,
  image: imageAddress(_key),
  left_cta: { text, link: `vorlan://${to}` },
});

/** The tab of everything else: cards of the app among those that editors write. */
export const moreScreen = {
  id: 'More',
  content_items: [
    {
      _key: 'featured',
      kind: 'Featured',
      title: 'Featured',
      hide_title: true,
      size: 'default',
      items: [
        featured(
          'first-steps',
          'New to this?',
          'What matters, in four short pages.',
          'learn',
          'Learn the basics',
        ),
        featured(
          'weekly-rewards',
          'Rewards every week',
          'Turn on Auto Earn, hold a coin and collect.',
          'earn',
          'See the rates',
        ),
      ],
    },
    {
      _key: 'products',
      kind: 'Cards',
      title: 'Do more',
      items: [
        link('orvax', 'Sparkles', 'Orvax', 'Ask, plan and trade in a chat', {
          link: 'vorlan://orvax',
          conditional_rules: [whitelist('auth')],
        }),
        app('MoreRecurringBuysCard'),
        app('MorePerpsCard'),
        app('MorePropsCard'),
        app('MoreIposCard'),
        link('borrow', 'Borrow', 'Borrow', 'Cash against your coins', {
          link: 'vorlan://borrow',
          conditional_rules: [whitelist('auth')],
        }),
        link('drop', 'Airdrop', 'Spring drop', 'Trade SOL and share 20,000 USDG', {
          link: 'vorlan://airdrop/USDG',
          conditional_rules: [whitelist('auth')],
        }),
        link('rewards', 'Gift', 'Rewards', 'Offers, invitations and what you have earned', {
          link_id: 'rewards-hub',
        }),
      ],
    },
    {
      _key: 'learn',
      kind: 'Cards',
      title: 'Learn',
      items: [
        link('basics', 'Sparkles', 'The basics', 'Start small, buy regularly, spread the risk', {
          link: 'vorlan://learn',
        }),
        link('margin', 'Trade', 'Margin trading', 'What it is, and where to find it', {
          link: 'vorlan://margin',
        }),
      ],
    },
    {
      _key: 'apps',
      kind: 'Cards',
      title: 'Our other apps',
      items: [app('MoreProCard'), app('MoreTovikCard'), app('MoreBixoCard')],
    },
  ],
};
