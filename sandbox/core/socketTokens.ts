/*
 * Gives out random tokens and keeps them in a map, each with its kind, account and expiry.
 * findToken takes a token only for the kind it was issued as: one for "trade" isn't found as
 * "marketData". Time is real time here, whatever the world has skipped.
 */
import { newSecret } from './secrets';
import { type World, worldState } from './world';

const LIFETIMES_S = {
  trade: 15 * 60,
  marketData: 24 * 60 * 60,
  /** Exchanged for a session at the futures venue. */
  futuresGrant: 60,
  futures: 24 * 60 * 60,
} as const;

export type TokenKind = keyof typeof LIFETIMES_S;

interface SocketToken {
  kind: TokenKind;
  accountId: string;
  /** In seconds since the epoch. */
  expires: number;
}

const tokensState = worldState(() => new Map<string, SocketToken>());

/** A new token leaves the earlier ones valid. */
export function issueToken(world: World, kind: TokenKind, accountId: string) {
  const token = newSecret(16);
  // Rounded down to whole seconds, so a token may last up to a second less than its lifetime.
  const expires = Math.floor(Date.now() / 1000) + LIFETIMES_S[kind];
  tokensState(world).set(token, { kind, accountId, expires });
  return { token, expires };
}

export function findToken(world: World, kind: TokenKind, token: unknown): SocketToken | undefined {
  const found = tokensState(world).get(String(token));
  // An expired token isn't found, but stays in the map until it is revoked.
  return found?.kind === kind && found.expires * 1000 > Date.now() ? found : undefined;
}

export const revokeTokens = (world: World) => tokensState(world).clear();

export const revokeToken = (world: World, token: unknown) =>
  tokensState(world).delete(String(token));
