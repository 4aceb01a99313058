/** @jest-environment node */
import { createFetchInterceptor } from './createFetchInterceptor';
import { isDomainExcluded } from './excludedDomains';
import { parseSetCookies } from './parseSetCookies';
import { defaultGetRequestKey, getRequestKeyWithBodyMatch } from './requestKeys';
import { endRestWaits, noteRestRequest, restMatchesPattern, waitForRestMatch } from './restMatches';

const API = 'https://api.test/api/internal';

test.each([
  [API, '/api/internal', undefined, true],
  [`${API}/orders?open=1`, ' /api/internal ', undefined, true],
  [`${API}x`, '/api/internal', undefined, false],
  ['/api/internal/orders', '/api/internal', undefined, true],
  [`${API}/orders`, 'internal/ord', undefined, true],
  [`${API}/orders`, API, undefined, true],
  [`${API}/orders`, 'https://other.test/api', undefined, false],
  [`${API}/orders`, 'http://', undefined, false],
  [API, ' ', undefined, false],
  [API, '/api', 'POST', false],
  [API, '/api', 'GET', true],
])('%s matches %j with the method %s: %s', (url, pattern, method, isMatch) =>
  expect(restMatchesPattern(url, pattern, method, 'GET')).toBe(isMatch),
);

test('a wait ends with the request, an abort or the replay', async () => {
  // Nothing is noted yet, so this wait stays open. The GET to the same address passes it by, and
  // the POST after it resolves it.
  const early = waitForRestMatch('/api', 'POST');
  noteRestRequest({ url: API, method: 'GET' });
  noteRestRequest({ url: API, method: 'POST' });
  await early;
  // The POST is still in the list of noted requests, so this resolves without a new one.
  await waitForRestMatch('/api', 'POST');

  await expect(waitForRestMatch('/none', undefined, AbortSignal.abort())).rejects.toThrow(
    'aborted',
  );
  const abort = new AbortController();
  const aborted = waitForRestMatch('/none', undefined, abort.signal);
  abort.abort();
  await expect(aborted).rejects.toThrow('aborted');

  const stopped = waitForRestMatch('/none');
  // This also forgets the noted POST, which the last check needs: were it still listed, that wait
  // would resolve before its signal is looked at.
  endRestWaits();
  await expect(stopped).rejects.toThrow('replay_stopped');
  await expect(waitForRestMatch('/api', 'POST', AbortSignal.abort())).rejects.toThrow('aborted');
});

// The image address is excluded for a HEAD request only, in lower case too, and a missing method
// does not count as one. In the second case "localhost" stands in the query and not in the host.
test.each([
  ['https://firestore.googleapis.com/v1', 'GET', true],
  [`${API}?from=localhost`, undefined, true],
  ['https://api.test/pay/img/avatar/1', 'head', true],
  ['https://api.test/pay/img/avatar/1', 'GET', false],
  ['https://api.test/pay/img/avatar/1', undefined, false],
  [API, 'GET', false],
])('%s with the method %s is excluded: %s', (url, method, isExcluded) =>
  expect(isDomainExcluded(url, method)).toBe(isExcluded),
);

test('cookies are told apart despite the commas in their dates', () => {
  // The comma after "Wed" is followed by "21" and a space, not by a name and "=", so it does not
  // split; the one before "device=" does. Only the first "=" parts name from value, which leaves
  // "a=b" whole.
  const header =
    'session-id=a=b; Path=/; Expires=Wed, 21 Oct 2026 07:28:00 GMT; HttpOnly, device=2; Max-Age=0';
  expect(parseSetCookies(header)).toEqual([
    {
      name: 'session-id',
      value: 'a=b',
      attributes: { path: '/', expires: 'Wed, 21 Oct 2026 07:28:00 GMT', httponly: true },
    },
    { name: 'device', value: '2', attributes: { 'max-age': '0' } },
  ]);
  expect(parseSetCookies('')).toEqual([]);
});

test('a key names a document, and does not depend on when the road is run', () => {
  const request = (from: string) => ({
    method: 'GET',
    url: `${API}/prices?from=${from}`,
    body: '',
  });
  // The colons are percent-encoded, and the pattern for times takes "%" as well, so the whole
  // timestamp becomes "time". The second date gives the same text and key, while "all" is no time
  // and changes the hash.
  const key = defaultGetRequestKey(request('2026-12-27T02%3A00%3A00.000Z'), 1);
  expect(key).toMatch(/^GET_api_internal_prices_\w+_1$/);
  expect(defaultGetRequestKey(request('2027-01-02T11%3A30%3A00.000Z'), 1)).toBe(key);
  expect(defaultGetRequestKey(request('all'), 1)).not.toBe(key);

  const order = { method: 'POST', url: `${API}/orders`, body: '{"side":"buy"}' };
  const orderKey = getRequestKeyWithBodyMatch(order, 1);
  // The call number plays no part in this key; only the method, the address and the body do.
  expect(getRequestKeyWithBodyMatch(order, 2)).toBe(orderKey);
  expect(getRequestKeyWithBodyMatch({ ...order, body: '{}' }, 1)).not.toBe(orderKey);
});

test('the interceptor stands before the function that was there, once, and only while active', async () => {
  const network = jest.fn(async () => new Response('network'));
  const holder = { fetch: network as typeof fetch };
  let isActive = true;
  const answer = (text: string) => jest.fn(async () => new Response(text));
  const [handleExcludedDomain, handleRequest] = [answer('excluded'), answer('handled')];
  const { setupFetchInterceptor, restoreFetch } = createFetchInterceptor({
    isActive: () => isActive,
    handleExcludedDomain,
    handleRequest,
  });
  const read = async (...request: Parameters<typeof fetch>) =>
    (await holder.fetch(...request)).text();

  setupFetchInterceptor(holder);
  // A second setup must not wrap the interceptor in itself: one restore at the end has to bring
  // the first function back.
  setupFetchInterceptor(holder);
  expect(await read(new URL(API), { method: 'post' })).toBe('handled');
  // The handler gets the address as text and the method in upper case, then the earlier function
  // and the caller's own arguments unchanged.
  expect(handleRequest).toHaveBeenCalledWith(API, 'POST', network, new URL(API), {
    method: 'post',
  });
  expect(await read(new Request('http://localhost/'))).toBe('excluded');
  expect(await read('blob:https://api.test/1')).toBe('network');
  // The interceptor is still in place here, so it has to ask for the state at each call and not
  // just at setup.
  isActive = false;
  expect(await read(API)).toBe('network');
  restoreFetch(holder);
  expect(holder.fetch).toBe(network);
});
