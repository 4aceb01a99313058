import { createUrlSafeNonce, getEmailFromIdToken } from './idToken';
import { isApplePrivateEmail } from './isApplePrivateEmail';

const tokenOf = (claims: unknown) =>
  `a.${Buffer.from(JSON.stringify(claims)).toString('base64url')}.c`;

test.each([
  [tokenOf({ email: 'zoë@example.com' }), 'zoë@example.com'],
  [tokenOf({ email: 1 }), undefined],
  [tokenOf(null), undefined],
  ['no token', undefined],
])('the address in %s is %s', (token, email) => {
  expect(getEmailFromIdToken(token)).toBe(email);
});

test.each([
  [undefined, false],
  ['', false],
  ['privaterelay.appleid.com@example.com', false],
  ['a@privaterelay.appleid.com', true],
])('%s is at Apple’s relay: %s', (email, expected) => {
  expect(isApplePrivateEmail(email)).toBe(expected);
});

test('a nonce needs no escaping', () => {
  expect(createUrlSafeNonce()).toMatch(/^[\w-]{43}$/);
});
