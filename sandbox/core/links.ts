import { newSecret } from './secrets';
import { type World, worldState } from './world';

type Purpose = 'deviceApproval' | 'passwordReset';

interface Link {
  purpose: Purpose;
  accountId: string;
  expiresAt: number;
}

const LINK_LIFETIME_MS = 30 * 60 * 1000;

/** The links that went out by e-mail, by their secrets. */
const linksState = worldState(() => new Map<string, Link>());

const secretOf = (world: World, purpose: Purpose, accountId: string) =>
  [...linksState(world)].find(
    ([, link]) => link.purpose === purpose && link.accountId === accountId,
  )?.[0];

export const dropLink = (world: World, purpose: Purpose, accountId: string) =>
  linksState(world).delete(secretOf(world, purpose, accountId) ?? '');

/** Gives the new link's secret. Only the latest link of a purpose works. */
export function issueLink(world: World, purpose: Purpose, accountId: string): string {
  dropLink(world, purpose, accountId);
  const secret = newSecret();
  linksState(world).set(secret, { purpose, accountId, expiresAt: world.now() + LINK_LIFETIME_MS });
  return secret;
}

/** The account that a link was sent to, as long as the link works. */
export function readLink(world: World, purpose: Purpose, secret: unknown): string | undefined {
  const link = linksState(world).get(String(secret));
  return link?.purpose === purpose && link.expiresAt > world.now() ? link.accountId : undefined;
}

export const hasOpenLink = (world: World, purpose: Purpose, accountId: string) =>
  readLink(world, purpose, secretOf(world, purpose, accountId)) !== undefined;

export const expireLinks = (world: World) => linksState(world).clear();
