/** @jest-environment node */
import { isEEAUserSelector } from './region';

jest.mock('@frontend/device-locale', () => ({
  getDeviceLocale: () => ({ languageTag: 'de-AT', regionCode: 'AT', languageCode: 'de' }),
}));

test.each([
  ['DE', true],
  ['US', false],
  // A visitor, whose device is at home in Austria.
  [undefined, true],
])('whether a customer in %s lives in the EEA: %s', (country, isEEA) => {
  const state = { userAccount: { accountProfile: country && { country } } };
  expect(isEEAUserSelector(state as never)).toBe(isEEA);
});
