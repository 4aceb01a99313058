/*
 * Checks that the browser and the phone builds name the same version, and how the phones' project
 * config sets up updates. `configure` evaluates that config under a chosen environment and gives
 * back the result.
 */
import { deviceInfo } from '@frontend/device-info';
import app from '../../../app.json';
import { appConfig } from './appConfig';

test('a browser names the same version as the phone builds', () => {
  expect(deviceInfo.appVersion).toBe(appConfig.bundleVersion);
});

describe('the projects of the phones', () => {
  const configure = (settings: Record<string, string>) => {
    const before = process.env;
    // A copy, so the settings of one case never reach the real environment object.
    process.env = { ...before, ...settings };
    try {
      let config = {};
      // An isolated registry loads the config module anew; a cached one would still reflect the
      // environment of an earlier call.
      jest.isolateModules(() => {
        config = require('../../../app.config')({ config: app.expo });
      });
      return config;
    } finally {
      // Restored in `finally`, because one case expects the config to throw.
      process.env = before;
    }
  };
  const url = 'https://updates.example';

  test('take only signed updates, for their own runtime', () => {
    const certificate = { EXPO_PUBLIC_UPDATES_CERTIFICATE: './updates.pem' };
    expect(configure({ EXPO_PUBLIC_UPDATES_URL: url, ...certificate })).toMatchObject({
      runtimeVersion: appConfig.ios.runtimeVersion,
      extra: { otaUpdateCriticalIndex: 0 },
      updates: {
        url,
        codeSigningCertificate: './updates.pem',
        codeSigningMetadata: { keyid: 'main', alg: 'rsa-v1_5-sha256' },
      },
    });
    // An update address without a certificate must stop the build configuration, not yield
    // unsigned updates.
    expect(() => configure({ EXPO_PUBLIC_UPDATES_URL: url })).toThrow('certificate');
  });

  test('take none without an update service', () => {
    expect(configure({})).toMatchObject({ updates: { enabled: false } });
  });
});
