/*
 * Checks which region is returned and what tracking is told when the storefront answers, answers
 * with nothing, or fails. The storefront and two tracking calls are mocks, and the device's
 * country is set to 'DE' before each test.
 */
import { DEFAULT_USER_DATA, trackingPlan } from '@frontend/monorepo-tracking-legacy';
import { getStorefrontCountry } from './storefront';
import { getNormalizedStoreRegion } from './storeRegion';

jest.mock('./storefront', () => ({ getStorefrontCountry: jest.fn() }));

const succeeded = jest.fn();
const failed = jest.fn();
// Put onto the shared object itself, so the code under test, which imports the same object, calls
// these mocks.
Object.assign(trackingPlan, {
  storeRegionFetchSucceeded: succeeded,
  storeRegionFetchFailed: failed,
});
const storefront = jest.mocked(getStorefrontCountry);

beforeEach(() => {
  jest.clearAllMocks();
  jest.replaceProperty(DEFAULT_USER_DATA, 'Device Country', 'DE');
});

// The first code is trimmed and put in capitals; an empty or absent one gives way to the device's
// country.
test.each([
  [' gb ', 'GB'],
  ['', 'DE'],
  [undefined, 'DE'],
])('the storefront %j gives %s', async (code, region) => {
  storefront.mockResolvedValue(code);
  expect(await getNormalizedStoreRegion()).toBe(region);
  expect(succeeded).toHaveBeenCalledWith({ countryCode: region });
});

test('a country that nobody knows is told as such', async () => {
  jest.replaceProperty(DEFAULT_USER_DATA, 'Device Country', undefined);
  storefront.mockResolvedValue(null);
  expect(await getNormalizedStoreRegion()).toBeUndefined();
  expect(succeeded).toHaveBeenCalledWith({ countryCode: 'unknown' });
});

// An empty object has neither message nor code, so both defaults are told; the numeric code 7 is
// told as text.
test.each([
  [{}, 'Error getting users app store region', '0'],
  [Object.assign(new Error('No store'), { code: 7 }), 'No store', '7'],
])('the failure %j is told, and the device’s country stands in', async (error, message, code) => {
  storefront.mockRejectedValue(error);
  expect(await getNormalizedStoreRegion()).toBe('DE');
  expect(failed).toHaveBeenCalledWith({ errorMessage: message, errorCode: code });
});

test('a failure without an error is not told', async () => {
  storefront.mockRejectedValue(undefined);
  expect(await getNormalizedStoreRegion()).toBe('DE');
  expect(failed).not.toHaveBeenCalled();
});
