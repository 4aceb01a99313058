/*
 * Holds the loyalty programme as one nested record, followed by its questions and answers. Texts
 * and switches have a default and sometimes a value for VIPs, which the small helpers at the top
 * produce. Point rates occur only as prose, repeated in the bullets, a boost and the answers, so a
 * new rate has to be changed in each of these places.
 */
import { inDays } from './times';

/**
 * Leaves the vip key out when there is no second text, so its presence shows that VIPs read
 * something else. One text gives just default; the two titles of postLaunch give default and vip.
 * An empty string for vip counts as none and is dropped too.
 */
const forAll = (text: string, vip?: string) => ({ default: text, ...(vip && { vip }) });

/**
 * Shared by several switches, so it must not be changed in place. The leaderboard's visible switch
 * is written out because it differs for VIPs.
 */
const on = { default: true };
/**
 * Used for boostsInfo, whose empty texts go with a section that is switched off.
 */
const off = { default: false };

/**
 * One path serves both targets: 'borrow' is put behind the web address and behind the app's
 * scheme, so it has to exist in both. A limit by country isn't a parameter; the gbp boost adds it
 * after the spread.
 */
const boost = (id: string, title: string, subtitle: string, label: string, link: string) => ({
  id,
  type: 'points',
  title,
  subtitle,
  description: '',
  action: {
    web: { label, link: `https://www.vorlan.test/${link}` },
    mobile: { label, link: `vorlan://${link}` },
  },
});

/** One record holds the whole programme. */
export const loyalty = [
  {
    levels: [
      { id: 'bronze', name: 'Bronze' },
      { id: 'silver', name: 'Silver' },
      { id: 'gold', name: 'Gold' },
      { id: 'vip', name: 'VIP' },
    ],
    benefits: [
      { id: 'pointBoost', description: '{{multiplier}} times the points on all you do' },
      { id: 'earlyOffers', description: 'New offers a day before everyone else' },
      { id: 'prioritySupport', description: 'First in line when you write to us' },
      { id: 'personalManager', description: 'Somebody you know, who knows your account' },
      { id: 'invitations', description: 'Invitations to evenings with our analysts' },
    ],
    releasePlan: {
      stages: [
        { id: 'stage0', date: inDays(-200) },
        { id: 'stage1', date: inDays(-150) },
        { id: 'stage2', date: inDays(-100) },
        { id: 'stage3', date: inDays(-50) },
      ],
    },
    boosts: [
      boost('stocks', 'Try stocks', '1 point for every $10', 'Find a stock', 'explore'),
      boost('borrow', 'Keep your coins', 'Borrow cash against them', 'See the terms', 'borrow'),
      boost('friends', 'Bring a friend', '$25 for each of you', 'Invite', 'referrals'),
      {
        ...boost('gbp', 'Pounds, at once', 'Deposit with Faster Payments', 'Deposit', 'deposit'),
        country: { filterType: 'include', countries: ['GB'] },
      },
    ],
    ftue: {
      preLaunch: {
        title: {
          default: forAll('Points are coming'),
          withCountdown: forAll('Points start soon'),
        },
        description: {
          default: forAll('Soon, all you do here brings points, levels and benefits.'),
          withCountdown: forAll('From then on, all you do here brings points.'),
        },
      },
      postLaunch: {
        title: forAll('Your trades earn points', 'Your trades earn double points'),
        description: forAll('Collect them every week, and climb the levels.'),
        bullets: [
          '1 point for every $10 you trade',
          '1 point for every $100 you deposit',
          'A higher level brings more benefits',
        ],
        bulletsVip: [
          '2 points for every $10 you trade',
          '2 points for every $100 you deposit',
          'All VIP benefits from the first day',
        ],
      },
    },
    levelsInfo: {
      visible: on,
      title: forAll('Levels last a season'),
      description: forAll('Each season starts from zero, so everybody gets a new chance.'),
      dismissible: on,
    },
    leaderboardInfo: {
      visible: { default: true, vip: false },
      title: forAll('Everybody plays under a nickname'),
      description: forAll('Nobody sees what you own or what you trade.'),
      dismissible: on,
    },
    boostsInfo: { visible: off, title: forAll(''), description: forAll(''), dismissible: off },
  },
];

/**
 * The first answer gives the default rates of 1 point for $10 traded and $100 deposited, not the
 * doubled ones in the VIP bullets.
 */
export const loyaltyQuestions = [
  {
    type: 'loyalty',
    question: 'How do I earn points?',
    answer: 'You get 1 point for every $10 you trade and for every $100 you deposit.',
  },
  {
    type: 'loyalty',
    question: 'When does my level change?',
    answer: 'At once. As soon as you have the points, you are on the new level.',
  },
  {
    type: 'loyalty',
    question: 'What happens when a season ends?',
    answer: 'Points and levels start anew. A season lasts twelve weeks.',
  },
];
