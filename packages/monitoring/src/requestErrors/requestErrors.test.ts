/** @jest-environment node */
import { type ApiError, type HttpResponse, ZwebRequestError } from '@frontend/zweb-request';
import {
  clearLocalReports,
  getLocalReports,
  getZwebErrorListener,
  getZwebRequestErrorLog,
  setConfig,
  type ZwebErrorIgnoreEntry,
} from '..';

const answer = (status: number, headers: Record<string, string> = {}): HttpResponse => ({
  status,
  statusText: 'Service Unavailable',
  ok: false,
  url: 'https://api.test/markets',
  headers: new Headers(headers),
  text: async () => '',
  json: async () => ({}),
});

const marketsError = (zwebErrors?: ApiError[]) =>
  new ZwebRequestError({
    reason: 'answer',
    request: {
      path: '/markets',
      query: {},
      operation: { id: 'markets', module: 'markets', route: '/markets', security: false },
      fetch: { url: '', options: { method: 'GET' } },
    },
    response: answer(503, { 'x-trace-id': 'trace-1' }),
    zwebErrors,
    zwebData: { result: null },
  });

test('a failure without a backend entry still has every tag', () => {
  expect(getZwebRequestErrorLog(marketsError())).toMatchObject({
    message: 'API Error: get /markets | status: 503 | Missing Error Type',
    options: {
      tags: {
        apiQuery: 'None',
        apiTraceID: 'trace-1',
        apiOwnerHandle: 'Missing Owner Handle',
        apiErrorMessage: 'Missing Error Message',
        apiHasResult: false,
      },
    },
  });
  expect(getZwebRequestErrorLog(new Error('offline'))).toBeUndefined();
});

test('what the customer typed into a refused field is never reported', () => {
  const entry = { field: 'new_password', type: 'Invalid', value: 'hunter2' };
  const log = getZwebRequestErrorLog(
    marketsError([
      entry,
      { ...entry, field: 'national_id' },
      { type: 'Invalid', value: 'hunter2' },
    ]),
  );
  expect(log?.options.extra.zwebErrors).toMatchObject([
    { field: 'new_password', type: 'Invalid' },
    { field: 'national_id' },
    { type: 'Invalid' },
  ]);
  expect(JSON.stringify(log)).not.toContain('hunter2');
});

test.each<[isReported: boolean, type: string | undefined, ignored: ZwebErrorIgnoreEntry[]]>([
  [true, 'Rate limit', []],
  [false, 'Rate limit', ['Rate limit']],
  [true, 'Rate limit', [{ type: 'Rate limit', url: '/trades' }]],
  [false, 'Rate limit', [{ type: 'Rate limit', url: '/markets', status: 503 }]],
  [false, undefined, [{ types: ['Rate limit'] }]],
  [true, 'Other', [{ types: ['Rate limit'] }]],
  [false, 'Other', [{ status: 0 }]],
  [true, 'Other', [{ status: 500 }]],
])('reported: %s for type %s with %j ignored', (isReported, type, ignored) => {
  setConfig({});
  clearLocalReports();
  getZwebErrorListener(ignored)({ error: marketsError(type ? [{ type }] : []) });
  expect(getLocalReports()).toHaveLength(isReported ? 1 : 0);
});
