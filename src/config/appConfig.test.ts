/*
 * Fails when the version reported by deviceInfo differs from the one in app.json.
 */
import { deviceInfo } from '@frontend/device-info';
import { appConfig } from './appConfig';

test('a browser names the same version as the phone builds', () => {
  expect(deviceInfo.appVersion).toBe(appConfig.bundleVersion);
});
