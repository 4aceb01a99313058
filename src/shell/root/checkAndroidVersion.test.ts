/*
 * Checks that an outdated Android is warned of once over two starts, and that neither a supported
 * level nor a platform without one is.
 */
import { showAlert } from '@frontend/design-system-ui-kit-mobile';
import { persistentStorage } from '@frontend/storage';
import { checkAndroidVersion } from './checkAndroidVersion';

let mockLevel: number | null = null;
// A getter, so that each row's level is read at the time of the call.
jest.mock('@frontend/device-info', () => ({
  get androidApiLevel() {
    return mockLevel;
  },
}));

jest.mock('@frontend/design-system-ui-kit-mobile', () => ({ showAlert: jest.fn() }));

test.each([
  [27, ['27']],
  [28, []],
  [null, []],
])('at API level %s, two starts warn with %j', async (level, titles) => {
  mockLevel = level;
  // Forgets the warning of an earlier row, which would silence this one.
  persistentStorage.remove('HasSeenAndroidVersionWarning');
  const alert = jest.mocked(showAlert).mockClear();
  expect([await checkAndroidVersion(), await checkAndroidVersion()]).toEqual([false, false]);
  expect(alert.mock.calls.map(([{ title }]) => title)).toEqual(titles);
});
