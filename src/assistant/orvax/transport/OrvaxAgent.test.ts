/** @jest-environment node */
import { createServer, type IncomingMessage, type ServerResponse } from 'node:http';
import type { AddressInfo } from 'node:net';
import { setZwebRequestConfig } from '@frontend/zweb-request';
import { lastValueFrom, tap, toArray } from 'rxjs';
import { resolveOrvaxBaseUrl } from './baseUrl';
import { OrvaxAgent, type OrvaxAgentOptions } from './OrvaxAgent';
import type { AgentEvent } from './types';

type Answer = (request: IncomingMessage, response: ServerResponse) => void;

/**
 * Set by each test before it connects. The server is created once and looks the variable up at
 * each request, which is why it gets a wrapper and not the value itself, still undefined at that
 * point.
 */
let answer: Answer;
const server = createServer((request, response) => answer(request, response));
let baseUrl: string;

const input = { threadId: 'thread', runId: 'run', messages: [], state: {}, tools: [] };
const text = (delta: string): AgentEvent => ({
  type: 'TEXT_MESSAGE_CONTENT',
  messageId: 'm',
  delta,
});
/**
 * One event as the server sends it; the empty line at the end is what closes it.
 */
const frame = (event: unknown) => `data: ${JSON.stringify(event)}\n\n`;
/**
 * Accepts the stream and then leaves it open. Node holds headers back until the first part of the
 * body, and here none may follow, so they have to be flushed.
 */
const stay: Answer = (_request, response) => {
  response.writeHead(200, { 'Content-Type': 'text/event-stream' });
  response.flushHeaders();
};

const createAgent = (options: Partial<OrvaxAgentOptions> = {}) =>
  new OrvaxAgent({ baseUrl, ...options });

beforeAll(async () => {
  // Port 0 lets the system choose a free one, so the address is known only after listening has
  // begun.
  await new Promise<void>((resolve) => server.listen(0, '127.0.0.1', resolve));
  baseUrl = `http://127.0.0.1:${(server.address() as AddressInfo).port}`;
  setZwebRequestConfig({ domain: baseUrl });
});
afterAll(() => {
  // Some tests leave answers open for good, and close by itself would wait for them.
  server.closeAllConnections();
  server.close();
});

test('a run is posted whole, and its answer is read through broken and unknown parts', async () => {
  const requests: unknown[] = [];
  answer = async (request, response) => {
    let body = '';
    for await (const chunk of request) body += chunk;
    requests.push([request.method, request.url, request.headers.accept, JSON.parse(body)]);
    // In order: a comment, a good text, JSON that breaks off, a null, an unknown type, a known
    // type without its delta, and a good text with other line ends and an extra field. Only the
    // two good texts may come out.
    const sent = Buffer.from(
      `: hello\n\n${frame(text('Grüße'))}data: {"type":\n\ndata: null\n\n${frame({ type: 'NEWS' })}` +
        `${frame({ type: 'TEXT_MESSAGE_CONTENT', messageId: 'm' })}event: x\r\ndata: ${JSON.stringify(text('!'))}\r\n\r\n`,
    );
    response.writeHead(200, { 'Content-Type': 'text/event-stream' });
    // Cut inside a letter of two bytes.
    const cut = sent.indexOf(Buffer.from('ü')) + 1;
    response.write(sent.subarray(0, cut));
    // The ü takes two bytes and the cut falls between them. The pause lets the halves arrive
    // apart, so the decoder must hold the first byte until the second is there.
    setTimeout(() => response.end(sent.subarray(cut)), 20);
  };
  const agent = createAgent({
    baseUrl: `${baseUrl}//`,
    // Differs from the agent's own Accept header only in case, and must give way to it. The two
    // slashes after the base address must not show up in the path either.
    getHeaders: async () => ({ accept: '*/*' }),
  });
  // The slash and the space in the id are encoded in the path, where a bare slash would split it,
  // but stay as they are in the body.
  const events = await lastValueFrom(agent.run({ ...input, threadId: 'a/b c' }).pipe(toArray()));
  expect(events).toEqual([text('Grüße'), text('!')]);
  expect(requests).toEqual([
    [
      'POST',
      '/api/chat/sessions/a%2Fb%20c/ag-ui',
      'text/event-stream',
      { ...input, threadId: 'a/b c' },
    ],
  ]);
});

