import { imageAddress } from './images';

const image = (name: string) => ({
  url: imageAddress(`${name}-light`),
  darkUrl: imageAddress(`${name}-dark`),
});

/** Joined to the incentive plans by name. */
export const rewardsHub = [
  {
    name: 'deposit_match_spring',
    draft: false,
    platforms: ['consumer', 'pro'],
    card: {
      default: {
        title: 'We match your deposit',
        description: 'Up to 50 dollars on top',
        image: image('deposit-match'),
      },
    },
    details: { default: { title: 'How the match works' } },
    cta: { default: { customCta: { label: 'Deposit now' } } },
    conditions: ['Deposit at least 50 dollars', 'Keep it here for 30 days'],
    prizes: [{ amount: '50', asset: 'USD' }],
  },
  {
    name: 'first_trade_bonus',
    draft: false,
    platforms: ['consumer'],
    card: {
      default: { title: 'A bonus for your first trade', image: image('first-trade') },
      pro: { title: 'First order bonus' },
    },
    conditions: ['Trade for 20 dollars or more'],
    prizes: [{ amount: '10', asset: 'USDG' }],
  },
  {
    name: 'summer_competition',
    draft: true,
    platforms: ['consumer'],
    card: { default: { title: 'Summer trading cup', image: image('summer-cup') } },
  },
];

export const rewardsContent = [
  {
    slug: 'competition-intro',
    heading: 'Trade your way up',
    body: 'Every trade counts towards your place on the board. The top hundred share the pool.',
    ctaLabel: 'Join',
    imageUrl: imageAddress('competition'),
    isActive: true,
  },
  {
    slug: 'spin-intro',
    heading: 'One spin a day',
    body: 'Spin the wheel and keep what you win.',
    ctaLabel: 'Spin',
    imageUrl: imageAddress('spin'),
    isActive: false,
  },
];

export const rewardsHubSettings = [
  { app: 'consumer', featuredItemIds: ['deposit_match_spring', 'referrals'] },
  { app: 'pro', featuredItemIds: ['first_trade_bonus'] },
];

export const rewardsQuestions = [
  {
    type: 'referral',
    question: 'When do I get my reward?',
    answer: 'As soon as your friend has traded for 100 dollars, usually within an hour.',
  },
  {
    type: 'referral',
    question: 'How many friends can I invite?',
    answer: 'As many as you like. Each of them counts once.',
  },
];
