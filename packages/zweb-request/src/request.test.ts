/** @jest-environment node */
import { createServer, type RequestListener, type Server } from 'node:http';
import type { AddressInfo } from 'node:net';
import {
  encodeSegmentationHeader,
  isZwebRequest2025Error,
  isZwebRequestError,
  isZwebRequestErrorWithAtLeastOneError,
  type ResponseParser,
  setZwebRequestConfig,
  type ZwebRequestError,
  type ZwebRequestParams,
  zwebRequest,
  zwebRequest2025,
  zwebRequestCustom,
  zwebRequestSse,
} from '.';

let server: Server;
let origin: string;
/**
 * Looked up anew at each request, so a test changes the server's answer by assigning this before
 * it calls.
 */
let respond: RequestListener;

beforeAll(async () => {
  server = createServer((request, response) => respond(request, response));
  // Port 0 lets the system choose a free one, which is read back for `origin`.
  await new Promise<void>((resolve) => server.listen(0, resolve));
  origin = `http://localhost:${(server.address() as AddressInfo).port}`;
});

afterAll(() => server.close());

/**
 * Without an argument, the limit falls back to `LONGEST_SILENCE_MS`. It runs before each test, so
 * a short limit or a missing token getter doesn't carry over to the next.
 */
const configure = (timeoutMs?: number) =>
  setZwebRequestConfig({
    domain: origin,
    requestDefaults: { headers: { 'x-default': 'yes' } },
    getCsrfAuthToken: () => 'csrf-secret',
    timeoutMs,
  });

beforeEach(() => configure());

const answerWith =
  (status: number, body: string): RequestListener =>
  (_request, response) => {
    response.writeHead(status);
    response.end(body);
  };

/**
 * The throw for a call that succeeds sits in the first handler of `then`, so the second one can't
 * catch it. Errors of another class are thrown on and show up in the test as they are.
 */
const failureOf = (call: Promise<unknown>): Promise<ZwebRequestError> =>
  call.then(
    () => {
      throw new Error('The call should have failed');
    },
    (error) => {
      if (!isZwebRequestError(error)) throw error;
      return error;
    },
  );

/**
 * Sends the head and the start of a body but never ends it, so the call gets as far as reading.
 */
const hang: RequestListener = (_request, response) => {
  response.writeHead(200);
  response.write('{"result":');
};
/**
 * Destroys the socket only once the first piece is written, so that the loss strikes while the
 * body is read.
 */
const cutShort: RequestListener = (request, response) => {
  response.write('{"result":', () => request.socket.destroy());
};
/**
 * Gives no answer at all, so that the sending itself fails.
 */
const drop: RequestListener = (request) => request.socket.destroy();

test.each<[string, RequestListener, Partial<ZwebRequestError>]>([
  ['a page instead of JSON', answerWith(200, '<html>'), { reason: 'answer', data: '<html>' }],
  ['a bare value', answerWith(200, 'null'), { reason: 'answer' }],
  ['an empty body', answerWith(200, ''), { reason: 'answer' }],
  [
    'errors beside a good status',
    answerWith(200, '{"result":{"status":"x"},"errors":[{"type":"Bad"}]}'),
    { reason: 'answer', zwebErrors: [{ type: 'Bad' }] },
  ],
  ['a bad status without errors', answerWith(503, '{}'), { reason: 'answer', zwebData: {} }],
  [
    'errors of an unknown form',
    answerWith(200, '{"result":{},"errors":["Busy",null]}'),
    { reason: 'answer', zwebErrors: [{ error: 'Busy' }, { error: 'null' }] },
  ],
  ['a connection lost in the body', cutShort, { reason: 'network' }],
  ['a lost connection', drop, { reason: 'network' }],
])('%s ends in a request error', async (_name, listener, expected) => {
  respond = listener;
  // `toMatchObject` compares only the fields that a row names.
  expect(await failureOf(zwebRequest({ path: '/x' }))).toMatchObject(expected);
});

