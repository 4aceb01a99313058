/** @jest-environment node */
import { type Client, serveSandbox } from '../../testing/serveSandbox';
import { createOrder, execute, openQuote } from '../../testing/trades';
import { REVIEW_MS } from './defineFlow';
import { intermediate } from './flows/intermediate';

const sandbox = serveSandbox();
const email = 'demo@vorlan.test';

const PERSON = { first_name: 'Ada', last_name: 'Byron', dob: '1990-03-05', phone: '+13075550142' };
const ADDRESS = { address1: '1 Main St', city: 'Bangor', province: 'ME', postal_code: '04401' };
const TAX = { ssn: '123-45-6789', occupation: 'student' };

const submit = (client: Client, answers: object) =>
  client.call('POST /kyc/flows/intermediate', { body: answers });
const read = async (client: Client, route: string) => (await client.call(`GET ${route}`)).result;

async function startAfter(...steps: object[]) {
  await sandbox.situations({ [email]: ['unverified'] });
  const client = await sandbox.connectAs();
  for (const answers of steps) expect((await submit(client, answers)).status).toBe(200);
  return client;
}

async function tryToBuy(client: Client) {
  const { result } = await openQuote(client, createOrder('USD', 'BTC', '25'));
  return (await execute(client, result.quote_id)).errors?.[0]?.type ?? 'bought';
}

test('trading opens once the documents have been reviewed', async () => {
  const client = await startAfter(PERSON, ADDRESS, TAX);
  await sandbox.control('sendDocuments', { email });
  expect((await submit(client, TAX)).result.status).toBe('pending');
  expect((await client.call('POST /kyc/flows/intermediate/reset')).status).toBe(400);
  expect(await read(client, '/account/profile')).toMatchObject({ tier: 0 });
  expect(await tryToBuy(client)).toBe('User Locked');

  await sandbox.advanceClock(REVIEW_MS);
  expect(await read(client, '/kyc/flows')).toEqual([]);
  expect(await read(client, '/account/profile')).toMatchObject({ tier: 3, city: 'Bangor' });
  expect((await read(client, '/documents')).documents_uploaded).toMatchObject([
    { status: 'VERIFIED' },
  ]);
  expect(await tryToBuy(client)).toBe('bought');
});

test.each([
  [[], { ...PERSON, first_name: ' ', dob: '2020-01-01' }, ['first_name', 'dob']],
  [[PERSON], { ...ADDRESS, postal_code: '0440' }, ['postal_code']],
  [[PERSON], { ...ADDRESS, address1: 'PO Box 7' }, ['address1']],
  [[PERSON, ADDRESS], { ...TAX, ssn: '000-45-6789' }, ['ssn']],
  [[PERSON, ADDRESS, TAX], {}, ['Identity']],
])('a refusal names each wrong answer, and the flow stays (%#)', async (steps, answers, fields) => {
  const client = await startAfter(...steps);
  const before = await read(client, '/kyc/flows/intermediate');
  const { errors } = await submit(client, answers);
  expect(errors.map(({ field }: { field: string }) => field)).toEqual(fields);
  expect(await read(client, '/kyc/flows/intermediate')).toEqual(before);
});

test.each([
  ['NL', true],
  ['AE', false],
])('an address in %s has a postal code: %s', (country, hasCode) => {
  const { schema } = intermediate.steps.find(({ title }) => title === 'address') ?? {};
  const fields = typeof schema === 'function' && schema({ customer: { country } } as never);
  expect(Object.hasOwn(fields || {}, 'properties')).toBe(true);
  expect(JSON.stringify(fields).includes('postal_code')).toBe(hasCode);
});

test('a rejected document is asked for again, with the reason', async () => {
  const client = await startAfter(PERSON, ADDRESS, TAX);
  await sandbox.control('sendDocuments', { email });
  await sandbox.control('rejectFlowStep', { email, reason: 'expired' });
  await sandbox.advanceClock(REVIEW_MS);
  const { status, next } = await read(client, '/kyc/flows/intermediate');
  expect([status, ...next.document_verifications.verifications]).toMatchObject([
    'open',
    { status: 'needed', reason: { type: 'expired' } },
  ]);
});

test('the cool-off bars trading for a day', async () => {
  await sandbox.situations({ [email]: ['tradingCoolOff'] });
  const client = await sandbox.connectAs();
  expect(await tryToBuy(client)).toBe('User Locked');
  await sandbox.advanceClock(86_400_000);
  expect((await read(client, '/account/profile')).access.user_kyc).toBe('trading funding');
});
