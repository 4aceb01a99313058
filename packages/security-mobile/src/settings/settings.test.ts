/*
 * Checks four helpers on which the settings screens rely: the authenticator's QR address, the
 * passkey promotion's 30-day window, the handling of a failed password change, and the naming of
 * passkey errors. Each is a table of inputs and expected results. The clock and the tracking plan
 * are replaced, so results don't depend on the day and no event is sent.
 */
import { persistentStorage } from '@frontend/storage';
import { subDays } from 'date-fns/subDays';
import { handleChangePasswordFailure } from '../credentials/changePassword';
import { toPasskeyError } from '../security-keys/passkeyErrors';
import {
  hasSeenPasskeyPromotionInLast30Days,
  LAST_SEEN_PASSKEY_ONBOARDING_TIMESTAMP_KEY,
} from '../security-keys/passkeyPromotionRules';
import { trackingPlan } from '../trackingPlan';
import { getAuthenticatorRegistrationData } from '../two-factor/authenticator/registration';

jest.mock('../trackingPlan', () => ({ trackingPlan: { passwordChangeFailed: jest.fn() } }));

// Gives `Date.now` back after each case, so the fixed clock doesn't leak into later tests.
afterEach(() => jest.restoreAllMocks());

// 'app.eu.vorlan.test' is cut to the issuer 'vorlan.test', while 'localhost' stays whole. A period
// of 30 is written out, but 0 leaves the parameter off. The 'secret' slot puts 'Master Key' in the
// label, and '+', '@', '!' and '=' must come out percent-encoded, though `secretCode` keeps the
// raw key.
test.each([
  ['app.eu.vorlan.test', 30, 'issuer=vorlan.test&algorithm=SHA1&digits=6&period=30'],
  ['localhost', 0, 'issuer=localhost&algorithm=SHA1&digits=6'],
  ['', undefined, 'issuer=vorlan.example&algorithm=SHA1&digits=6'],
])('an authenticator’s address on "%s" with a period of %s', (hostName, interval, ending) => {
  expect(
    getAuthenticatorRegistrationData({
      tfaId: 'secret',
      email: 'a+b@c.test',
      createTfaResult: { data: 'KEY!=', params: { algo: 'sha1', otplen: 6, interval } },
      hostName,
    }),
  ).toEqual({
    qrCodeUri: `otpauth://totp/Vorlan%20-%20Master%20Key%20a%2Bb%40c.test?secret=KEY%21%3D&${ending}`,
    secretCode: 'KEY!=',
  });
});

/**
 * Months count from zero here, so 3 is April.
 */
const NOW = Date.UTC(2026, 3, 10, 12);
const MONTH_AGO = subDays(NOW, 30).getTime();

// Both ends of the window belong to it: now and exactly 30 days ago count as seen, one millisecond
// outside either end doesn't. Text that is no number counts as not seen.
test.each([
  [NOW, true],
  [MONTH_AGO, true],
  [MONTH_AGO - 1, false],
  [NOW + 1, false],
  ['', false],
  ['yesterday', false],
])('a passkey promotion stored as %j counts as seen: %s', (stored, isSeen) => {
  jest.spyOn(Date, 'now').mockReturnValue(NOW);
  persistentStorage.set(LAST_SEEN_PASSKEY_ONBOARDING_TIMESTAMP_KEY, String(stored));
  expect(hasSeenPasskeyPromotionInLast30Days()).toBe(isSeen);
});

const SAME = 'New password matches old password';

// The tracked message is normally the error type. A weak password is the exception: its type is
// only 'Login failed', so the more telling message is tracked instead. With no type at all, a
// fixed text is tracked.
test.each([
  ['Login failed', 'Weak password', { notificationText: 'weak' }, 'Weak password'],
  ['Login failed', 'Refused', { currentPasswordText: 'wrong' }, 'Login failed'],
  [SAME, 'Refused', { retypePasswordText: 'same' }, SAME],
  [
    undefined,
    'Offline',
    { notificationTitle: 'title', notificationText: 'text' },
    'Undefined errorType',
  ],
])('a password change that fails with %s and "%s"', (type, message, shown, errorMessage) => {
  const errors = {
    weakPassword: 'weak',
    invalidCurrentPassword: 'wrong',
    newPasswordSameAsCurrent: 'same',
    changePasswordFailedDescription: 'title',
    changePasswordFailed: 'text',
  };
  const translations = { learnMoreButtonText: 'more', errors };
  // A missing type becomes an empty error list, as when no answer came. `toMatchObject` lets the
  // result hold more fields than the row names.
  expect(handleChangePasswordFailure(type ? [{ type }] : [], message, translations)).toMatchObject(
    shown,
  );
  // The mock is shared by all rows, so only its last call is compared.
  expect(trackingPlan.passwordChangeFailed).toHaveBeenLastCalledWith({ errorMessage });
});

// A `DOMException` is told by its name, not its message: 'Excluded' plays no part in
// 'AlreadyRegistered'. For other errors a `code` property is recognised, or a message that is
// itself a known code; a thrown string ends as 'Failed'.
test.each([
  [new DOMException('Timed out', 'NotAllowedError'), 'UserCancelled'],
  [new DOMException('Excluded', 'InvalidStateError'), 'AlreadyRegistered'],
  [Object.assign(new Error('Failed'), { code: 'ERR_USER_CANCELLED' }), 'UserCancelled'],
  [new Error('NotSupported'), 'NotSupported'],
  ['anything else', 'Failed'],
])('the passkey prompt’s %s is %s', (error, code) => {
  expect(toPasskeyError(error).code).toBe(code);
});