test('a warning beside a result is no failure', async () => {
  respond = answerWith(200, '{"result":"done","errors":[{"severity":"W","type":"Late"}]}');
  expect(await zwebRequest({ path: '/x' })).toMatchObject({ data: { result: 'done' } });
});

test('a body that never ends is a time-out', async () => {
  // These 200 ms run as two timers of 100 ms each, since the last stretch is at most half of the
  // limit.
  configure(200);
  respond = hang;
  expect(await failureOf(zwebRequest({ path: '/x' }))).toMatchObject({ reason: 'timeout' });
});

test('an answer that came while the app stood still counts, however late it is read', async () => {
  configure(2000);
  respond = (_request, response) => {
    response.end('{"result":"here"}');
    // Server and client share this thread, so the wait stops both for 2200 ms, longer than the
    // limit of 2000. The first timer, set to 1000 ms, is overdue by then, but it only starts the
    // last stretch of another 1000 ms, in which the answer is read.
    Atomics.wait(new Int32Array(new SharedArrayBuffer(4)), 0, 0, 2200);
  };
  expect(await zwebRequest({ path: '/x' })).toMatchObject({ data: { result: 'here' } });
});

test('an abort ends the call at once, before and while it runs', async () => {
  respond = hang;
  const controller = new AbortController();
  const running = failureOf(zwebRequest({ path: '/x', options: { signal: controller.signal } }));
  setTimeout(() => controller.abort(), 20);
  expect(await running).toMatchObject({ reason: 'aborted' });
  // This signal has already fired and won't send its event again, so the call has to look at
  // `aborted` when it starts.
  const late = zwebRequest({ path: '/x', options: { signal: controller.signal } });
  expect(await failureOf(late)).toMatchObject({ reason: 'aborted' });
});

test('a time-out is told as one where signals carry no reason, as on the phones', async () => {
  configure(200);
  respond = () => {};
  // With the getter silenced, the reason can come only from the `onEnd` callback of the patience.
  const reason = jest.spyOn(AbortSignal.prototype, 'reason', 'get').mockReturnValue(undefined);
  const failure = await failureOf(zwebRequest({ path: '/x' }));
  // Restored before the assertion, so that a failing one doesn't leave the mock in place.
  reason.mockRestore();
  expect(failure).toMatchObject({ reason: 'timeout' });
});

test('a parser of the caller decides alone what is a failure', async () => {
  respond = answerWith(404, 'nothing');
  const read = (parser: ResponseParser<string>) =>
    zwebRequestCustom({ path: '/x', custom: { parser } });
  expect((await read((response) => response.text())).data).toBe('nothing');
  const own = new Error('Unreadable');
  // `toBe` asks for the very same error: what a parser throws isn't wrapped as a network failure.
  await expect(read(() => Promise.reject(own))).rejects.toBe(own);
});

test('both body formats give their data, and their errors to the matching guards', async () => {
  respond = answerWith(200, '{"data":[1],"result":2}');
  expect((await zwebRequest2025({ path: '/x' })).data).toEqual([1]);
  // The legacy call hands over the whole body, where the newer one takes out `data`.
  expect((await zwebRequest({ path: '/x' })).data).toEqual({ data: [1], result: 2 });
  respond = answerWith(204, '');
  expect((await zwebRequest({ path: '/x' })).data).toBeUndefined();
  respond = answerWith(400, '{"errors":[{"error":"Nope"}]}');
  const failure = await failureOf(zwebRequest2025({ path: '/x' }));
  // Both guards hold because a refused answer carries the raw body as well as the list taken from
  // it.
  expect(isZwebRequest2025Error(failure)).toBe(true);
  expect(isZwebRequestErrorWithAtLeastOneError(failure)).toBe(true);
});

test('an answer that can have no body arrives where the browser gives it an empty one', async () => {
  // A `Response` with status 204 can't be built with a body, so an own property hides the getter
  // and supplies an empty stream.
  const answer = Object.defineProperty(new Response(null, { status: 204 }), 'body', {
    value: new Blob([]).stream(),
  });
  const fetching = jest.spyOn(global, 'fetch').mockResolvedValue(answer);
  expect((await zwebRequest({ path: '/x' })).data).toBeUndefined();
  fetching.mockRestore();
});