test('a refusal, a lost connection and a silent backend fail both the stream and its waiter', async () => {
  const failures: [Answer, Partial<OrvaxAgentOptions>, string][] = [
    [
      (_request, response) => response.writeHead(401).end('unauthorized'),
      {},
      'HTTP 401: unauthorized',
    ],
    [(request) => request.destroy(), {}, 'fetch failed'],
    [
      () => {},
      { initialResponseTimeoutMs: 30 },
      'Orvax stream attachment timed out waiting for initial response.',
    ],
  ];
  for (const [given, options, message] of failures) {
    answer = given;
    const agent = createAgent(options);
    // Asked for before connecting, so that connect takes up this same signal. Both promises must
    // then fail with the same message, and not the waiter with a general abort.
    const attached = agent.waitForNextStreamAttach();
    await expect(lastValueFrom(agent.connect(input))).rejects.toThrow(message);
    await expect(attached).rejects.toThrow(message);
  }
});

// The signs of life come every 100 ms up to 600 ms, and the limit is 400 ms. Were the timer not
// started anew by each of them, the stream would fail before its text arrives at 600 ms. After
// that nothing comes, so it fails about 400 ms later.
test('a stream that falls silent fails; one whose backend gives a sign of life does not', async () => {
  const heartbeats = 6;
  answer = (request, response) => {
    stay(request, response);
    for (let count = 1; count <= heartbeats; count += 1) {
      setTimeout(() => response.write(': still here\n\n'), count * 100);
    }
    setTimeout(() => response.write(frame(text('Hello'))), heartbeats * 100);
  };
  const events: AgentEvent[] = [];
  const stream = createAgent({ initialResponseTimeoutMs: 400 }).connect(input);
  // Collected on the way, since the promise rejects and gives back none of the events.
  const reading = lastValueFrom(stream.pipe(tap((event) => events.push(event))));
  await expect(reading).rejects.toThrow('Orvax stream fell silent.');
  expect(events).toEqual([text('Hello')]);
});

test('a newer connection ends the one before it without an error', async () => {
  answer = stay;
  const agent = createAgent();
  const ends: string[] = [];
  const observe = (name: string) => ({
    error: () => ends.push(`${name} failed`),
    complete: () => ends.push(`${name} ended`),
  });
  const first = agent.beginNextStreamAttach();
  agent.connect(input).subscribe(observe('first'));
  // Called before the second connect, so that the first waiter is turned away and the second gets
  // a signal of its own.
  const second = agent.beginNextStreamAttach();
  await expect(first).rejects.toThrow('superseded by a newer connect');
  const stream = agent.connect(input).subscribe(observe('second'));
  await second;
  expect(ends).toEqual(['first ended']);
  stream.unsubscribe();

  const unanswered = agent.beginNextStreamAttach();
  // This request never gets its headers, so its waiter is still open when the run is aborted.
  answer = () => {};
  agent.connect(input).subscribe(observe('third'));
  agent.abortRun();
  await expect(unanswered).rejects.toThrow('Orvax stream attachment aborted.');
  expect(ends).not.toContain('third failed');
});

// Both pieces carry the same message id and so end up in one message; swapped, they would read
// "twoone ".
test('stored events are applied in their order', async () => {
  const agent = createAgent();
  await agent.replayEvents({
    threadId: 'thread',
    runId: 'run',
    events: [text('one '), text('two')].map((event) => ({ event })),
  });
  expect(agent.messages).toEqual([{ id: 'm', role: 'assistant', content: 'one two' }]);
});

// The second argument stands for development. It lets plain http through, but no other scheme, no
// relative path and no blank. Spaces around the address and slashes at its end are removed.
test('only a safe address is accepted, and in development an open one', () => {
  expect(resolveOrvaxBaseUrl(' https://api.vorlan.test// ', false)).toBe('https://api.vorlan.test');
  expect(resolveOrvaxBaseUrl('http://localhost:4000', true)).toBe('http://localhost:4000');
  expect(() => resolveOrvaxBaseUrl('http://api.vorlan.test', false)).toThrow('must use https://');
  expect(() => resolveOrvaxBaseUrl('ftp://api.vorlan.test', true)).toThrow('must use https://');
  expect(() => resolveOrvaxBaseUrl('/api', true)).toThrow('must be a valid absolute URL');
  expect(() => resolveOrvaxBaseUrl(' ', true)).toThrow('must be configured');
});
