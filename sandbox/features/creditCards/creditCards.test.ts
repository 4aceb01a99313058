/** @jest-environment node */
import { answerIssuer, TEST_NUMBERS, typeIntoVault } from '../../testing/cards';
import { type Client, serveSandbox } from '../../testing/serveSandbox';

const sandbox = serveSandbox();

const CARD = 'POST /deposits/credit-card';

/**
 * Opens the vault as this client and types the number in, which gives either a token or the
 * vault's error message.
 */
async function type(client: Client, number: string) {
  const { result } = await client.call('GET /deposits/credit-card/vault');
  return typeIntoVault(client.origin, result.auth, number);
}

const add = (client: Client, vault_token_id?: string) =>
  client.call(CARD, { body: { asset: 'USD', vault_token_id } });

async function countCards(client: Client) {
  const { result } = await client.call('GET /instant/pay');
  const cards = result.find(({ method }: { method: string }) => method === 'creditCard');
  return cards.assets[0].accounts.length;
}

test('a card is added once, and only by whoever typed it in', async () => {
  const client = await sandbox.connectAs('empty');
  const { vaultToken } = await type(client, TEST_NUMBERS.pays);
  // The second request starts after the first has been answered, so it finds the card already
  // there and must give the same id.
  const [first, second] = [await add(client, vaultToken), await add(client, vaultToken)];
  expect(second.result).toEqual(first.result);
  expect(await countCards(client)).toBe(1);
  // The token is real but belongs to the customer who typed the number, so for another one it is
  // as good as unknown.
  expect((await add(await sandbox.connectAs(), vaultToken)).status).toBe(400);
  expect(await typeIntoVault(client.origin, 'a.e30.b', TEST_NUMBERS.pays)).toEqual({
    errorMessage: 'unauthorized',
  });
});

// Both numbers have to get past the vault's first check, of digits and expiry, to reach the
// message expected here.
test.each([
  ['unsupportedRange', 'unsupported bin'],
  ['unsupportedBrand', 'unsupported card brand'],
] as const)('the vault takes no number of an %s', async (kind, errorMessage) => {
  expect(await type(await sandbox.connectAs(), TEST_NUMBERS[kind])).toEqual({ errorMessage });
});

test('a card whose issuer asks can pay only once the approval is proven', async () => {
  const client = await sandbox.connectAs('empty');
  const { vaultToken } = await type(client, TEST_NUMBERS.asksIssuer);
  const confirm = (authentication_id: string, authorization: string) =>
    client.call(`${CARD}/confirm`, { body: { asset: 'USD', authentication_id, authorization } });

  // First round: a refusal yields a proof as well, but confirming with it fails and removes the
  // card. The same vault token can then start again.
  const refused = (await add(client, vaultToken)).result.challenge;
  const refusal = await answerIssuer(refused.url, 'refuse');
  expect((await confirm(refused.authentication_id, refusal)).status).toBe(400);

  // Second round: adding twice replaces the first check, so approving on the page left behind
  // gives no proof and leaves the card unusable.
  const left = (await add(client, vaultToken)).result.challenge;
  const { id, challenge } = (await add(client, vaultToken)).result;
  expect(await answerIssuer(left.url, 'approve')).toBe('');
  expect(await countCards(client)).toBe(0);

  const proof = await answerIssuer(challenge.url, 'approve');
  // Both requests are sent without waiting for each other. Whichever comes second finds the card
  // confirmed and must succeed with the same proof.
  const confirmed = [1, 2].map(() => confirm(challenge.authentication_id, proof));
  expect((await Promise.all(confirmed)).map(({ status }) => status)).toEqual([200, 200]);
  expect(await countCards(client)).toBe(1);
  // Once confirmed, adding the card again gives its id without a new challenge.
  expect((await add(client, vaultToken)).result).toEqual({ id });
});
