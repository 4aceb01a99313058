/** @jest-environment node */
import { setZwebRequestConfig } from '@frontend/zweb-request';
import { mapCommandError } from './commandErrors';
import { httpCommandClient } from './httpCommandClient';

/**
 * Grows with each request of the file, so its full content is compared right after the first one,
 * before further commands add to it.
 */
const sent: unknown[] = [];
let answer: () => Response;

beforeAll(() => {
  setZwebRequestConfig({ domain: 'https://api.vorlan.test' });
  // `answer` is read when the request is made, so a test can change the reply between two
  // commands.
  jest.spyOn(globalThis, 'fetch').mockImplementation(async (url, init) => {
    sent.push([String(url), init?.method, JSON.parse(String(init?.body))]);
    return answer();
  });
});
afterAll(() => jest.restoreAllMocks());

const message = { threadId: 'a/b', chatId: 'chat', text: 'Hello', clientRequestId: 'id' };

test('a command goes to its thread', async () => {
  answer = () => Response.json({ runId: 'run' });
  await expect(httpCommandClient.sendMessage(message)).resolves.toMatchObject({ runId: 'run' });
  // The thread is named in the path, so the body is expected without it; the slash in `a/b` must
  // arrive as `%2F`.
  const { threadId: _, ...body } = message;
  expect(sent).toEqual([
    ['https://api.vorlan.test/api/chat/sessions/a%2Fb/messages', 'POST', body],
  ]);
  // A run id is also taken under its snake case name and as a number: 7 comes back as the text
  // `7`.
  answer = () => Response.json({ run_id: 7 });
  await expect(httpCommandClient.sendMessage(message)).resolves.toMatchObject({ runId: '7' });
  // Cancelling reads nothing from the answer, so a reply without a body must not make it fail.
  answer = () => new Response(null, { status: 204 });
  await httpCommandClient.cancel({ threadId: 'a', clientRequestId: 'id' });
});

test.each([
  ['no connection', () => Promise.reject(), 'network_unavailable', true],
  ['a refusal', () => Response.json({}, { status: 409 }), 'turn_failed', false],
  ['a thread that is gone', () => Response.json({}, { status: 404 }), 'turn_failed', true],
  ['a plea to wait', () => Response.json({}, { status: 429 }), 'turn_failed', true],
  ['a fault', () => new Response('<html>', { status: 502 }), 'turn_failed', true],
  ['an answer without a run', () => Response.json({ runId: '' }), 'turn_failed', true],
])('%s is told in the words of the chat', async (_, given, code, retryable) => {
  // The cast is for the first case, which gives a rejected promise. The mock is async, so
  // returning that promise makes `fetch` itself reject.
  answer = given as () => Response;
  // The error is turned into a plain value here, so that its mapping to a code can be checked.
  const failure = await httpCommandClient.sendMessage(message).catch((error) => error);
  expect(mapCommandError(failure)).toMatchObject({ code, retryable });
});
