/*
 * Runs the support messaging against a local desk. Sign-ins, sign-outs and returns to the app go
 * in through the store, messages through the sandbox or receiveLocalSupportMessage, and the
 * outcome is read from the messaging hook, shownConversations$ and spies on the desk. One app and
 * one desk serve all the tests, so each waits first until the desk is no longer initialised.
 */
import '../../../testing/actionLog';
import { appStateChanged } from '@frontend/app-core';
import { VorlanNotificationsModule } from '@frontend/notifications';
import {
  openLastActiveZendeskConversation,
  openZendeskConversation,
  receiveLocalSupportMessage,
  shownConversations$,
  useZendeskMessagingState,
} from '@frontend/support-center-mobile';
import NetInfo from '@react-native-community/netinfo';
import { act, renderHook, waitFor } from '@testing-library/react';
import { runStore } from '../../../testing/runStore';

/**
 * Gives the module itself even where a mock is registered for it. The spies below replace methods
 * on this one object.
 */
const { localMessaging: desk } = jest.requireActual(
  '../../../packages/support-center-mobile/src/messaging/localMessaging.standIn',
);
const app = runStore();
const MINUTE_MS = 60_000;

const wait = (ms: number) => new Promise((resolve) => setTimeout(resolve, ms));
/**
 * The desk takes a message only for a customer who is signed in, so this polls until the sign-in
 * is through. The call that succeeds also leaves a message: after it the unread count is 1.
 */
const untilDeskWrites = () =>
  waitFor(async () => expect(await receiveLocalSupportMessage()).toBe(true));
/**
 * NetInfo gives null while it doesn't know whether the internet can be reached, so isConnected has
 * to decide alone.
 */
const connect = (isConnected: boolean) =>
  jest
    .spyOn<{ fetch(): Promise<object> }, 'fetch'>(NetInfo, 'fetch')
    .mockResolvedValue({ isConnected, isInternetReachable: null });

function returnToApp(): void {
  app.dispatch(appStateChanged('background'));
  app.dispatch(appStateChanged('active'));
}

beforeEach(async () => {
  await waitFor(async () => expect(await desk.isInitialized()).toBe(false));
  connect(true);
});

test('unread messages and the push token belong to the customer who is signed in', async () => {
  jest.spyOn(VorlanNotificationsModule, 'refreshDeviceToken').mockResolvedValue('phone');
  desk.updateDeviceToken = jest.fn();
  const removeDeviceToken = jest.spyOn(desk, 'removeDeviceToken');
  const { result } = renderHook(useZendeskMessagingState);
  await app.signIn();
  await untilDeskWrites();
  await waitFor(() => expect(result.current.unreadMessageCount).toBe(1));
  expect(desk.updateDeviceToken).toHaveBeenCalledWith('phone');

  // What came while the app slept sends no event.
  const count = jest.spyOn(desk, 'getUnreadMessageCount').mockResolvedValue(3);
  returnToApp();
  await waitFor(() => expect(result.current.unreadMessageCount).toBe(3));
  count.mockRestore();

  // The sign-out has to clear the count and the push token even when the desk can't be told.
  jest.spyOn(desk, 'logoutUser').mockRejectedValue(new Error('The desk is down'));
  await app.signOut();
  await waitFor(() => expect(result.current).toEqual({ loading: false, unreadMessageCount: 0 }));
  expect(removeDeviceToken).toHaveBeenCalled();
  expect(await receiveLocalSupportMessage()).toBe(false);

  await app.signIn('empty@vorlan.test');
  await untilDeskWrites();
  // The one message just written. A count kept from the former customer would show here.
  await waitFor(() => expect(result.current.unreadMessageCount).toBe(1));
});

// Of these codes only the expired token is worth a second try at once; the others wait for the
// next return to the app.
test.each([
  ['zendesk/jwt-expired', 2],
  ['zendesk/network-lost', 1],
  [404, 1],
])(
  'a sign-in that fails with %p is tried %i times, and again on the return',
  async (code, tries) => {
    const loginUser = jest.spyOn(desk, 'loginUser').mockRejectedValue({ code });
    await app.signIn();
    await waitFor(() => expect(loginUser).toHaveBeenCalledTimes(tries));
    // waitFor ends as soon as the count is reached, so one try too many would show only after this
    // pause.
    await wait(100);
    expect(loginUser).toHaveBeenCalledTimes(tries);

    loginUser.mockRestore();
    returnToApp();
    await untilDeskWrites();
  },
);

