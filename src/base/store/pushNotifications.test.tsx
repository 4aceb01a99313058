/*
 * Plays the phone's push system to the app's store, so that permission, device token and taps can
 * be followed from the phone to the sandbox. `mockPhone` holds the phone's state: tests set what
 * it permits and what the customer answers, then read what was shown. The sandbox tells who owns
 * each token, while mocks of the link opener and the browser record where taps lead. Each test
 * starts only when the token has no owner in the store.
 */
import '../../../testing/actionLog';
import { appReady, appStateChanged, connectionStatusChanged } from '@frontend/app-core';
import { signedOutSelector } from '@frontend/monorepo-auth-native-legacy';
import {
  deviceTokenOwnerSelector,
  getInitialNotificationURL,
  getLocalPushSubscriptionState,
  notificationsStatusSelector,
  PREV_NOTIFICATION_STATUS_PERSISTED_KEY,
  setDeviceTokenOwner,
  setNotificationsPermission,
  shouldAskForNotificationPermissionSelector,
  timesDeniedNativePopupSelector,
  useNotifications,
  useRequestNotificationPermission,
} from '@frontend/notifications';
import { persistentStorage } from '@frontend/storage';
import { act, renderHook, waitFor } from '@testing-library/react';
import { openBrowserAsync } from 'expo-web-browser';
import type { ReactNode } from 'react';
import { Linking, Platform } from 'react-native';
import { Provider } from 'react-redux';
import { runStore } from '../../../testing/runStore';
import { openDeepLink } from '../deeplinks/openDeepLink';
import { navigationRef } from '../navigation/navigationRef';
import { store } from './store';

type Listener = (event: object) => void;

const GRANTED = { granted: true };
/**
 * The system would still show its prompt, unlike with `BLOCKED`, where only the phone's settings
 * can help.
 */
const DENIED = { granted: false, canAskAgain: true };
const BLOCKED = { granted: false, canAskAgain: false };
/**
 * Says it is granted, but the iOS status marks it as provisional, and the app is expected not to
 * count that as allowed.
 */
const PROVISIONAL = { granted: true, ios: { status: 3 } };

/**
 * Jest lifts `jest.mock` above the other code and lets a factory use only outer variables whose
 * names begin with `mock`. The mocked functions read these fields when they are called, so a test
 * can change them at any time.
 */
const mockPhone = {
  permission: {},
  /** What the customer answers to the prompt. */
  answer: {},
  /** The prompts and the settings pages that were shown. */
  shown: [] as string[],
  /** What the system still lists. */
  listed: [] as string[],
  badge: 0,
};

// The phone's side of the push system, over a stand-in for the platform's library.
jest.mock('../../../packages/notifications/src/pushSystem', () =>
  jest.requireActual('../../../packages/notifications/src/pushSystem.ts'),
);
jest.mock('expo-notifications', () => {
  // Holds one listener for each name, and a later one replaces the earlier. `renewToken` and `tap`
  // call them as the system would.
  const listeners = new Map<string, Listener>();
  const listen = (name: string) => (listener: Listener) => {
    listeners.set(name, listener);
    return { remove: () => listeners.delete(name) };
  };
  // All alerts share one identifier, so two taps can differ only in their date and data.
  const toResponse = (data: object, date: number) => ({
    notification: { date, request: { identifier: 'alert', content: { data } } },
  });
  // Stands for the alert that started the app, until a tap takes its place.
  let lastResponse = toResponse({ url: 'vorlan://launch' }, 0);
  return {
    IosAuthorizationStatus: { PROVISIONAL: 3 },
    getPermissionsAsync: async () => mockPhone.permission,
    async requestPermissionsAsync() {
      mockPhone.shown.push('prompt');
      return mockPhone.answer;
    },
    getDevicePushTokenAsync: async () => ({ data: 'phone' }),
    getLastNotificationResponse: () => lastResponse,
    addPushTokenListener: listen('token'),
    addNotificationResponseReceivedListener: listen('tap'),
    setNotificationHandler: () => {},
    getBadgeCountAsync: async () => mockPhone.badge,
    setBadgeCountAsync: async (count: number) => Object.assign(mockPhone, { badge: count }),
    async dismissAllNotificationsAsync() {
      mockPhone.listed = [];
    },
    renewToken: (data: string) => listeners.get('token')?.({ data }),
    tap(data: object, date: number) {
      // Replaced before the listener runs, so whoever asks for the last response while handling
      // the tap gets this one.
      lastResponse = toResponse(data, date);
      listeners.get('tap')?.(lastResponse);
    },
  };
});
jest.mock('../deeplinks/openDeepLink', () => ({ openDeepLink: jest.fn(async () => true) }));
jest.mock('expo-web-browser', () => ({
  ...jest.requireActual('expo-web-browser'),
  openBrowserAsync: jest.fn(async () => ({ type: 'opened' })),
}));

const { renewToken, tap } = jest.requireMock('expo-notifications');
const app = runStore();

