/*
 * Checks the sign-in from the request it sends to the order in which the session is kept and
 * announced, then how failures are read and a few of the shared rules. The two backend operations
 * are mocked and the session service is spied on, while the code between them runs for real.
 * Tables of cases pair an input with what should come of it.
 */
import { keychain } from '@frontend/keychain';
import { sessionService } from '@frontend/monorepo-auth-native-legacy';
import { persistentStorage } from '@frontend/storage';
import { type ApiError, ZwebRequestError } from '@frontend/zweb-request';
import { readSignInFailure } from './readSignInFailure';
import { createSignInAndSaveSession } from './signInAndSaveSession';
import type { SignInRequest } from './signInRequest';
import {
  getSignInTrackingCredentialType,
  isSessionSharingEnabled,
  SESSION_SHARING_ENABLED_STORAGE_KEY,
} from './signInRules';

/**
 * The name has to begin with "mock", or Jest refuses to let the hoisted factory below use it.
 */
const mockLogin = jest.fn();

jest.mock('../operations', () => ({
  initSession: async () => ({
    data: { result: { challenge2: { data: 'ab', difficulty: 1, randomness: 2 } } },
  }),
  // Wrapped in a function so that mockLogin is read at the call; the factory may run before the
  // constant has its value.
  loginV2: (request: unknown) => mockLogin(request),
}));

afterEach(() => jest.restoreAllMocks());

describe('signInAndSaveSession', () => {
  const password = { type: 'username_password', username: 'ada', password: 'secret' } as const;

  // Saving, clearing and dispatching all write to the one list, which therefore shows their order
  // across the service and the store. The promise is handed back unawaited, so that a test can
  // expect it to reject.
  function signIn(request: SignInRequest, headers: Record<string, string>, saveError?: Error) {
    const steps: unknown[] = [];
    // The reset drops earlier calls, so that calls[0] is this attempt's request.
    mockLogin.mockReset().mockResolvedValue({ response: { headers: new Headers(headers) } });
    jest.spyOn(sessionService, 'saveSession').mockImplementation(async () => {
      // Throws before noting anything, so a failed save leaves no 'saved' in the list.
      if (saveError) throw saveError;
      steps.push('saved');
    });
    jest.spyOn(sessionService, 'clearSession').mockImplementation(async () => {
      steps.push('cleared');
    });
    const dispatch = jest.fn().mockImplementation((action) => steps.push(action));
    return { steps, done: createSignInAndSaveSession(dispatch)(request) };
  }

  test('saves the session before the store hears of it, the token last', async () => {
    const { steps, done } = signIn(password, { 'x-csrf-token': 'csrf', 'x-fdt-id': '' });
    await done;
    expect(steps).toEqual([
      'saved',
      { type: 'AUTH/LOGIN_SUCCESS' },
      { type: 'AUTH/SET_AUTHENTICATED', payload: { authenticated: true } },
      { type: 'authenticationEncrypted/setCsrfAuthToken', payload: 'csrf' },
    ]);
  });

  // The first case fails on reading the headers, before any save; the second fails in the save
  // itself. Both must end in one clearing, with nothing dispatched.
  test.each([
    ['Missing CSRF token', {}, undefined],
    ['UserCancelled', { 'x-csrf-token': 'csrf' }, new Error('UserCancelled')],
  ])('gives the session up and leaves the store alone on "%s"', async (message, headers, error) => {
    const { steps, done } = signIn(password, headers, error);
    await expect(done).rejects.toThrow(message);
    expect(steps).toEqual(['cleared']);
  });

  const credentials = { type: 'username_password', user_identifier: 'ada', password: 'secret' };
  // A method id without a code sends no tfa part, and an identity provider's attempt drops the
  // user name and password it was given.
  test.each<[SignInRequest, object]>([
    [{ ...password, tfaMethodId: 'app' }, { credentials }],
    [
      { ...password, tfa: '123456', tfaMethodId: 'app' },
      { credentials, tfa: { otp: '123456', otp_id: 'app' } },
    ],
    [{ ...password, type: 'identity_provider' }, { credentials: { type: 'identity_provider' } }],
  ])('sends only what belongs to the kind of attempt (%#)', async (request, payload) => {
    await signIn(request, { 'x-csrf-token': 'csrf' }).done;
    // toEqual passes over keys that are undefined, so device_name need not be listed.
    expect(mockLogin.mock.calls[0]?.[0].payload).toEqual(payload);
  });
});

describe('readSignInFailure', () => {
  // Built on the prototype, so that it passes for a request error without the constructor being
  // run.
  const refusal = (zwebErrors: ApiError[], status = 400, result?: object) =>
    Object.assign(Object.create(ZwebRequestError.prototype), {
      response: { status },
      zwebErrors,
      zwebData: { result },
    });
  // The approval token travels as msg, so 'A' and 'B' tell which of two errors was read.
  const mandatory = { type: 'Mandatory device approval', msg: 'A' };
  const passkey = { type: 'webauthn', id: 'passkey', primary: true };
  const app = { type: 'google_auth_totp', id: 'app' };
  const key = { type: 'yubikey', id: 'key', primary: true };
  const asking = (...options: object[]) => refusal([], 400, { tfa_options: { main: { options } } });

  // The key wins over the app listed before it because it is primary. The passkey is primary too,
  // yet the app is expected, which holds only while canSign turns the passkey down.
  test.each([
    [refusal([mandatory]), { type: 'deviceApproval', checkToken: 'A', isMandatory: true }],
    [
      refusal([mandatory, { type: 'Unapproved device', msg: 'B' }]),
      { type: 'deviceApproval', checkToken: 'B', isMandatory: false },
    ],
    // Without its token there is no approval to wait for.
    [refusal([{ type: 'Unapproved device' }]), { reason: 'unknown' }],
    [asking(app, key), { type: 'secondFactor', method: key }],
    [asking(passkey, app), { type: 'secondFactor', method: app }],
    [refusal([], 429), { reason: 'tooManyRequests' }],
    [refusal([], 503), { reason: 'unavailable' }],
    [refusal([{ type: 'constructor' }]), { reason: 'unknown' }],
    [new Error('UserCancelled'), { type: 'cancelled' }],
    [new Error('Missing CSRF token'), { reason: 'unknown' }],
  ])('case %#', (error, failure) => {
    // Only the fields named in a case are compared, so a reason alone is enough.
    expect(readSignInFailure(error)).toMatchObject(failure);
  });
});

// An identity provider's sign-in without a provider counts as 'email', even with the user name
// 'ada'.
test.each([
  [{ type: 'username_password', username: 'ada@example.com' }, 'email'],
  [{ type: 'username_password', username: 'ada' }, 'username'],
  [{ type: 'username_password', username: '', provider: 'google' }, 'email'],
  [{ type: 'identity_provider', username: 'ada' }, 'email'],
  [{ type: 'identity_provider', provider: 'google' }, 'google'],
] as const)('analytics hear of %j as "%s"', (credentials, kind) => {
  expect(getSignInTrackingCredentialType(credentials)).toBe(kind);
});

test('a session is shared only on a device with a lock', async () => {
  persistentStorage.set(SESSION_SHARING_ENABLED_STORAGE_KEY, true);
  // The setting stays on throughout; only the lock changes between the two calls, which are
  // awaited from left to right.
  jest.spyOn(keychain, 'isDeviceSecure').mockResolvedValueOnce(false).mockResolvedValueOnce(true);
  expect([await isSessionSharingEnabled(), await isSessionSharingEnabled()]).toEqual([false, true]);
});
