import { createHmac } from 'node:crypto';
import { addLogSink, type LogEntry } from '@frontend/logger';
import {
  clearSharedCredential,
  getAppSpecificAccessGroup,
  getSharedCredential,
  KeychainSharingAccessGroups,
  saveSharedCredential,
  signJWT,
  VorlanKeychain,
} from '.';

test('a shared credential stays in its group, and out of logs and the page’s storage', async () => {
  const logged: LogEntry[] = [];
  const stopLogging = addLogSink((entry) => logged.push(entry));
  const item = { service: 'session', accessGroup: KeychainSharingAccessGroups.SessionManager };
  await saveSharedCredential({ ...item, secret: 'hunter2' });
  expect(await getSharedCredential(item)).toBe('hunter2');
  expect(await getSharedCredential({ ...item, accessGroup: getAppSpecificAccessGroup() })).toBe(
    false,
  );
  expect(JSON.stringify([logged, localStorage, sessionStorage])).not.toContain('hunter2');
  await clearSharedCredential(item);
  expect(await getSharedCredential(item)).toBe(false);
  stopLogging();
});

test('signing without a shared device identifier is told, not thrown', async () => {
  expect(await signJWT({})).toEqual({ data: null, error: 'Failed to get a dev cookie' });
});

test('a token is signed with the device’s cookie, as any other library would check it', async () => {
  await VorlanKeychain.setCurrentAppCookies('https://api.test', 'device-secret');
  const payload = { name: 'Zoë ???>>>' };
  const [header, claims = '', signature] = (await signJWT(payload)).data?.split('.') ?? [];
  expect(header).toBe('eyJhbGciOiJIUzI1NiIsInR5cCI6IkpXVCJ9');
  expect(claims).toBe(Buffer.from(JSON.stringify(payload)).toString('base64url'));
  expect(signature).toBe(
    createHmac('sha256', 'device-secret').update(`${header}.${claims}`).digest('base64url'),
  );
});

test('another app’s cookie is out of reach, and the error says why', async () => {
  await expect(
    VorlanKeychain.getCookieFromApp('com.vorlan.pro', 'https://api.test'),
  ).rejects.toThrow('needs native code');
});
