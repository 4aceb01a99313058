import { createHash, createHmac } from 'node:crypto';
import type { IdentityProof, IdentityProvider } from '@frontend/zweb-internal-handlers';
import { Refusal } from '../../core/refusal';
import { newSecret } from '../../core/secrets';
import { type World, worldState } from '../../core/world';
import type { Identity } from '../../seeds/customers';

const TOKEN_LIFETIME_SECONDS = 600;

const providersState = worldState(() => ({ key: newSecret(), spentTokens: new Set<string>() }));

const encode = (record: object) => Buffer.from(JSON.stringify(record)).toString('base64url');

const sign = (world: World, text: string) =>
  createHmac('sha256', providersState(world).key).update(text).digest('base64url');

export const digestOf = (nonce: string) => createHash('sha256').update(nonce).digest('hex');

/** What the provider would hand the app. `nonce` is the digest that the app has asked with. */
export function issueIdToken(
  world: World,
  { provider, email, nonce }: { provider: IdentityProvider; email: string; nonce: string },
): string {
  const exp = Math.floor(world.now() / 1000) + TOKEN_LIFETIME_SECONDS;
  const claims = { iss: provider, sub: email, email, nonce, exp };
  const signed = `${encode({ alg: 'HS256', typ: 'JWT' })}.${encode(claims)}`;
  return `${signed}.${sign(world, signed)}`;
}

/** Refuses a token that is forged, expired, spent, another provider's or another request's. */
export function spendIdToken(world: World, { provider, id_token, nonce }: IdentityProof): Identity {
  const invalid = new Refusal('Invalid identity token');
  const [header, body = '', signature] = String(id_token).split('.');
  if (signature !== sign(world, `${header}.${body}`)) throw invalid;
  const claims = JSON.parse(Buffer.from(body, 'base64url').toString());
  const { spentTokens } = providersState(world);
  const isSound =
    claims.iss === provider &&
    claims.exp * 1000 > world.now() &&
    typeof nonce === 'string' &&
    claims.nonce === digestOf(nonce) &&
    !spentTokens.has(signature);
  if (!isSound) throw invalid;
  spentTokens.add(signature);
  return { provider, subject: claims.sub, email: claims.email };
}