const REGISTER = 'POST /devices/push-token';
const RELEASE = 'POST /devices/push-token/release';

const wrapper = ({ children }: { children: ReactNode }) => (
  <Provider store={store}>{children}</Provider>
);
const wait = (ms: number) => new Promise((resolve) => setTimeout(resolve, ms));
const readOwners = async () => (await fetch(`${location.origin}/sandbox/push-tokens`)).json();
const expectOwners = (owners: object) =>
  waitFor(async () => expect(await readOwners()).toEqual(owners));
/**
 * The same matter as the app's store sees it, which may change at another moment than the
 * sandbox's list.
 */
const untilReleased = () => app.until((state) => deviceTokenOwnerSelector(state) === 'nobody');

async function signInWithNotifications(): Promise<void> {
  // Allowed before the sign-in, so that signing in is enough to register the token.
  app.dispatch(setNotificationsPermission('ALLOWED'));
  await app.signIn();
  await expectOwners({ phone: 'demo@vorlan.test' });
}

beforeAll(() => {
  // Puts visits to the settings into the same list as the prompts, so a test sees which of the two
  // was shown.
  Linking.openSettings = async () => void mockPhone.shown.push('settings');
  app.dispatch(appReady());
});
beforeEach(async () => {
  // A release from the test before may still be under way, and must not fall into the next one.
  await untilReleased();
  Object.assign(mockPhone, { permission: DENIED, shown: [] });
  app.dispatch(setNotificationsPermission('NOT_SET'));
});

test('the start asks for nothing, and a permission given in the settings is noticed', async () => {
  await app.signIn();
  renderHook(useNotifications, { wrapper });
  // A prompt or a registration would follow soon after the start, so the test leaves time for one
  // before it looks.
  await act(() => wait(100));
  expect(shouldAskForNotificationPermissionSelector(app.getState())).toBe(true);
  expect([await readOwners(), getLocalPushSubscriptionState()]).toEqual([{}, undefined]);

  act(() => void app.dispatch(appStateChanged('background')));
  // The permission changes while the app is in the background, as it does when the customer visits
  // the settings. The badge of 2 has to be 0 after the return.
  Object.assign(mockPhone, { permission: GRANTED, badge: 2 });
  act(() => void app.dispatch(appStateChanged('active')));
  await expectOwners({ phone: 'demo@vorlan.test' });
  expect(mockPhone.badge).toBe(0);
  expect(getLocalPushSubscriptionState()).toBe('subscribed');

  renewToken('renewed');
  // The renewed token is added for the same customer, while the sandbox goes on listing the
  // earlier one.
  await expectOwners({ phone: 'demo@vorlan.test', renewed: 'demo@vorlan.test' });
  expect(mockPhone.shown).toEqual([]);
});

test('requests prompt while the system allows it, and then lead to the settings', async () => {
  jest.replaceProperty(Platform, 'OS', 'android');
  // On Android, 33 is the first API level on which notifications need a permission at run time.
  jest.spyOn(Platform, 'Version', 'get').mockReturnValue(33);
  const { result } = renderHook(useRequestNotificationPermission, { wrapper });

  // Gives the status, the count of refusals so far and whatever was shown. Each call empties the
  // list of what was shown, but the count runs on, so the order of the requests below matters.
  async function request(permission: object, answer = {}) {
    Object.assign(mockPhone, { permission, answer, shown: [] });
    const status = await act(result.current.requestNotificationPermissionAsync);
    expect(notificationsStatusSelector(app.getState())).toBe(status);
    expect(persistentStorage.getString(PREV_NOTIFICATION_STATUS_PERSISTED_KEY)).toBe(status);
    return [status, timesDeniedNativePopupSelector(app.getState()), ...mockPhone.shown];
  }

  expect(await request(DENIED, GRANTED)).toEqual(['ALLOWED', 0, 'prompt']);
  // A refusal after which the system may ask again raises the count to 1 and leaves the status
  // unset. The next one blocks, and raises it to 2.
  expect(await request(DENIED, DENIED)).toEqual(['NOT_SET', 1, 'prompt']);
  expect(await request(DENIED, BLOCKED)).toEqual(['BLOCKED', 2, 'prompt']);
  // The system would allow another prompt here, but after the answer that blocked, the request
  // leads to the settings. The count stays at 2, since nothing was refused in a prompt.
  expect(await request(DENIED)).toEqual(['BLOCKED', 2, 'settings']);
  expect(await request(BLOCKED)).toEqual(['BLOCKED', 2, 'settings']);
  expect(await request(PROVISIONAL)).toEqual(['BLOCKED', 2, 'settings']);
  // Empties the record of actions, so that the check below sees only those of the last request.
  app.takeActions(/./);
  expect(await request(GRANTED)).toEqual(['ALLOWED', 2]);
  expect(app.takeActions(/^NOTIFICATION/).map(({ type }) => type)).toEqual([
    'NOTIFICATION_PERMISSION/SET',
    'NOTIFICATION_PERMISSION/GRANTED',
  ]);
});

