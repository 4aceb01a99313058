/*
 * Holds the texts, pictures and settings for reward offers as plain arrays that are built once,
 * when the module loads. Longer texts go through `paragraph` to become rich text blocks, and
 * pictures are looked up by name through `imageAddress`. Wording that several offers share sits in
 * constants above the list, so one edit reaches each offer that uses it. Nothing is filtered here:
 * entries with `draft: true` or `isActive: false` are exported with the rest, flag included.
 */
import { imageAddress } from './images';
import { paragraph } from './richText';

/**
 * Cards in `rewardsHub` carry their picture as an object with a `url`, while `rewardsContent` puts
 * the bare result of `imageAddress` in `imageUrl`; the two forms are not interchangeable. Several
 * offers may share a name: `digital-dollars` serves both the spring and the winter match.
 */
const image = (name: string) => ({ url: imageAddress(name) });

/**
 * Returns an object with the single field `subtitleRich`, so it can stand as a whole `description`
 * or be spread beside `readMore` and `truncation`. Two arguments give two blocks, in order. `map`
 * also passes an index and the array, which `paragraph` ignores because it declares one parameter;
 * giving it a second one would make it receive the index here.
 */
const text = (...paragraphs: string[]) => ({ subtitleRich: paragraphs.map(paragraph) });

/**
 * Kept as a plain string, which the place of use wraps in `paragraph`. The 11 days are also typed
 * by hand in the last step of `first_trade_bonus`, so a change to the delay has to be made in both
 * places.
 */
const WHEN_PAID =
  'We add the reward to your balance 11 days after you have finished, and tell you when it is there.';
/**
 * Closes the `readMore` list of four offers. `paragraph` takes a block's `_key` from the first
 * twelve characters, so neighbours in a list must begin differently: beside `WHEN_PAID` the keys
 * are "Trades with " and "We add the r".
 */
const FAIR_PLAY = 'Trades with yourself or with friends, only to fill the volume, do not count.';

/**
 * Shared by the spring and the stocks match, so new terms here change both offers. In the spring
 * entry its block, keyed "The reward i", stands before a `PrizeTable` block that brings its own
 * key, `prizes`; `readMore` can therefore mix paragraphs with other block types as long as the
 * keys differ.
 */
const MATCH_HOLD =
  'The reward is paid two days after the offer has ended. Leave your deposits in place for another 90 days: if they fall below what was matched, you have three days to put the money back before the reward is taken back.';

