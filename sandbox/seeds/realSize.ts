import {
  at,
  deposit,
  earnReward,
  type SeedDetails,
  type SeedEvent,
  shares,
  trade,
} from './seedEvents';

/**
 * With `REAL_SIZE=1`, the market lists as much as a real one, and `demo` has been a customer for five
 * years. All of it is added to what is there without.
 */
export const isRealSize = process.env.REAL_SIZE === '1';

const repeat = <Item>(count: number, create: (index: number) => Item): readonly Item[] =>
  isRealSize ? Array.from({ length: count }, (_unused, index) => create(index)) : [];

/** No vowels, so that no code is a word. */
const LETTERS = 'BCFGHJKLMNPQRSTVWXZ';
const SYLLABLES =
  'al ber cor dan el fan gor hil ivo jan kor lum mar nor ost per quin ros sol tar vel wen'.split(
    ' ',
  );

/** The index in the base of as many digits as there are. Neighbours differ in their first. */
const spell = (digits: ArrayLike<string>, length: number, index: number) =>
  Array.from(
    { length },
    (_unused, place) => digits[Math.floor(index / digits.length ** place) % digits.length],
  ).join('');

/** Stepping by a prime, neighbours have nothing in common. */
const nameOf = (index: number) =>
  spell(SYLLABLES, 3, index * 7919).replace(/^./, (letter) => letter.toUpperCase());

const coinCode = (index: number) => `${spell(LETTERS, 3, index)}K`;
const shareCode = (index: number) => `${spell(LETTERS, 4, index)}Q`;

/** A few cents up to some hundred dollars. */
const priceOf = (index: number) => (0.05 + ((index * 37) % 997) ** 2 / 2000).toFixed(4);

interface Listing {
  code: string;
  name: string;
  numbers: [price: string, supply: number, color: string];
  isFund: boolean;
}

const list = (code: string, name: string, index: number, isFund = false): Listing => ({
  code,
  name,
  numbers: [priceOf(index), 1_000_000 + index * 10_007, isFund ? '#3D9A5B' : '#4A6FE3'],
  isFund,
});

export const MORE_COINS = repeat(576, (index) =>
  list(coinCode(index), `${nameOf(index)} Coin`, index),
);

export const MORE_SHARES = repeat(9988, (index) => {
  const isFund = index % 10 === 0;
  return list(
    shareCode(index),
    `${nameOf(index + 600)} ${isFund ? 'ETF' : 'Holdings'}`,
    index,
    isFund,
  );
});

/** What `demo` holds besides the few assets of the usual world. */
const HELD_COINS = 191;
const HELD_SHARES = 97;

export const MORE_BUNDLES = repeat(35, (index) => ({
  symbol: `MIX${index + 1}`,
  name: `${nameOf(index * 5)} mix`,
  coins: Array.from({ length: 10 }, (_unused, place) => coinCode(index * 5 + place)),
}));

export const MORE_ALERTS = repeat(57, (index) => ({
  pair: `${coinCode(index)}/USD`,
  predicate: 'ge' as const,
  price: (3 * Number(priceOf(index))).toFixed(4),
}));

/** The coins with a futures contract. */
export const MORE_FUTURES = repeat(288, coinCode);

const FIVE_YEARS = 1826;
const PAST_EVENTS = 19_700;

/** Money, a reward, a share and two coins, over and over. */
function detailsOf(index: number): SeedDetails {
  const turn = index % 5;
  if (turn === 0) return deposit('USD', '75');
  if (turn === 1) return earnReward('ETH', '0.0001');
  if (turn === 2) return shares('20', shareCode((index % HELD_SHARES) * 100));
  return trade('20', 'USD', coinCode(index % HELD_COINS));
}

/** Of `demo`. */
export const MORE_EVENTS: readonly SeedEvent[] = [
  ...repeat(PAST_EVENTS, (index) => at(FIVE_YEARS * (1 - index / PAST_EVENTS), detailsOf(index))),
  ...MORE_BUNDLES.map(({ symbol: id, name }, index) =>
    at(1400 - index, {
      type: 'bundle_trade',
      spend: { asset: 'USD', amount: '500' },
      core: { bundle: { id, name }, trade_type: 'buy' },
    }),
  ),
];

/** What the assistant remembers as the customer writes to it. */
export const EARLIER_TALK = repeat(500, (index) => ({
  id: `earlier-${index}`,
  ...(index % 2 === 0
    ? { role: 'user' as const, content: 'How is my portfolio doing?' }
    : { role: 'assistant' as const, content: 'Prices move all the time. '.repeat(10) }),
}));