test('a desk that has forgotten the customer, or refused a conversation, tells news again', async () => {
  const { result } = renderHook(useZendeskMessagingState);
  await app.signIn();
  await untilDeskWrites();
  const passTime = async (ms: number) => {
    await app.sandbox.advanceClock(ms);
    // The argument still reads the real time, because the spy calls through until it has a value.
    // From then on the clock stands still at that moment.
    jest.spyOn(Date, 'now').mockReturnValue(Date.now() + ms);
  };
  await passTime(11 * MINUTE_MS);
  await app.sandbox.control('writeFromSupport', { email: 'demo@vorlan.test', text: 'Hello?' });
  returnToApp();
  // One message from untilDeskWrites and one from support make 2. The second is seen only if the
  // return signs the customer in anew.
  await waitFor(() => expect(result.current.unreadMessageCount).toBe(2));

  const refusal = jest.spyOn(desk, 'loginUser').mockRejectedValue({ code: 'zendesk/jwt-expired' });
  expect(await act(() => openLastActiveZendeskConversation())).toEqual({ success: false });
  refusal.mockRestore();
  await app.sandbox.control('writeFromSupport', { email: 'demo@vorlan.test', text: 'Bye.' });
  returnToApp();
  // The refused conversation must not keep the next return from signing in and counting the third
  // message.
  await waitFor(() => expect(result.current.unreadMessageCount).toBe(3));
});

test('the desk is left alone while the device is offline', async () => {
  connect(false);
  await app.signIn();
  expect(await desk.isInitialized()).toBe(false);
});

test.each([
  ['on arrival', false],
  ['for a conversation', true],
])(
  'a sign-in %s that ends after the sign-out does not stay',
  async (_purpose, isForConversation) => {
    const shown: string[] = [];
    const subscription = shownConversations$.subscribe((id) => shown.push(id));
    // Here the customer is signed in beforehand, so that the slow login below is the one that the
    // conversation asks for.
    if (isForConversation) {
      await app.signIn();
      await untilDeskWrites();
    }
    // Taken before the spy is set, as the slow login would otherwise call itself.
    const { loginUser } = desk;
    let answer = () => {};
    const slowLogin = jest.spyOn(desk, 'loginUser').mockImplementation(async () => {
      await new Promise<void>((resolve) => {
        answer = resolve;
      });
      await desk.initZendesk();
      await loginUser();
    });
    // Not awaited, since it can't end before answer is called.
    if (isForConversation) void openLastActiveZendeskConversation();
    else await app.signIn();
    await waitFor(() => expect(slowLogin).toHaveBeenCalled());
    await app.signOut();
    // The sign-out must have closed the desk before the late login opens it again, or the order
    // under test wouldn't occur.
    if (isForConversation)
      await waitFor(async () => expect(await desk.isInitialized()).toBe(false));
    answer();
    // Leaves time for a conversation or a lasting sign-in to show, as the checks below are for
    // things that must not happen.
    await act(() => wait(100));
    expect(await receiveLocalSupportMessage()).toBe(false);
    expect(shown).toEqual([]);
    subscription.unsubscribe();
  },
);

test('a customer whom the desk refuses sees no count of the one it remembers', async () => {
  const count = jest.spyOn(desk, 'getUnreadMessageCount').mockResolvedValue(3);
  const loginUser = jest.spyOn(desk, 'loginUser').mockRejectedValue({ code: 404 });
  const { result } = renderHook(useZendeskMessagingState);
  await app.signIn();
  await waitFor(() => expect(loginUser).toHaveBeenCalled());
  await act(async () => {});
  // The count is 0 from the start, so the 0 below means something only once the desk has been
  // asked and has answered 3.
  expect(count).toHaveBeenCalled();
  await waitFor(() => expect(result.current.unreadMessageCount).toBe(0));
});

test('a conversation opens only for a customer whom the desk knows by now', async () => {
  const shown: string[] = [];
  const subscription = shownConversations$.subscribe((id) => shown.push(id));
  const openLast = () => openLastActiveZendeskConversation();
  const { result } = renderHook(useZendeskMessagingState);
  await app.signIn();
  await untilDeskWrites();
  expect(await act(() => openZendeskConversation('c1'))).toEqual({ success: true });

  // The desk's library still remembers the customer, and would show their conversations.
  connect(false);
  expect(await act(openLast)).toEqual({ success: false });
  connect(true);
  jest.spyOn(desk, 'loginUser').mockRejectedValue({ code: 'zendesk/network-lost' });
  expect(await act(openLast)).toEqual({ success: false });
  // Only the first conversation was shown; both refused attempts added nothing.
  expect(shown).toEqual(['c1']);
  expect(result.current.loading).toBe(false);
  subscription.unsubscribe();
});
