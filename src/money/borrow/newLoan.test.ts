/** @jest-environment node */
import { canInitiateNewLoan } from './newLoan';

// The minimum is rounded up to a whole number first: 10.2 becomes 11, so 10.5 is too little and 11
// is just enough.
test.each([
  [10.5, 10.2, false],
  [11, '10.2', true],
  [11, 11, true],
  [1000, 0, false],
  [1000, -5, false],
  [1000, undefined, false],
  [1000, 'some', false],
  [Number.NaN, 10, false],
  [Number.POSITIVE_INFINITY, 10, false],
])('a margin of %s and a minimum of %s allow a loan: %s', (margin, minimum, isAllowed) => {
  expect(canInitiateNewLoan(margin, minimum)).toBe(isAllowed);
});
