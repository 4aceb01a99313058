/*
 * Checks that a session and its encrypted metadata survive a restart, a sign-out, a failed write
 * and changes that overlap a write. A second `SessionService` on the same cookie, keychain and
 * storage plays the next run of the app. Because the tests share these stores, services are made
 * through `createService`, so that the clean-up after each test can reach them.
 */
import { keychain } from '@frontend/keychain';
import { cachePurgingStorageService } from '@frontend/storage';
import { decryptWithPasscode, encryptWithPasscode } from './passcodeEncryption';
import { SessionMetadataStorageService } from './SessionMetadataStorageService';
import { SessionService } from './SessionService';

const URL = 'http://localhost';

const services: SessionService[] = [];

const createService = () => {
  const service = new SessionService(URL);
  services.push(service);
  return service;
};

/**
 * The cookie has to be set first, as `saveSession` returns early without one. Metadata is still
 * absent afterwards: the save tries to write it before the session counts as active.
 */
async function signIn() {
  const service = createService();
  await service.setSessionCookie('session-1');
  await service.saveSession();
  return service;
}

/**
 * The session's identifier is itself the passcode of the metadata, so reading with another
 * session's identifier rejects.
 */
const readMeta = async (identifier: string) => {
  const stored = await cachePurgingStorageService.getItem('meta');
  return stored === null ? null : JSON.parse(await decryptWithPasscode(stored, identifier));
};

afterEach(async () => {
  jest.restoreAllMocks();
  // `splice(0)` empties the list while handing it over, so no service is cleared again after a
  // later test. The mocks are restored first, so that the clearing meets the real stores.
  await Promise.all(services.splice(0).map((service) => service.clearSession()));
});

test.each([false, true])(
  'what is encrypted reads back with the same passcode only (random: %s)',
  async (isRandom) => {
    const sealed = await encryptWithPasscode('the text', 'right', { isRandom });
    expect(sealed).not.toContain('the text');
    expect(await decryptWithPasscode(sealed, 'right')).toBe('the text');
    await expect(decryptWithPasscode(sealed, 'wrong')).rejects.toThrow();
  },
);

test('a session’s cookie is written as it came', async () => {
  // Encoding or decoding on the way would change `+`, `/` or `%2B`, and the server would get
  // another value.
  await createService().setSessionCookie('a+b/c%2B=');
  expect(document.cookie).toBe('vorlan_session=a+b/c%2B=');
});

test('metadata is stored only while a session is active, in one write a window', async () => {
  const before = createService();
  // Without an active session this resolves at once and keeps nothing.
  await before.setMetadataKey('lost', '1');
  const service = await signIn();
  const setItem = jest.spyOn(cachePurgingStorageService, 'setItem');
  const first = service.setMetadataKey('a', '1');
  // Falls within the window that the first change opened, so both calls wait for the same promise
  // and one `setItem` serves them.
  const second = service.setMultipleMetadataKey({ b: '2' });
  await Promise.all([first, second]);
  expect(setItem).toHaveBeenCalledTimes(1);
  expect(await readMeta('session-1')).toEqual({ a: '1', b: '2' });
  await service.removeMetadataKey('a');
  expect(await readMeta('session-1')).toEqual({ b: '2' });
});

test('a change made while a write is under way is written too', async () => {
  const service = await signIn();
  await service.setMetadataKey('a', '1');
  // Taken before the spy replaces it, so that the mock can still do the real write.
  const setItem = cachePurgingStorageService.setItem;
  jest.spyOn(cachePurgingStorageService, 'setItem').mockImplementationOnce(async (key, value) => {
    // Raises the revision from 1 to 2 while the loop in `persistMetadata` remembers 1, which makes
    // it write once more. Not awaited, since the promise settles only when a persist ends, and
    // this write is part of one.
    void service.setMetadataKey('a', '2');
    await setItem(key, value);
  });
  await service.persistMetadata();
  expect(await readMeta('session-1')).toEqual({ a: '2' });
});

