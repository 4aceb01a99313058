/** @jest-environment node */
import { getCountryInfoV2 } from '../operations';
import { getAuthTokenExpiryMs, validateAuthToken } from './authToken';
import { getBillingAddressLabel } from './billingAddress';
import { getValidationSchema } from './getValidationSchema';

// The schema looks up the country's postal format through this operation, so the mock keeps the
// tests off the network.
jest.mock('../operations', () => ({ getCountryInfoV2: jest.fn() }));
const lookUp = jest.mocked(getCountryInfoV2);

/**
 * Only the middle part carries the claims. The outer two are fillers, which the functions under
 * test don't look at.
 */
const toToken = (claims: unknown) =>
  `a.${Buffer.from(JSON.stringify(claims)).toString('base64url')}.c`;

test('a token opens the form until the second in which it ends', () => {
  const now = Date.now() / 1000;
  // The second ahead leaves time for the check itself to run.
  const valid = toToken({ exp: now + 1 });
  expect(validateAuthToken(valid)).toEqual({ isValid: true, auth: valid });
  const reasonOf = (auth?: string) => {
    const check = validateAuthToken(auth);
    return check.isValid ? undefined : check.error.reason;
  };
  // The reasons stand in the order of the tokens. `a.b.c` has the three parts of a token, but its
  // middle doesn't decode to JSON.
  expect(
    [undefined, '', 'abc', 'a.b.c', toToken({}), toToken({ exp: now - 1 })].map(reasonOf),
  ).toEqual([
    'AUTH_MISSING',
    'AUTH_MISSING',
    'CANNOT_DECODE_JWT',
    'CANNOT_DECODE_JWT',
    'EXP_MISSING_IN_JWT',
    'EXPIRED',
  ]);
  // The string `'7'` gives null, as only a real number is accepted here.
  expect([toToken({ exp: 7 }), toToken({ exp: '7' }), 'abc'].map(getAuthTokenExpiryMs)).toEqual([
    7000,
    null,
    null,
  ]);
});

// The card's address needs both a city and a postal code to be used; with the city alone, the
// second row falls back to the customer's. There the city is enough, but a postal code without one
// gives an empty label.
test.each([
  [{ city: 'Graz', postal_code: '8010' }, { city: 'Linz' }, '••••\u00A0Graz, 8010'],
  [{ city: 'Graz' }, { city: 'Linz', postal_code: '4020' }, '••••\u00A0Linz, 4020'],
  [undefined, { city: 'Linz' }, '••••\u00A0Linz'],
  [{}, { postal_code: '4020' }, ''],
])('the address %j of a customer in %j reads "%s"', (address, profile, label) => {
  expect(getBillingAddressLabel(address, profile)).toBe(label);
});

describe('the billing address', () => {
  // Starts from a complete address and overrides single fields. It gives the names of the fields
  // with issues, or `undefined` if the address passes.
  const check = async (change: object) => {
    const typed = { address1: 'Main Street 1', city: 'Graz', postal_code: '8010', country: 'AT' };
    const result = await getValidationSchema().safeParseAsync({ ...typed, ...change });
    return result.error?.issues.map(({ path }) => path[0]);
  };

  test('has a postal code of its country, however it is written', async () => {
    lookUp.mockResolvedValue({ data: { result: { zip_format: '[0-9]{4}|x[a-z]' } } } as never);
    // The spaces around `8010` are ignored, and `XB` fits `x[a-z]` although the pattern is in
    // lower case.
    expect(await check({ postal_code: ' 8010 ' })).toBeUndefined();
    expect(await check({ postal_code: 'XB' })).toBeUndefined();
    expect(await check({ postal_code: '801' })).toEqual(['postal_code']);
    // Three checks, each with a new schema, led to one lookup, so the format is remembered outside
    // the schema. That is why the cases below use other countries: for AT the mock would not be
    // asked again.
    expect(lookUp).toHaveBeenCalledTimes(1);
    // Empty fields are reported whatever the format says, in the order of the form.
    expect(await check({ postal_code: '', city: '' })).toEqual(['city', 'postal_code']);
  });

  // The format is unknown in three ways: the lookup fails, its pattern isn't a valid regular
  // expression, or the country has none. Each time even `?` must pass, or the customer could not
  // go on.
  test.each([
    ['BE', () => Promise.reject(new Error('offline'))],
    ['CH', async () => ({ data: { result: { zip_format: '(' } } })],
    ['DE', async () => ({ data: { result: {} } })],
  ])('is not held back where the format of %s isn’t known', async (country, answer) => {
    lookUp.mockImplementation(answer as never);
    expect(await check({ country, postal_code: '?' })).toBeUndefined();
  });
});
