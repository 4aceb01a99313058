/** @jest-environment node */
import { fetchInTime, setZwebRequestConfig, zwebRequest, zwebRequestXhr } from '.';

beforeEach(() => {
  jest.useFakeTimers();
  setZwebRequestConfig({ domain: 'https://api.test' });
});
afterEach(() => jest.useRealTimers());

/** After how many seconds it ends. */
async function endOf(promise: Promise<unknown>): Promise<number> {
  // The fake timers also stand in for `Date`, so this clock moves only as the timers below are
  // run.
  const begin = Date.now();
  const read = () => (Date.now() - begin) / 1000;
  // `read` serves both outcomes, so a rejected request gives its second just as a fulfilled one
  // does.
  const end = promise.then(read, read);
  // The async form lets promises settle between timers, so a chunk is read, and may set a new
  // timer, before the clock moves on.
  await jest.runAllTimersAsync();
  return end;
}

/** An answer of which a piece comes at each of these seconds, and then nothing more. */
function answerIn(pieces: Record<number, string>) {
  const encoder = new TextEncoder();
  global.fetch = jest.fn(async (_url, init) => {
    const body = new ReadableStream({
      start(controller) {
        for (const [second, piece] of Object.entries(pieces)) {
          const send = () =>
            piece ? controller.enqueue(encoder.encode(piece)) : controller.close();
          // An empty piece closes the stream: `100: ''` ends the answer at second 100.
          setTimeout(send, Number(second) * 1000);
        }
        // The body is not tied to the signal by itself. Without this, a read that was given up
        // would wait forever.
        init?.signal?.addEventListener('abort', () => controller.error(new Error('aborted')));
      },
    });
    return new Response(body);
  });
}

const SENDERS = {
  'the backend': () => zwebRequest({ path: '/statement' }),
  'another host': async () => (await fetchInTime('https://other.test')).json(),
};

test.each(Object.entries(SENDERS))(
  'an answer of %s may take as long as it gets on',
  async (_name, send) => {
    answerIn({ 0: '{', 25: '"result":', 50: '"done"', 75: '}', 100: '' });
    expect(await endOf(send())).toBe(100);
  },
);

test.each(Object.entries(SENDERS))(
  'an answer of %s that falls silent ends',
  async (_name, send) => {
    // Nothing closes this stream. The last piece comes at 25, and 30 silent seconds later, at 55,
    // the request must end.
    answerIn({ 0: '{', 25: '"result":' });
    expect(await endOf(send())).toBe(55);
  },
);

test('an upload lasts for as long as it gets on, and no longer', async () => {
  const upload: { onprogress?: (event: object) => void } = {};
  const ignored = Object.fromEntries(
    ['open', 'setRequestHeader', 'send', 'abort'].map((name) => [name, () => {}]),
  );
  // None of these methods fires an event, so the transfer itself can never settle the promise.
  global.XMLHttpRequest = jest.fn(() => ({ ...ignored, upload })) as never;
  const sending = zwebRequestXhr({ path: '/picture', options: { timeoutMs: 10_000 } });
  for (const second of [8, 16, 24]) setTimeout(() => upload.onprogress?.({}), second * 1000);
  // The last progress at 24 plus the 10 seconds of `timeoutMs` makes 34. Unrenewed, the limit
  // would end it at 10.
  expect(await endOf(sending)).toBe(34);
});
