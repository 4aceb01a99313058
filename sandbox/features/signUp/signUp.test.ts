/** @jest-environment node */
import { type Client, serveSandbox, solve } from '../../testing/serveSandbox';

const sandbox = serveSandbox();

const email = 'new@example.test';
const password = 'seven-league-b00ts';

/**
 * Gives undefined for a call that was not refused, which the tests below use as the sign of
 * success.
 */
const refusalOf = async (answer: Promise<{ errors?: { type: string }[] }>) =>
  (await answer).errors?.[0]?.type;

const signIn = (client: Client, typed = password) =>
  client.signIn(email, {
    credentials: { type: 'username_password', user_identifier: email, password: typed },
  });

/**
 * Takes the six digits out of the newest mail, because the answer to the sign-up does not contain
 * the code.
 */
async function create(client: Client): Promise<string> {
  await client.call('POST /account', { body: { email, password } });
  const [mail] = await sandbox.outbox();
  return /\d{6}/.exec(mail?.text ?? '')?.[0] ?? '';
}

async function activate(client: Client, code: string) {
  // A new session for each attempt, since even a wrong code spends the challenge.
  const { result } = await client.call('GET /session');
  const headers = { 'x-pow': solve(result.challenge2) };
  return client.call('POST /account/activate', { headers, body: { email, code } });
}

// The capitals in the first row show that an address is lowered before it is compared with those
// in use.
test.each([
  [{ email: 'DEMO@vorlan.test', password }, 'Email unavailable'],
  [{ email: 'nobody', password }, 'Invalid email'],
  [{ email, password: 'short' }, 'Weak password'],
])('refuses the sign-up %j', async (body, type) => {
  expect(await refusalOf(sandbox.connect().call('POST /account', { body }))).toBe(type);
});

test('an account is active once its code was entered, which works once', async () => {
  const client = sandbox.connect();
  const code = await create(client);
  expect(await refusalOf(signIn(client))).toBe('Account unconfirmed');
  // Only the right password reveals that the account is waiting for its code.
  expect(await refusalOf(signIn(client, 'a guess'))).toBe('Invalid sign-in');
  expect((await activate(client, code)).status).toBe(200);
  // The first activation has deleted the sign-up, so the right code now finds none, and that reads
  // as expired.
  expect(await refusalOf(activate(sandbox.connect(), code))).toBe('Expired verification code');

  const later = sandbox.connect();
  await signIn(later);
  const { result: profile } = await later.call('GET /account/profile');
  // A new customer is stored with an empty country, which the profile shows as undefined.
  expect([profile.country, profile.tier]).toEqual([undefined, 0]);
});

test('five wrong codes spend the right one', async () => {
  const client = sandbox.connect();
  const code = await create(client);
  // Uses up all five attempts, so the sixth call is refused before its code is even compared.
  for (let attempt = 0; attempt < 5; attempt++) {
    expect(await refusalOf(activate(client, 'wrong'))).toBe('Invalid verification code');
  }
  expect(await refusalOf(activate(client, code))).toBe('Expired verification code');
});

// Province 51 belongs to the US, as the last row shows, so it is unknown in Canada. The two rows
// with 48 and 33 differ from that one only in the state and the code, which shows that both
// restriction and eligibility are judged by state there.
test.each([
  [{ country: 'US' }, 'Invalid arguments'],
  [{ country: 'CA', province: 51 }, 'Invalid arguments'],
  [{ country: 'IR' }, 'Restricted region'],
  [{ country: 'US', province: 48 }, 'Restricted region'],
  [{ country: 'US', province: 33, reward_code: 'demo-invites' }, 'Referral code not eligible'],
  [{ country: 'DE', reward_code: 'made-up' }, 'Unknown referral code'],
  [{ country: 'US', province: 51, reward_code: 'demo-invites' }, undefined],
])('the residence %j: %s', async (body, type) => {
  const client = sandbox.connect();
  // Starts from a new account, since a verified one would be refused before any of these checks.
  await activate(client, await create(client));
  expect(await refusalOf(client.call('PUT /account/profile', { body }))).toBe(type);
});

test('a verified customer cannot move by themselves', async () => {
  // The default customer of the sandbox is already verified, so the call fails on that and not on
  // the country.
  const client = await sandbox.connectAs();
  const moved = await client.call('PUT /account/profile', { body: { country: 'DE' } });
  expect(moved.status).toBe(403);
});
