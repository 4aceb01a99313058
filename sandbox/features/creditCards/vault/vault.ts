/*
 * Exchanges typed card details for a token, and that token for the facts of the card. openVault
 * issues a signed access for 900 seconds, from which ownerOfAccess later reads the customer's
 * account. tokenizeCard stores the facts under that owner, and findVaultedCard gives them back to
 * the same owner only.
 */
import { newSecret } from '../../../core/secrets';
import { issueToken, readToken } from '../../../core/signedTokens';
import { type World, worldState } from '../../../core/world';
import type { Customer } from '../../../seeds/customers';
import { type CardFacts, hasEnded } from '../cards';

const ACCESS_SECONDS = 900;

const UNSUPPORTED_RANGE = '411111';

/** The last digits of the test numbers whose issuers don't simply pay. */
const ISSUERS: Record<string, CardFacts['issuer']> = { '3220': 'challenges', '0002': 'declines' };

/** By token. Of a card's number the vault keeps only the last digits. */
const vaultState = worldState(() => new Map<string, { owner: string; card: CardFacts }>());

export const openVault = (world: World, { accountId }: Customer) =>
  issueToken(world, { sub: accountId, aud: 'card-vault' }, ACCESS_SECONDS);

export function ownerOfAccess(world: World, auth: unknown): string | undefined {
  const claims = readToken(world, auth);
  // The audience is compared so that a token issued for another purpose doesn't open the vault.
  return claims?.aud === 'card-vault' ? String(claims.sub) : undefined;
}

function brandOf(number: string): string | undefined {
  if (/^4/.test(number)) return 'Visa';
  return /^(5[1-5]|2[2-7])/.test(number) ? 'Mastercard' : undefined;
}

interface TypedCard {
  number?: unknown;
  month?: unknown;
  year?: unknown;
}

export function tokenizeCard(world: World, owner: string, typed: TypedCard) {
  const number = String(typed.number);
  const expiration = { month: Number(typed.month), year: Number(typed.year) };
  const brand = brandOf(number);
  // Comes first, so a missing number, which String turns into a word, ends as an invalid card and
  // not as an unknown brand.
  if (!/^\d{15,16}$/.test(number) || hasEnded(expiration, world.now()))
    return { errorMessage: 'invalid card' };
  if (!brand) return { errorMessage: 'unsupported card brand' };
  // Numbers in this range start with 4 and so pass as Visa above, which is why they need a check
  // of their own.
  if (number.startsWith(UNSUPPORTED_RANGE)) return { errorMessage: 'unsupported bin' };
  const lastDigits = number.slice(-4);
  const vaultToken = newSecret();
  const card = { brand, lastDigits, expiration, issuer: ISSUERS[lastDigits] ?? 'pays' };
  vaultState(world).set(vaultToken, { owner, card });
  return { vaultToken };
}

export function findVaultedCard(world: World, { accountId }: Customer, token: string) {
  // An unknown token leaves owner undefined, so it gives the same result as a token of another
  // customer.
  const { owner, card } = vaultState(world).get(token) ?? {};
  return owner === accountId ? card : undefined;
}