/** Joined to the incentive plans by name. */
export const rewardsHub = [
  {
    name: 'deposit-match-spring',
    draft: false,
    platforms: ['consumer', 'pro'],
    card: {
      default: {
        title: 'We match your deposit',
        description: 'Up to 2.5% back on what you add',
        image: image('digital-dollars'),
      },
    },
    details: {
      default: {
        title: 'How the match works',
        description: {
          ...text(
            'Everything that you deposit until the offer ends counts, less what you withdraw. We add a part of it on top, and the more all of us deposit, the larger that part becomes.',
          ),
          readMore: [paragraph(MATCH_HOLD), { _type: 'PrizeTable', _key: 'prizes' }],
          truncation: true,
        },
      },
    },
    behavior: { expandedForNotEnrolled: false },
  },
  {
    name: 'deposit-match-stocks',
    draft: false,
    platforms: ['consumer'],
    card: {
      default: {
        title: 'Bring your stocks, get cash',
        description: 'Up to 2.5% of what you transfer in',
        image: image('stocks-by-the-slice'),
      },
    },
    details: {
      default: {
        title: 'For stocks from another broker',
        description: {
          ...text(
            'Move stocks worth $1,000 or more from another broker, and we pay you a part of their worth in cash.',
          ),
          readMore: [paragraph(MATCH_HOLD)],
          truncation: true,
        },
      },
    },
  },
  {
    name: 'deposit-match-winter',
    draft: false,
    platforms: ['consumer'],
    card: { default: { title: 'Winter deposit match', image: image('digital-dollars') } },
    details: {
      default: { description: text('A part of what you had deposited by the end, in cash.') },
    },
  },
  {
    name: 'deposit-match-10-25',
    draft: false,
    platforms: ['consumer'],
    card: {
      default: {
        title: 'A match for your savings',
        description: 'Up to 2.5% on what you add',
        image: image('all-in-one'),
      },
    },
  },
  {
    name: 'first_trade_bonus',
    draft: false,
    platforms: ['consumer'],
    card: {
      default: {
        title: 'A bonus for your next trade',
        description: 'Trade for $20 and get $10',
        image: image('first-steps'),
      },
      pro: { title: 'First order bonus' },
    },
    details: {
      default: {
        title: 'For your next trade',
        description: text('Buy, sell or convert any coin for $20 or more, and we add $10 in USDG.'),
        steps: [
          { title: 'Join', subtitle: 'One tap, no cost' },
          { title: 'Trade for $20', subtitle: 'Any coin, in one trade or in several' },
          { title: 'Get $10 in USDG', subtitle: 'Paid 11 days later' },
        ],
        enrolledCtaButton: 'trade',
      },
    },
    prizes: [{ amount: '10', asset: 'USDG' }],
  },
  {
    name: 'bitcoin_boost',
    draft: false,
    platforms: ['consumer'],
    card: {
      default: {
        title: 'Trade $500, get Bitcoin',
        description: '$15 in Bitcoin on top',
        image: image('buy-again'),
      },
    },
    details: {
      default: {
        title: 'For $500 of trades',
        description: {
          ...text(
            'Trade for $500 before the offer ends, in as many steps as you like. Every coin counts, and so do recurring buys.',
          ),
          readMore: [paragraph(WHEN_PAID), paragraph(FAIR_PLAY)],
          truncation: true,
        },
        enrolledCtaButton: 'trade',
      },
    },
    cta: { default: { customCta: { label: 'Trade for Bitcoin' } } },
    behavior: { expandedForNotEnrolled: true },
    prizes: [{ amount: '15', asset: 'BTC' }],
  },
  {
    name: 'volume_levels',
    draft: false,
    platforms: ['consumer'],
    card: {
      default: {
        title: 'The more you trade',
        description: 'Three levels, up to $70',
        image: image('price-both-ways'),
      },
    },
    details: {
      default: {
        title: 'Three levels, three rewards',
        description: {
          subtitle:
            'Each level pays as soon as you reach it: $5 at $100, $15 more at $1,000 and $50 more at $5,000 of trades. Nothing is taken back if you stop on the way.',
          readMore: [paragraph(FAIR_PLAY)],
          truncation: true,
        },
        enrolledCtaButton: 'trade',
      },
    },
    prizes: [{ amount: '70', asset: 'USD' }],
  },
  {
    name: 'starter_steps',
    draft: false,
    platforms: ['consumer'],
    card: {
      default: {
        title: 'Three steps to $20',
        description: 'Verify, deposit, trade',
        image: image('all-in-one'),
      },
    },
    details: {
      default: {
        title: 'For your first three steps',
        description: text('Do the first three things that most people do here.'),
        enrolledCtaButton: 'trade',
      },
    },
    prizes: [{ amount: '20', asset: 'USD' }],
  },
  {
    name: 'prize_draw',
    draft: false,
    platforms: ['consumer'],
    card: {
      default: {
        title: 'Win up to $1,000',
        description: 'A ticket for every $50 you trade',
        image: image('weekly-rewards'),
      },
    },
    details: {
      default: {
        title: 'Win up to $1,000',
        description: {
          ...text('Every $50 that you trade are a ticket. Each player wins something.'),
          readMore: [
            paragraph(
              'When the offer ends we draw $5, $50 or $1,000 for each player, and pay them at once in USDG.',
            ),
            paragraph(FAIR_PLAY),
          ],
          truncation: true,
        },
        enrolledCtaButton: 'trade',
      },
    },
    prizes: [{ amount: '1000', asset: 'USD' }],
  },
  {
    name: 'stock_explorer',
    draft: false,
    platforms: ['consumer'],
    card: {
      default: {
        title: 'Discover stocks',
        description: 'Trade shares for $250, get $20',
        image: image('stocks-by-the-slice'),
      },
    },
    details: {
      default: {
        title: 'For your first shares',
        description: text('Trade shares and funds for $250.'),
        enrolledCtaButton: 'trade',
      },
    },
    prizes: [{ amount: '20', asset: 'USD' }],
  },
  {
    name: 'summer_competition',
    draft: false,
    platforms: ['consumer'],
    card: {
      default: {
        title: 'Summer trading cup',
        description: 'Trade Solana and win up to $5,000',
        image: image('tokenized-night'),
      },
    },
    details: {
      default: {
        description: {
          ...text(
            'Who trades the most Solana until the end wins, and the first fifty are sure of a prize.',
          ),
          readMore: [paragraph(FAIR_PLAY)],
          truncation: true,
        },
      },
    },
    behavior: { expandedForNotEnrolled: true },
  },
  {
    name: 'altcoin_competition',
    draft: false,
    platforms: ['consumer'],
    card: {
      default: {
        title: 'Altcoin sprint',
        description: 'Five coins, 150 winners',
        image: image('world-money'),
      },
    },
    details: {
      default: { description: text('Five coins count, in any mix. The first 150 win.') },
    },
  },
  {
    name: 'stocks_competition',
    draft: false,
    platforms: ['consumer'],
    card: {
      default: {
        title: 'Stock market cup',
        description: 'Two companies, 100 winners',
        image: image('world-money'),
      },
    },
  },
  {
    name: 'spring_competition',
    draft: false,
    platforms: ['consumer'],
    card: {
      default: {
        title: 'Spring trading cup',
        description: 'Whoever traded enough Bitcoin has won',
        image: image('airdrop-spring'),
      },
    },
  },
  {
    name: 'winter_competition',
    draft: false,
    platforms: ['consumer'],
    card: {
      default: {
        title: 'Winter Ether cup',
        description: 'The first 150 shared $3,000',
        image: image('tokenized-night'),
      },
    },
  },
  {
    name: 'autumn_competition',
    draft: true,
    platforms: ['consumer'],
    card: { default: { title: 'Autumn trading cup', image: image('world-money') } },
  },
];

