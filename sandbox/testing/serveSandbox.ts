/*
 * Gives tests a running backend and clients that talk to it over HTTP as a browser would. The
 * server starts once per test file and is reset before each test, so a client has to be made
 * within the test that uses it. Each client carries its cookies and CSRF token from one answer to
 * the next call. Signing in first fetches a challenge, then sends its solution along with the
 * password.
 */
import { createHash } from 'node:crypto';
import { encodeQuery } from '@frontend/zweb-request';
import { customersState, DEMO_PASSWORD } from '../seeds/customers';
import { createSandbox, type Sandbox } from '../server';
import { steer } from './steer';

interface Sent {
  query?: Record<string, unknown>;
  body?: unknown;
  headers?: Record<string, string>;
}

const sha256 = (data: Buffer) => createHash('sha256').update(data).digest();

/** With the demo backend's difficulty of 4 bits, one try in 16 succeeds. */
export function solve({ data, randomness }: { data: string; randomness: number }): string {
  for (let attempt = 0; ; attempt += 1) {
    // Two hex digits per byte: a randomness of 8 gives 16 digits, and attempt 10 ends in "0a". The
    // padding matters, since the server's data and the solution are decoded together as whole
    // bytes.
    const solution = attempt.toString(16).padStart(randomness * 2, '0');
    // A first byte below 16 has its upper four bits at zero, which holds for 16 of 256 values.
    if (sha256(sha256(Buffer.from(data + solution, 'hex'))).readUInt8() < 16) return solution;
  }
}

export function createClient(origin: string) {
  const headers: Record<string, string> = {};

  // Headers of the call's own win over those that the client keeps. The call rejects if the answer
  // has no JSON body, as with a 204.
  async function call(operation: string, { query = {}, body, headers: own }: Sent = {}) {
    const [method, path = ''] = operation.split(' ');
    const address = path.startsWith('/sandbox') ? path : `/api/internal${path}`;
    const search = encodeQuery(query);
    const response = await fetch(`${origin}${address}${search && `?${search}`}`, {
      method,
      headers: {
        ...headers,
        ...(body !== undefined && { 'content-type': 'application/json' }),
        ...own,
      },
      body: body === undefined ? undefined : JSON.stringify(body),
    });
    // Node's fetch keeps no cookies, so this does. With "a=1; b=2" kept, a new "a=3; Path=/"
    // leaves "b=2; a=3". The name is compared with its "=", so that "a" doesn't replace "ab".
    for (const line of response.headers.getSetCookie()) {
      const [cookie = ''] = line.split(';');
      const name = cookie.slice(0, cookie.indexOf('=') + 1);
      const others = headers.cookie?.split('; ').filter((kept) => !kept.startsWith(name)) ?? [];
      headers.cookie = [...others, cookie].join('; ');
    }
    const token = response.headers.get('x-csrf-token');
    if (token) headers['x-csrf-token'] = token;
    // biome-ignore lint/suspicious/noExplicitAny: each test knows the answer that it looks at
    const answer: any = await response.json();
    return { status: response.status, ...answer };
  }

  async function signIn(email = 'demo@vorlan.test', details: object = {}) {
    const { result } = await call('GET /session');
    return call('POST /session', {
      headers: { 'x-pow': solve(result.challenge2) },
      body: {
        credentials: {
          type: 'username_password',
          user_identifier: email,
          password: DEMO_PASSWORD,
        },
        ...details,
      },
    });
  }

  return { origin, headers, call, signIn };
}

export type Client = ReturnType<typeof createClient>;

/** A backend for the test file, with a new world for each test. */
export function serveSandbox() {
  // Set in beforeAll, after serveSandbox has returned. So steer gets a function that reads the
  // origin later, not its value.
  let sandbox: Sandbox;
  let origin: string;
  beforeAll(async () => {
    sandbox = await createSandbox();
    origin = await sandbox.listen();
  });
  beforeEach(() => createClient(origin).call('POST /sandbox/reset'));
  afterEach(() => sandbox.requireAllAnswered());
  afterAll(() => sandbox.close());

  return {
    ...steer(() => origin),
    connect: () => createClient(origin),
    /** Signs in past the second factor and the device approval. */
    async connectAs(username = 'demo'): Promise<Client> {
      // Changes the server's world directly, which works because it runs in this process. It
      // precedes the sign-in, which would otherwise meet an unapproved device.
      for (const customer of customersState(sandbox.world)) customer.hasApprovedDevice = true;
      const client = createClient(origin);
      await client.signIn(`${username}@vorlan.test`, {
        tfa: { otp: '123456', otp_id: 'totp-app' },
      });
      return client;
    },
  };
}
