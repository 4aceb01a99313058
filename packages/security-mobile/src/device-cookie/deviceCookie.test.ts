import { deviceInfo } from '@frontend/device-info';
import { keychain, toBase64Url, VorlanKeychain } from '@frontend/keychain';
import { addLogSink, type LogLevel } from '@frontend/logger';
import { persistentStorage } from '@frontend/storage';
import { hexToBytes } from '@noble/hashes/utils.js';
import CookieManager from '@preeternal/react-native-cookie-manager';
import { SESSION_SHARING_ENABLED_STORAGE_KEY } from '../sign-in/signInRules';
import { createDeviceCookie } from './createDeviceCookie';
import { generateNewDeviceCookie } from './generateNewDeviceCookie';
import { handleIOSSessionSharing } from './handleIOSSessionSharing';

jest.mock('@preeternal/react-native-cookie-manager', () => ({ set: jest.fn() }));
jest.mock('expo-crypto', () => ({
  randomUUID: () => 'known-to-analytics',
  getRandomValues: require('node:crypto').randomFillSync,
}));

const TARGET = 'https://api.test';
const BROKEN = 'broken';

const setCookie = jest.mocked(CookieManager.set);
const sentCookie = () => setCookie.mock.lastCall?.[1].value;

/** Gives what the three apps hold, as it changes. */
function installApps(held: Record<string, string | undefined>) {
  const read = async (app: string) => {
    if (held[app] === BROKEN) throw new Error('No answer');
    return { data: held[app] };
  };
  const write = async (app: string, cookie: string) => {
    await read(app);
    held[app] = cookie;
  };
  const nameOf = (id: string) => id.replace('com.vorlan.', '');
  Object.assign(VorlanKeychain, {
    getCurrentAppCookies: () => read('own'),
    setCurrentAppCookies: (_: string, cookie: string) => write('own', cookie),
    getCookieFromApp: (id: string) => read(nameOf(id)),
    setCookieInApp: (id: string, _: string, cookie: string) => write(nameOf(id), cookie),
  });
  return held;
}

beforeEach(() => {
  setCookie.mockReset().mockResolvedValue(true);
  persistentStorage.set(SESSION_SHARING_ENABLED_STORAGE_KEY, true);
});

test('the cookie stays the same, and cannot be told from the id that analytics know', async () => {
  const cookie = await generateNewDeviceCookie();
  expect(cookie).toMatch(/^[\w-]{43}$/);
  expect(await generateNewDeviceCookie()).toBe(cookie);
  expect(cookie).not.toBe(toBase64Url(hexToBytes(deviceInfo.deviceIdHash)));
});

test.each([
  ['equal cookies write nothing', { own: 'a', pro: 'a' }, 'a', { own: 'a', pro: 'a' }],
  ['another app wins', { own: 'a', pro: 'b', pay: 'c' }, 'b', { own: 'b', pro: 'b', pay: 'b' }],
  ['a lone cookie spreads', { own: 'a' }, 'a', { own: 'a', pro: 'a', pay: 'a' }],
  ['a broken app is passed', { pro: BROKEN, pay: 'c' }, 'c', { own: 'c', pro: BROKEN, pay: 'c' }],
  ['a first cookie is made', {}, 'new', { own: 'new', pro: 'new', pay: 'new' }],
  ['a failure keeps a new one to itself', { own: BROKEN }, 'new', { own: BROKEN }],
])('shared between apps: %s', async (_, before, sent, after) => {
  const held = installApps(before);
  await createDeviceCookie(TARGET);
  const fresh = await generateNewDeviceCookie();
  const told = JSON.stringify([sentCookie(), held]).replaceAll(fresh, 'new');
  expect(JSON.parse(told)).toEqual([sent, after]);
});

test('without sharing, the other apps are left alone', async () => {
  persistentStorage.set(SESSION_SHARING_ENABLED_STORAGE_KEY, false);
  const held = installApps({ pro: 'b' });
  await createDeviceCookie(TARGET);
  expect(held).toEqual({ own: await generateNewDeviceCookie(), pro: 'b' });
  expect(sentCookie()).toBe(held.own);
});

test('five failed attempts end in one error and no rejection', async () => {
  installApps({});
  setCookie.mockResolvedValue(false);
  const levels: LogLevel[] = [];
  const stop = addLogSink(
    ({ level, message }) => message.startsWith('Error') && levels.push(level),
  );
  await createDeviceCookie(TARGET);
  stop();
  expect(levels).toEqual(['info', 'info', 'info', 'info', 'error']);
});

test('iOS saves a first cookie, and from then on sends the keychain’s', async () => {
  await handleIOSSessionSharing(TARGET);
  expect(sentCookie()).toBe(await keychain.getDeviceCookie());
  await keychain.saveDeviceCookie('older');
  await handleIOSSessionSharing(TARGET);
  expect(sentCookie()).toBe('older');
});
