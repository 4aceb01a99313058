/*
 * Keeps the cards of all customers in one set per world, filled at first from the test cards, and
 * tells which of them can pay. usableCardsOf narrows the set to one customer's cards that need no
 * check or have passed it, and toPayAccount gives a card the shape of a payment account.
 */
import type { InstantPayAccount } from '@frontend/zweb-internal-handlers';
import { type World, worldState } from '../../core/world';
import { type Customer, customersState } from '../../seeds/customers';

export const MAX_CARDS = 5;

/** What is known of a card without its number. */
export interface CardFacts {
  brand: string;
  lastDigits: string;
  expiration: { month: number; year: number };
  /** What the issuer does about a payment: pays, asks for 3-D Secure first, or refuses. */
  issuer: 'pays' | 'challenges' | 'declines';
}

export interface Card extends CardFacts {
  id: string;
  accountId: string;
  vaultToken?: string;
  billingAddress?: InstantPayAccount['billingAddress'];
  /** The issuer's check of a new card. It can't pay until that has been confirmed. */
  check?: {
    id: string;
    url: string;
    paRes: string;
    state: 'open' | 'approved' | 'refused' | 'confirmed';
  };
}

const TEST_CARDS = [
  { suffix: '', brand: 'Visa', lastDigits: '4242', issuer: 'pays' },
  { suffix: '-3ds', brand: 'Mastercard', lastDigits: '3220', issuer: 'challenges' },
  { suffix: '-declined', brand: 'Visa', lastDigits: '0002', issuer: 'declines' },
] as const;

/**
 * Counts from the start of TEST_CARDS, so the order there matters: a count of 2 gives the paying
 * and the challenging card. Other usernames start with none.
 */
const SEEDED_COUNTS: Record<string, number> = { demo: 3, totp: 2, device: 1, credit: 1 };

export const cardsState = worldState(
  (world) =>
    new Set<Card>(
      customersState(world).flatMap(({ accountId, username }) =>
        TEST_CARDS.slice(0, SEEDED_COUNTS[username] ?? 0).map(({ suffix, ...card }) => ({
          ...card,
          id: `card-${username}${suffix}`,
          accountId,
          expiration: { month: 9, year: 2031 },
        })),
      ),
    ),
);

/**
 * Goes by the check and not by the issuer, so a seeded card that challenges is usable from the
 * start.
 */
const isUsable = ({ check }: Card) => !check || check.state === 'confirmed';

export const usableCardsOf = (world: World, { accountId }: Customer): Card[] =>
  [...cardsState(world)].filter((card) => card.accountId === accountId && isUsable(card));

/**
 * Months here run from 1, but Date.UTC counts from 0, so this is the first moment after the card's
 * month: 9/2031 ends as 1 October 2031 begins. Month 12 rolls over into January.
 */
export const hasEnded = ({ month, year }: CardFacts['expiration'], now: number) =>
  Date.UTC(year, month) <= now;

export const toPayAccount =
  (world: World) =>
  ({ id, brand, lastDigits, expiration, billingAddress }: Card): InstantPayAccount => ({
    account_id: id,
    type: 'creditCard',
    card_type: brand,
    last_four_digits: lastDigits,
    expiration,
    expired: hasEnded(expiration, world.now()),
    billingAddress,
  });
