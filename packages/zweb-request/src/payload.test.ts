/** @jest-environment node */
import { createPayload, decodeQuery, encodeQuery, getCsrfAuthTokenFromStoredMetadata } from '.';

const JSON_TYPE = 'application/json';
const list = [1];

// The rows give body, headers, expected body and expected type. Text that parses as JSON is
// labelled so, even a bare `123`, while `plain` gets no type. A type set by the caller wins, in
// whatever letter case its header is written.
test.each([
  ['', {}, '', undefined],
  ['[]', {}, '[]', JSON_TYPE],
  ['123', {}, '123', JSON_TYPE],
  ['plain', {}, 'plain', undefined],
  [{ a: 1 }, {}, '{"a":1}', JSON_TYPE],
  [{ a: 1 }, { 'CONTENT-TYPE': 'text/plain' }, '{"a":1}', 'text/plain'],
  [list, {}, list, undefined],
  [undefined, { 'Content-Type': JSON_TYPE }, undefined, JSON_TYPE],
])('a body of %j with %j', (body, headers, expectedBody, contentType) => {
  expect(createPayload(body, headers)).toEqual({ body: expectedBody, contentType });
});

test('a record becomes a form when asked, and the platform names its type', () => {
  const { body, contentType } = createPayload(
    { name: 'a', tags: ['x', 'y'], none: null },
    { 'Content-Type': 'multipart/form-data' },
  );
  // The type of a form must name the boundary between its parts, which only the platform knows
  // when it sends the form.
  expect(contentType).toBeUndefined();
  expect([...(body as FormData)]).toEqual([
    ['name', 'a'],
    ['tags', 'x'],
    ['tags', 'y'],
  ]);
});

test('a query reads back as it was written', () => {
  const query = {
    base: [
      { class: 'currency', name: 'BTC' },
      { class: 'equity', name: 'A&B' },
    ],
    quote: { asset: 'USD' },
    keys: ['a', 'b'],
    page: '2',
  };
  expect(decodeQuery(encodeQuery(query))).toEqual(query);
  // Only asks that the call returns something; the check that counts is the next one, on a fresh
  // object.
  expect(decodeQuery('__proto__[polluted]=1')).toEqual(expect.anything());
  expect(({} as { polluted?: string }).polluted).toBeUndefined();
});

test('the CSRF token reads back from the stored slice', () => {
  const key = 'persist:authenticationEncrypted';
  expect(getCsrfAuthTokenFromStoredMetadata({})).toBeNull();
  expect(getCsrfAuthTokenFromStoredMetadata({ [key]: '{}' })).toBeNull();
  // The token is JSON text inside JSON text, so its inner quotes must be gone too.
  expect(getCsrfAuthTokenFromStoredMetadata({ [key]: '{"csrfAuthToken":"\\"t\\""}' })).toBe('t');
});
