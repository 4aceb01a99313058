/*
 * Checks that two starts in a row warn once below API level 28, and not at all at 28 or without a
 * level.
 */
import { persistentStorage } from '@frontend/storage';
import { Alert } from 'react-native';
import { checkAndroidVersion } from './checkAndroidVersion';

/**
 * Jest lets a mock factory use an outer variable only if its name begins with mock.
 */
let mockLevel: number | null = null;
jest.mock('expo-device', () => ({
  // A getter, so each case can change the level after the module is mocked.
  get platformApiLevel() {
    return mockLevel;
  },
}));

test.each([
  [27, ['27']],
  [28, []],
  [null, []],
])('at API level %s, two starts warn with %j', async (level, titles) => {
  mockLevel = level;
  // Without this, a warning recorded earlier would silence the case.
  persistentStorage.remove('HasSeenAndroidVersionWarning');
  const alert = jest.spyOn(Alert, 'alert').mockClear();
  expect([await checkAndroidVersion(), await checkAndroidVersion()]).toEqual([false, false]);
  expect(alert.mock.calls.map(([title]) => title)).toEqual(titles);
});
