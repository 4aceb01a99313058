import { DAY_MS } from '../../trade/payment';

export interface MatchOffer {
  name: string;
  /** "acat" counts the stocks that are moved in from another broker. */
  channel: 'acat' | 'funding';
  endsInDays: number;
  /** In US dollars: what has to be deposited, and the most that is matched. */
  minimum: number;
  cap?: number;
  /** For how long the deposits have to stay after the end; 90 days unless given. */
  holdDays?: number;
  /** The only customer who may join; an offer that has ended shows to none but those who did. */
  invites?: string;
}

export const WINTER = 'deposit-match-winter';

/** The customer's own app treats this one by its older rules. */
export const LEGACY = 'deposit-match-10-25';

export const MATCH_OFFERS: readonly MatchOffer[] = [
  {
    name: 'deposit-match-spring',
    channel: 'funding',
    endsInDays: 30,
    minimum: 100,
    cap: 100_000,
  },
  { name: 'deposit-match-stocks', channel: 'acat', endsInDays: 45.3, minimum: 1000 },
  { name: WINTER, channel: 'funding', endsInDays: -12.2, minimum: 100, cap: 50_000 },
  {
    name: LEGACY,
    channel: 'funding',
    endsInDays: 9.2,
    minimum: 1,
    invites: 'collector',
    holdDays: 365,
  },
];

export const PAYOUT_DELAY_MS = 2 * DAY_MS;
export const holdOf = ({ holdDays = 90 }: MatchOffer): number => holdDays * DAY_MS;
/** In which a withdrawn deposit can be put back. */
export const GRACE_PERIOD_MS = 3 * DAY_MS;

/** What all participants have deposited, in US dollars, and the rate that it brings. */
export const COMMUNITY_DEPOSITS = 312_480_000;
export const BASE_RATE = '0.015';
export const MEMBER_RATE = '0.02';