test('a change made during a direct write is never left waiting', async () => {
  const service = await signIn();
  const direct = service.persistMetadata();
  const during = service.setMetadataKey('a', '1');
  await direct;
  // The direct write has settled `during` and dropped the shared promise, so `b` gets a new one.
  // Joining the old one would return before `b` was stored.
  await Promise.all([during, service.setMetadataKey('b', '2')]);
  expect(await readMeta('session-1')).toEqual({ a: '1', b: '2' });
});

test('a session saved with a passcode comes back only with it', async () => {
  const service = await signIn();
  // Replaces the plain identifier that `signIn` left in the keychain. The session is active by
  // now, so this save also writes the empty metadata, which a restore needs.
  await service.saveSession('1234');
  expect(await keychain.getSessionId()).not.toContain('session-1');
  const restarted = createService();
  // With no passcode given, the session stays locked but is not cleared, which lets the second try
  // succeed.
  await restarted.restoreSession();
  expect(await restarted.hasSession()).toBe(false);
  await restarted.restoreSession('1234');
  expect(await restarted.hasSession()).toBe(true);
});

test('a sign-out during a write does not bring the old metadata back', async () => {
  const service = await signIn();
  const write = service.setMetadataKey('a', '1');
  const persisted = service.persistMetadata();
  // `clearSession` marks the session inactive before it first waits, so the write under way finds
  // it gone and stores nothing. The waiting promises still resolve.
  await service.clearSession();
  await Promise.all([persisted, write]);
  expect(await cachePurgingStorageService.getItem('meta')).toBeNull();
  expect(await keychain.getSessionId()).toBeNull();
});

test('a failed write reaches those who wait for it, and the next change tries again', async () => {
  const service = await signIn();
  jest.spyOn(cachePurgingStorageService, 'setItem').mockRejectedValueOnce(new Error('disk full'));
  await expect(service.setMetadataKey('a', '1')).rejects.toThrow('disk full');
  // The failed change stayed in memory, so this write carries `a` along with `b`.
  await service.setMetadataKey('b', '2');
  expect(await readMeta('session-1')).toEqual({ a: '1', b: '2' });
});

test('the next run restores the session; damaged metadata is set aside', async () => {
  const service = await signIn();
  await service.setMetadataKey('persist:slice', 'value');

  const restarted = createService();
  const storage = new SessionMetadataStorageService(restarted);
  // Not awaited yet: the answer waits until the session's status is known, which the restore below
  // brings about.
  const reading = storage.getItem('persist:slice');
  await restarted.restoreSession();
  expect(await reading).toBe('value');
  expect(await restarted.hasSession()).toBe(true);

  // This text has no known version in front, so decryption throws and `restoreSession` clears the
  // whole session.
  await cachePurgingStorageService.setItem('meta', 'half writ');
  const damaged = createService();
  await damaged.restoreSession();
  expect(await damaged.hasSession()).toBe(false);
  expect(await cachePurgingStorageService.getItem('meta')).toBeNull();
});

// Each row holds the keychain's error, whether a cancellation should be thrown, and the message
// that the caller then gets. The last error is no cancellation, so it is only logged, even with
// the flag on.
test.each([
  ['Prompt failed, code: 10', true, 'UserCancelled'],
  ['Prompt failed, code: 10', false, undefined],
  ['Too many attempts', true, undefined],
])('a session that the keychain refuses (%s) lasts for this run', async (reason, tells, told) => {
  jest.spyOn(keychain, 'saveSessionId').mockRejectedValue(new Error(reason));
  const service = createService();
  await service.setSessionCookie('session-1');
  expect(await service.saveSession('1234', tells).catch((error) => error.message)).toBe(told);
  expect(await service.hasSession()).toBe(true);
  // The session is open but not active, so the change is dropped rather than stored for a next run
  // that could not unlock it.
  await service.setMetadataKey('a', '1');
  expect(await readMeta('session-1')).toBeNull();
  await service.clearSession();
  expect(await service.hasSession()).toBe(false);
});
