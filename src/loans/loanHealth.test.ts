/** @jest-environment node */
import { isInMarginCall } from './loanHealth';

// The limit itself counts: 80 is a call, 80.01 isn't. An empty or absent level is unknown, not
// zero.
test.each([
  ['80.01', false],
  ['80', true],
  ['0', true],
  ['', false],
  [undefined, false],
])('a margin level of %s percent is a margin call: %s', (level, isCalled) => {
  expect(isInMarginCall(level)).toBe(isCalled);
});
