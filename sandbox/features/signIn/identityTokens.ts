import { createHash } from 'node:crypto';
import type { IdentityProof, IdentityProvider } from '@frontend/zweb-internal-handlers';
import { Refusal } from '../../core/refusal';
import { issueToken, readToken } from '../../core/signedTokens';
import { type World, worldState } from '../../core/world';
import type { Identity } from '../../seeds/customers';

const TOKEN_LIFETIME_SECONDS = 600;

const spentTokensState = worldState(() => new Set<string>());

export const digestOf = (nonce: string) => createHash('sha256').update(nonce).digest('hex');

/** What the provider would hand the app. `nonce` is the digest that the app has asked with. */
export const issueIdToken = (
  world: World,
  { provider, email, nonce }: { provider: IdentityProvider; email: string; nonce: string },
): string => issueToken(world, { iss: provider, sub: email, email, nonce }, TOKEN_LIFETIME_SECONDS);

/** Refuses a token that is forged, expired, spent, another provider's or another request's. */
export function spendIdToken(world: World, { provider, id_token, nonce }: IdentityProof): Identity {
  const spentTokens = spentTokensState(world);
  const claims = readToken(world, id_token);
  const isSound =
    claims?.iss === provider &&
    typeof nonce === 'string' &&
    claims.nonce === digestOf(nonce) &&
    !spentTokens.has(id_token);
  if (!isSound) throw new Refusal('Invalid identity token');
  spentTokens.add(id_token);
  return { provider, subject: String(claims.sub), email: String(claims.email) };
}