test('a tap leads once where its entry in the inbox leads, and is not taken for the one that started the app', async () => {
  jest.mocked(openDeepLink).mockClear();
  // Gives the app a navigator that looks ready, with the tabs as its only route.
  const getRootState = () => ({ routes: [{ name: 'HomeTabs' }] });
  Object.assign(navigationRef, { current: { getRootState } });
  // The first tap repeats the alert of the launch, with the same date and data, and opens nothing.
  // Date 3 has the link of date 1 but is a new tap, so the account opens twice. A `url` that is no
  // text is passed over. At date 4 `deeplink` goes before `url`, at date 5 a price alert leads to
  // its asset in spite of its `url`, and at date 6 a web address goes to the browser.
  tap({ url: 'vorlan://launch' }, 0);
  tap({ url: 'vorlan://account' }, 1);
  tap({ url: { not: 'a link' } }, 2);
  tap({ url: 'vorlan://account' }, 3);
  tap({ deeplink: 'vorlan://portfolio', url: 'vorlan://account' }, 4);
  tap({ type: 'PriceAlert', base: 'ETH', url: 'vorlan://account' }, 5);
  tap({ type: 'PriceAlert', deeplink: 'https://surveys.test/learn' }, 6);
  await waitFor(() => expect(openBrowserAsync).toHaveBeenCalledTimes(1));
  expect(jest.mocked(openBrowserAsync).mock.calls[0]?.[0]).toBe('https://surveys.test/learn');
  const opened = jest.mocked(openDeepLink).mock.calls.map(([link]) => link);
  expect(opened.filter((link) => link.startsWith('vorlan:'))).toEqual([
    'vorlan://account',
    'vorlan://account',
    'vorlan://portfolio',
    'vorlan://asset/ETH',
  ]);
  // Taps made while the app runs leave the link of its launch as it was.
  expect(getInitialNotificationURL()).toBe('vorlan://launch');
});

describe('the device token', () => {
  test('is sent again after a failure, and released with what it received at the sign-out', async () => {
    // Only the first registration fails, so the sign-in helper can return only after a second
    // attempt has succeeded.
    await app.sandbox.fault({ route: REGISTER, status: 500, times: 1 });
    await signInWithNotifications();
    // An alert that is still listed shows the customer's money, so it has to leave the phone along
    // with the token.
    mockPhone.listed = ['You received $500.00'];
    await app.signOut();
    await expectOwners({});
    expect(mockPhone.listed).toEqual([]);
  });

  test('is released when the session has ended by itself', async () => {
    await signInWithNotifications();
    app.dispatch(appStateChanged('background'));
    await app.sandbox.fault({ route: 'sessions' });
    app.dispatch(appStateChanged('active'));
    await app.until(signedOutSelector);
    await expectOwners({});
  });

  test('is released for a customer whose session was lost before this launch', async () => {
    const requests = jest.spyOn(globalThis, 'fetch');
    // Only the store names an owner here and nobody signs in, so the release has to work without a
    // session.
    app.dispatch(setDeviceTokenOwner('customer'));
    await untilReleased();
    // The store alone could turn to `nobody` without a request, so the test also makes sure that
    // the backend was asked.
    expect(requests.mock.calls.map(([url]) => String(url)).join()).toContain('push-token/release');
  });

  test('is released although its registration was still on the way', async () => {
    await app.signIn();
    // The delay keeps the registration under way while the customer signs out.
    await app.sandbox.fault({ route: REGISTER, delayMs: 500 });
    // The end of the session fails in the backend as well, so the release must not depend on it.
    await app.sandbox.fault({ route: 'DELETE /session', status: 500 });
    const requests = jest.spyOn(globalThis, 'fetch');
    // The address of a release ends in `/release`, so matching the end finds the registration
    // alone.
    const findRegistration = () =>
      requests.mock.calls.findIndex(([url]) => String(url).endsWith('/push-token'));
    app.dispatch(setNotificationsPermission('ALLOWED'));
    await waitFor(() => expect(findRegistration()).not.toBe(-1));
    await app.signOut();
    // Calls and results share their index. Waiting for this answer makes sure that the
    // registration is over before the owners are read, so it can't bring the token back unseen.
    await requests.mock.results[findRegistration()]?.value;
    await untilReleased();
    expect(await readOwners()).toEqual({});
  });

  test('goes to the next customer after a release that had to wait for the network', async () => {
    await signInWithNotifications();
    // Two attempts at the release are lost, so it may still be outstanding when the next customer
    // signs in.
    await app.sandbox.fault({ route: RELEASE, drop: true, times: 2 });
    await app.signOut();
    await app.signIn('empty@vorlan.test');
    app.dispatch(connectionStatusChanged('CONNECTED'));
    await expectOwners({ phone: 'empty@vorlan.test' });
    // The first customer's late release must not wipe out the owner that the second sign-in has
    // set.
    expect(deviceTokenOwnerSelector(app.getState())).toBe('customer');
  });
});
