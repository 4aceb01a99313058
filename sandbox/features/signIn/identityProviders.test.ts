/** @jest-environment node */
import { APPLE_RELAY_ADDRESS, DEMO_PASSWORD } from '../../seeds/customers';
import { type Client, serveSandbox, solve } from '../../testing/serveSandbox';
import { digestOf } from './identityTokens';

const sandbox = serveSandbox();

/**
 * Numbers the nonces, so that no two requests in this file share one.
 */
let requests = 0;
/**
 * Plays the app's part with a provider: the page gets only the digest of the nonce, while the
 * proof carries the nonce itself, which lets the server match the two. The token is read out of
 * the page's script, and is undefined if the page holds none.
 */
async function askProvider({ origin }: Client, provider: string, email: string) {
  const nonce = `nonce-${requests++}`;
  const page = await fetch(
    `${origin}/sandbox/identity/${provider}?nonce=${digestOf(nonce)}&email=${email}`,
  );
  return { provider, nonce, id_token: /answer: '(.+?)'/.exec(await page.text())?.[1] };
}

/**
 * Fetches a new session and solves its challenge for each call, since a challenge serves one
 * attempt.
 */
async function withProof(client: Client, operation: string, body: object) {
  const { result } = await client.call('GET /session');
  return client.call(operation, { headers: { 'x-pow': solve(result.challenge2) }, body });
}

const present = (client: Client, proof: object) => withProof(client, 'POST /session/idp', proof);
/**
 * Names no identity: the server takes it from what the same client presented before, so present
 * has to come first.
 */
const signIn = (client: Client, tfa?: object) =>
  withProof(client, 'POST /session', { credentials: { type: 'identity_provider' }, tfa });
const stepUp = (client: Client, body: object) =>
  client.call('POST /account/step-up/two-factor', { body });
const refusal = (type: string) => ({ errors: [{ type }] });
const INVALID = refusal('Invalid identity token');

test('a token counts once, for its own nonce and provider, and signs in once', async () => {
  const client = sandbox.connect();
  const proof = await askProvider(client, 'apple', APPLE_RELAY_ADDRESS);
  // Each entry spoils one part of an otherwise good proof. That the untouched proof is accepted
  // afterwards shows that these refusals don't spend it.
  const changes = [
    { nonce: 'other' },
    { nonce: undefined },
    { provider: 'google' },
    { id_token: `${proof.id_token}x` },
  ];
  for (const change of changes) {
    expect(await present(client, { ...proof, ...change })).toMatchObject(INVALID);
  }
  expect(await signIn(client)).toMatchObject(INVALID);
  expect((await present(client, proof)).result).toEqual({ account: 'linked', username: 'apple' });
  // Another client presented nothing, so the first one's proof is of no use to it.
  expect(await signIn(sandbox.connect())).toMatchObject(INVALID);
  expect((await signIn(client)).status).toBe(200);
  // The sign-in used up both the token and what was remembered from it, so neither presenting
  // again nor signing in again works.
  expect(await present(client, proof)).toMatchObject(INVALID);
  expect(await signIn(client)).toMatchObject(INVALID);
});

test('an address alone opens no account, and a link skips no second factor', async () => {
  const email = 'totp@vorlan.test';
  const tfa = { otp: '123456', otp_id: 'totp-app' };
  const visitor = sandbox.connect();
  const ask = () => askProvider(visitor, 'google', email);
  expect((await present(visitor, await ask())).result).toEqual({ account: 'unlinked' });
  // Even with the right second factor there is nothing to sign in with, as an unlinked answer
  // leaves no identity behind.
  expect(await signIn(visitor, tfa)).toMatchObject(INVALID);

  const owner = sandbox.connect();
  await owner.signIn(email, { tfa });
  // Asks for a new identity token each time, so that a spent one can't be the reason for a
  // refusal.
  const link = async (step_up?: string) =>
    owner.call('POST /account/idp', { body: { ...(await ask()), step_up } });
  expect(await link()).toMatchObject(refusal('Step-up required'));
  expect((await link((await stepUp(owner, tfa)).result.token)).status).toBe(200);

  expect((await present(visitor, await ask())).result.tfa_options).toBeDefined();
  expect(await signIn(visitor)).toMatchObject(refusal('Two-factor required'));
  // Works without presenting again: the refusal for the missing code above left the identity in
  // place.
  expect((await signIn(visitor, tfa)).status).toBe(200);
});

test('an account without a password steps up by its own identity, and keeps that', async () => {
  const client = sandbox.connect();
  const own = () => askProvider(client, 'apple', APPLE_RELAY_ADDRESS);
  await present(client, await own());
  await signIn(client);
  const other = await askProvider(client, 'apple', 'other@example.com');
  // Nothing, a password the account doesn't have, and an identity of someone else: each must fail
  // in the same way.
  for (const body of [{}, { password: DEMO_PASSWORD }, { identity: other }]) {
    expect(await stepUp(client, body)).toMatchObject(refusal('Identity mismatch'));
  }
  const step_up = (await stepUp(client, { identity: await own() })).result.token;
  // The step-up is valid here, so the refusal comes from the missing password: without it,
  // removing the identity would leave no way to sign in.
  expect(await client.call('DELETE /account/idp/apple', { body: { step_up } })).toMatchObject(
    refusal('Password required'),
  );
});
