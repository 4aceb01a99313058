import { addLogSink, type LogEntry } from '@frontend/logger';
import {
  clearSharedCredential,
  getAppSpecificAccessGroup,
  getSharedCredential,
  KeychainSharingAccessGroups,
  saveSharedCredential,
  signJWT,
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