async function sentHeaders(params: Omit<ZwebRequestParams, 'path'>) {
  let headers: Record<string, unknown> = {};
  respond = (request, response) => {
    // Node gives header names in lower case, hence the spelling in the expectations. The URL
    // travels along in the same record.
    headers = { ...request.headers, url: request.url };
    response.end('{}');
  };
  await zwebRequest({ path: '/x', ...params });
  return headers;
}

test('only the internal API host sees the token and the default headers', async () => {
  expect(
    await sentHeaders({
      query: { quote: { asset: 'USD' }, keys: ['a', 'b'], none: undefined },
      config: {
        basePath: '/api',
        csrf: { contextId: 'TRANSFERS' },
        segmentation: { channel: 1, device: 2, product: 18, feature: 3 },
      },
      options: { method: 'POST', body: { a: 1 } },
    }),
  ).toMatchObject({
    url: '/api/x?quote%5Basset%5D=USD&keys%5B0%5D=a&keys%5B1%5D=b',
    'x-csrf-token': 'csrf-secret',
    'x-csrf-context': 'TRANSFERS',
    'x-default': 'yes',
    'x-segmentation': encodeSegmentationHeader(1, 2, 18, 3),
    'content-type': 'application/json',
  });
  // The host is the same as before. Naming a domain in the call is enough to make it external.
  const elsewhere = await sentHeaders({ config: { domain: origin } });
  expect(elsewhere['x-csrf-token']).toBeUndefined();
  expect(elsewhere['x-default']).toBeUndefined();
});

test('a call in a CSRF context is not sent without a token, unless it says so', async () => {
  // This config has no `getCsrfAuthToken`, so no token can be found.
  setZwebRequestConfig({ domain: origin });
  const csrf = { contextId: 'TRANSFERS' };
  const refused = zwebRequest({ path: '/x', config: { csrf } });
  expect(await failureOf(refused)).toMatchObject({ reason: 'unauthenticated' });
  // Needs no `expect`: a refusal would reject here and fail the test.
  await sentHeaders({ config: { csrf: { ...csrf, preventNoAuthRequest: false } } });
});

test('what describes a request for logs and caches holds no secret', async () => {
  respond = answerWith(401, '{"errors":[{"type":"Unapproved device","msg":"check-token"}]}');
  const failure = await failureOf(
    zwebRequest({ path: '/x', options: { method: 'POST', body: { password: 'hunter2' } } }),
  );
  // The token was in the headers sent and the password in the body, yet the description keeps only
  // the caller's own headers and no body.
  expect(JSON.stringify(failure.request)).not.toMatch(/csrf-secret|hunter2/);
  // The message may name the type, `Unapproved device`, but not what `msg` holds.
  expect(failure.message).not.toContain('check-token');
});

test('server-sent events arrive one by one, in a stream that the caller can end', async () => {
  configure(1000);
  const accepted: unknown[] = [];
  respond = (request, response) => {
    accepted.push(request.headers.accept);
    response.writeHead(200, { 'content-type': 'text/event-stream' });
    // The second event is cut in the middle of its data. It's complete only with the blank line of
    // the later write, so `t` and `wo` must arrive as one `two`.
    response.write('event: token\ndata: one\n\ndata: t');
    // Later than the limit of 1000 ms, so a timer still running after the opening would end the
    // stream.
    setTimeout(() => response.write('wo\n\n'), 1200);
  };
  const controller = new AbortController();
  const { data } = await zwebRequestSse({ path: '/x', options: { signal: controller.signal } });
  const reader = data.getReader();
  expect((await reader.read()).value).toMatchObject({ event: 'token', data: 'one' });
  // The time limit covers the opening only.
  expect((await reader.read()).value).toMatchObject({ data: 'two' });
  // The call itself is long over; the abort still reaches the reader because `run` keeps
  // forwarding the signal for streams.
  controller.abort();
  await expect(reader.read()).rejects.toBeDefined();
  expect(accepted).toEqual(['text/event-stream']);
});
