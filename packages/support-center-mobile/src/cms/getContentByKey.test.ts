/*
 * Runs getContentByKey against a mocked fetch and checks, for each case, the result, the address
 * asked for and the level of the log entry.
 */
import { addLogSink, type LogEntry } from '@frontend/logger';
import { getContentByKey } from './getContentByKey';

const entries: LogEntry[] = [];
addLogSink((entry) => entries.push(entry));
const document = { key: 'faq', name: 'Questions' };

beforeEach(() => {
  // Emptied in place, since the sink goes on pushing to this very array.
  entries.length = 0;
});

test.each([
  ['the document', '{"content":[{"key":"faq","name":"Questions"}]}', 200, document, 'info'],
  ['no document', '{"content":[]}', 200, null, 'info'],
  ['an error in JSON', '{"errors":[]}', 500, null, 'info'],
  ['no JSON', '<html>', 200, null, 'error'],
])('an answer with %s gives what there is', async (_case, body, status, content, level) => {
  const fetch = jest.spyOn(globalThis, 'fetch').mockResolvedValue(new Response(body, { status }));
  await expect(getContentByKey('faq')).resolves.toEqual({ success: content !== null, content });
  expect(String(fetch.mock.lastCall?.[0])).toMatch(
    /\/api\/cms\/data\?include=content&country_code=US&request_id=csdk_faq&key=faq&locale=en-US$/,
  );
  // An array must match in length too, so a second log entry would fail the case.
  expect(entries).toMatchObject([{ level, logger: 'getContentByKey' }]);
});
