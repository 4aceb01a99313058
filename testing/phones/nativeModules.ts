import { createHash, randomFillSync, randomUUID } from 'node:crypto';

declare const nodeFetch: typeof fetch;

const mockCookies = new Map<string, string>();
const mockSecureItems = new Map<string, string>();
const mockCrypto = {
  randomUUID,
  getRandomValues: randomFillSync,
  digest: (_algorithm: string, output: Uint8Array, data: Uint8Array) =>
    output.set(createHash('sha256').update(data).digest()),
};

function mockKeepCookie(line: string): void {
  const [name = '', value = ''] = line.split(/[=;]/);
  if (line.includes('Max-Age=0')) mockCookies.delete(name);
  else mockCookies.set(name, value);
}

/** The phone's HTTP client, which shares its cookie store with the cookie manager. */
globalThis.fetch = async (url, init) => {
  const cookie = [...mockCookies].map((pair) => pair.join('=')).join('; ');
  const headers = { ...init?.headers, ...(init?.credentials !== 'omit' && { cookie }) };
  const response = await nodeFetch(url, { ...init, headers });
  response.headers.getSetCookie().forEach(mockKeepCookie);
  return response;
};

jest.mock('@preeternal/react-native-cookie-manager', () => ({
  get: async () => Object.fromEntries([...mockCookies].map(([name, value]) => [name, { value }])),
  set: async (_url: string, { name, value }: { name: string; value: string }) =>
    mockCookies.set(name, value),
  // As an Android phone with an older WebView answers.
  clearByName: () => Promise.reject(new Error('not_supported')),
  setFromResponse: async (_url: string, line: string) => mockKeepCookie(line),
}));

jest.mock('expo-crypto/build/ExpoCrypto', () => mockCrypto);
jest.mock('expo-secure-store/build/ExpoSecureStore', () => ({
  getValueWithKeyAsync: async (key: string) => mockSecureItems.get(key) ?? null,
  setValueWithKeyAsync: async (value: string, key: string) => mockSecureItems.set(key, value),
  deleteValueWithKeyAsync: async (key: string) => mockSecureItems.delete(key),
  canUseBiometricAuthentication: () => true,
  getValueWithKeySync: (key: string) => mockSecureItems.get(key) ?? null,
  setValueWithKeySync: (value: string, key: string) => mockSecureItems.set(key, value),
}));
jest.mock('expo-camera/build/ExpoCameraManager', () => ({
  getMicrophonePermissionsAsync: async () => ({ status: 'undetermined' }),
}));
jest.mock('expo-updates/build/ExpoUpdates', () => ({
  addListener: () => ({ remove: () => {} }),
  checkForUpdateAsync: async () => ({ isAvailable: false }),
}));
jest.mock('expo-video', () => ({
  createVideoPlayer: () => ({
    isReleased: false,
    addListener: () => ({ remove() {} }),
    pause() {},
    play() {},
    release() {
      Object.assign(this, { isReleased: true });
    },
  }),
  VideoView: 'VideoView',
}));
jest.mock('expo-screen-capture/build/ExpoScreenCapture', () => ({
  addListener: () => ({ remove: () => {} }),
}));
jest.mock('expo-notifications/build/NotificationsEmitterModule', () => ({
  addListener: () => ({ remove: () => {} }),
  removeListeners: () => {},
  getLastNotificationResponse: () => null,
}));
jest.mock('expo-notifications/build/NotificationPermissionsModule', () => ({
  getPermissionsAsync: async () => ({ status: 'denied', granted: false, canAskAgain: false }),
}));
jest.mock('expo-notifications/build/NotificationPresenterModule', () => ({
  dismissAllNotificationsAsync: async () => {},
}));
jest.mock('expo-notifications/build/BadgeModule', () => ({
  // Of the notifications that arrived before the app was opened.
  count: 3,
  async getBadgeCountAsync() {
    return this.count;
  },
  async setBadgeCountAsync(count: number) {
    this.count = count;
    return true;
  },
}));
jest.mock('expo-notifications/build/NotificationChannelManager', () => ({}));
jest.mock('expo-notifications/build/NotificationChannelGroupManager', () => ({}));
jest.mock('expo-notifications/build/TopicSubscriptionModule', () => ({}));
// The preset plays the platform's preview app, in which notifications refuse to load.
jest.mock('expo/src/environment/ExpoGo', () => ({ isRunningInExpoGo: () => false }));

// The key-value store stands in for itself under Jest, but loads this as it is imported.
jest.mock('react-native-nitro-modules', () => ({}));
jest.mock('react-native-launch-arguments', () => ({ LaunchArguments: { value: () => ({}) } }));
jest.mock('react-native-passkeys', () => ({ isSupported: () => true }));
jest.mock('react-native-webview', () => ({
  WebView({ incognito }: { incognito?: boolean }) {
    // On Android, pages and the HTTP client share one cookie store, which this empties.
    if (incognito && require('react-native').Platform.OS === 'android') mockCookies.clear();
    return null;
  },
}));
jest.mock('react-native-worklets', () => require('react-native-worklets/src/mock'));
jest.mock('react-native-keyboard-controller', () => {
  const library = require('react-native-keyboard-controller/jest');
  const { viewPositionInWindow } = library.KeyboardController;
  return { ...library, KeyboardControllerNative: { viewPositionInWindow } };
});
jest.mock(
  'react-native-safe-area-context',
  () => require('react-native-safe-area-context/jest/mock').default,
);
jest.mock('@react-native-community/netinfo', () =>
  require('@react-native-community/netinfo/jest/netinfo-mock'),
);

// No view has a native side here, which the animation library would warn of for each scroll view.
require('react-native-reanimated').configureReanimatedLogger({ level: 2 });

// The platform's stand-in is in no state at all, and the app waits to be in use.
require('react-native').AppState.currentState = 'active';

// What phones tell of mounted elements.
require('./mountedNodes');