/**
 * Entries are told apart by `slug`, and `body` is optional: the big hub card has none, while the
 * medium one does. Headings are plain strings, so the colour tag around the amount in the big
 * card's heading is passed on as typed, and whatever shows a heading has to deal with it.
 */
export const rewardsContent = [
  {
    slug: 'competitions-hub-card-medium',
    heading: 'Trade your way up',
    body: 'Compete with other traders for a share of the prize pools.',
    ctaLabel: 'See competitions',
    imageUrl: imageAddress('competition'),
    isActive: true,
  },
  {
    slug: 'competitions-hub-card-big',
    heading: 'Win a share of <Color>$20,000</Color>',
    ctaLabel: 'See competitions',
    imageUrl: imageAddress('competition'),
    isActive: true,
  },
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

/**
 * One entry for each app, with ids in a list whose order is kept. `deposit-match-spring` and
 * `first_trade_bonus` repeat a `name` from `rewardsHub`, so renaming either offer means changing
 * it here too; the compiler does not compare the strings. The other ids have no entry of that name
 * in `rewardsHub`, so an id missing there is not by itself a typing mistake.
 */
export const rewardsHubSettings = [
  {
    app: 'consumer',
    featuredItemIds: [
      'spinToWinFtue',
      'spinToWinCalendar',
      'deposit-match-spring',
      'competitionCompetitions',
      'specialEventReferrals',
      'spinToWinNotTraded',
    ],
  },
  { app: 'pro', featuredItemIds: ['first_trade_bonus'] },
];

/**
 * Answers are plain strings that do not pass through `paragraph`, so a link written as a label in
 * square brackets followed by its address would stay ordinary text. The rule that each friend
 * counts once is also worded in the disclaimer of `invite-a-friend` in `referralLegals`; keep the
 * two in agreement.
 */
export const rewardsQuestions = [
  {
    type: 'referral',
    question: 'When do I get my reward?',
    answer: 'As soon as your friend has traded for $100, usually within an hour.',
  },
  {
    type: 'referral',
    question: 'How many friends can I invite?',
    answer: 'As many as you like. Each of them counts once.',
  },
];
