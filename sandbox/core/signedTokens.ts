/*
 * Issues and reads JSON web tokens, signed with HMAC-SHA256 under a random key in the world's
 * state. readToken signs the header and body anew and compares the result before it looks at the
 * claims. A reset of the world brings a new key, which ends all earlier tokens.
 */
import { createHmac } from 'node:crypto';
import { newSecret } from './secrets';
import { type World, worldState } from './world';

const keyState = worldState(() => ({ key: newSecret() }));

const encode = (record: object) => Buffer.from(JSON.stringify(record)).toString('base64url');

const sign = (world: World, text: string) =>
  createHmac('sha256', keyState(world).key).update(text).digest('base64url');

/** A JSON web token that only this world takes. */
export function issueToken(
  world: World,
  claims: Record<string, unknown>,
  lifetimeSeconds: number,
): string {
  // Counted on the world's clock, so skipping time can make a token expire.
  const exp = Math.floor(world.now() / 1000) + lifetimeSeconds;
  // Since exp comes last, it replaces one among the claims.
  const signed = `${encode({ alg: 'HS256', typ: 'JWT' })}.${encode({ ...claims, exp })}`;
  return `${signed}.${sign(world, signed)}`;
}

/** Its claims; nothing of a token that is forged or has expired. */
export function readToken(world: World, token: unknown): Record<string, unknown> | undefined {
  const [header, body = '', signature] = String(token).split('.');
  // Must come before the parsing: JSON.parse would throw on a body that isn't JSON.
  if (signature !== sign(world, `${header}.${body}`)) return undefined;
  const claims = JSON.parse(Buffer.from(body, 'base64url').toString());
  return claims.exp * 1000 > world.now() ? claims : undefined;
}
