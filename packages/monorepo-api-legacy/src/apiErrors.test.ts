/** @jest-environment node */
import { type ApiError, ZwebRequestError } from '@frontend/zweb-request';
import {
  API_GENERAL_PERMISSION_DENIED,
  checkForMandatoryDeviceApprovalError,
  getApiErrorCode,
  getApiErrors,
  getDeviceCheckTokens,
  parseApiError,
  parsePath,
  UploadDocumentError,
} from '.';

const requestError = (zwebErrors?: ApiError[]) =>
  new ZwebRequestError({
    reason: 'answer',
    request: { path: '/session', query: {}, operation: undefined, fetch: { url: '', options: {} } },
    zwebErrors,
  });

test('the entries of a failure are found wherever they stand, and a damaged body gives none', () => {
  const entries = [{ type: 'Weak password' }];
  expect(getApiErrors(requestError(entries))).toBe(entries);
  expect(getApiErrors(requestError())).toBeUndefined();
  expect(getApiErrors(new UploadDocumentError(JSON.stringify({ errors: entries })))).toEqual(
    entries,
  );
  for (const body of ['{"errors": []}', '{"result": 1}', '<html>']) {
    expect(getApiErrors(new UploadDocumentError(body))).toBeUndefined();
  }
  expect(getApiErrors('a text')).toBeUndefined();
});

test('the token of a device check never becomes a message', () => {
  const error = requestError([{ type: 'Unapproved device', msg: 'TOKEN-1' }]);
  expect(parseApiError(error)).toBe('Unapproved device');
  expect(getDeviceCheckTokens(error)).toEqual(['TOKEN-1']);
  expect(checkForMandatoryDeviceApprovalError([{ type: 'Mandatory device approval' }])).toBe(true);
});

test('codes compare by identity, and messages fall back to what the failure says of itself', () => {
  expect(getApiErrorCode(requestError([{ type: 'Permission denied' }]))).toBe(
    API_GENERAL_PERMISSION_DENIED,
  );
  expect(getApiErrorCode(new Error('offline'))).toBeUndefined();
  expect(parseApiError(requestError([{ type: 'Login', msg: 'Invalid sign-in' }]))).toBe(
    'Invalid sign-in',
  );
  expect(parseApiError(new Error('offline'))).toBe('offline');
});

test.each([
  [
    '/trades/ptl/AB1-CD2-EF3?a=1?b=2',
    { path: '/trades/ptl/<id>', extra: { queryString: 'a=1', quoteId: 'AB1-CD2-EF3' } },
  ],
  [
    '/deposits/credit-card/ptl/REF/QUOTE',
    {
      path: '/deposits/credit-card/ptl/<refId>/<quoteId>',
      extra: { refId: 'REF', quoteId: 'QUOTE' },
    },
  ],
  [
    '/deposits/credit-card/ptl/QUOTE',
    {
      path: '/deposits/credit-card/<refId>/<quoteId>',
      extra: { refId: 'ptl', quoteId: 'QUOTE' },
    },
  ],
  [
    '/deposits/credit-card/01234567-0123-0123-0123-0123456789ab',
    { path: '/deposits/credit-card/<id>', extra: {} },
  ],
  [`/devices/${'a'.repeat(20)}`, { path: '/devices/<id>', extra: {} }],
  [`/devices/${'a'.repeat(19)}`, { path: `/devices/${'a'.repeat(19)}`, extra: {} }],
  [
    '/markets/BTCUSD/ticker/history',
    {
      path: '/markets/<pair>/ticker/history',
      extra: { pair: 'BTCUSD' },
      tags: { pair: 'BTCUSD' },
    },
  ],
  ['/markets/BTC-USD/ticker/history', { path: '/markets/BTC-USD/ticker/history', extra: {} }],
])('%s groups under one path', (url, parsed) => {
  expect(parsePath(url)).toEqual(parsed);
});
