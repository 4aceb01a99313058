/*
 * Tests the notification centre and the push tracker through what they render and report. Cards
 * and experiments are set locally, threads come from the sandbox or from mock data, and links end
 * at a mocked handleDeeplink, so a test can read which link would have opened. Campaigns and mock
 * data are reset after each test so that none leaks into the next.
 */
import { trackingPlan } from '@frontend/monorepo-tracking-legacy';
import { setAccountProfile, setAccountSettings } from '@frontend/monorepo-user-account-legacy';
import {
  type Campaign,
  dismissedNotifications$,
  getLocalUserAttribute,
  setLocalCampaigns,
  setNotificationsPermission,
  viewedNotifications$,
} from '@frontend/notifications';
import {
  NotificationThreadsProvider,
  resetMockData,
  ThreadListScreen,
} from '@frontend/notifications-threaded';
import { setLocalExperiments } from '@frontend/statsig';
import { act, fireEvent, screen, waitFor } from '@testing-library/react';
import { renderApp, renderRoute } from '../../../testing/renderApp';
import { runSandbox } from '../../../testing/runSandbox';
import { store } from '../../base/store/store';
import { createNotificationThreadsConfig } from './centre/createNotificationThreadsConfig';
import { handleDeeplink } from './handleDeeplink';
import { CommunicationSettingsTracking } from './settings/CommunicationSettingsTracking';

jest.mock('./handleDeeplink', () => ({ handleDeeplink: jest.fn() }));

const sandbox = runSandbox();
const customer = 'empty@vorlan.test';

/**
 * With these extras a card belongs in the inbox; the first test changes the location of one card
 * to see it left out.
 */
const INBOX = { platform: 'consumer', device: 'both', location: 'notification' };
/**
 * The title doubles as the id, so the viewed and dismissed maps below can be read by title. The
 * facts are spread last and win over the defaults.
 */
const card = (title: string, facts: Partial<Campaign> = {}): Campaign => ({
  id: title,
  title,
  pinned: false,
  created: 1000,
  extras: INBOX,
  ...facts,
});

/**
 * The survey link draws on these values: "hash" comes back as its userid and "US" as
 * countryCode=us. The cast lets a single field stand for the full settings.
 */
function loadAccount() {
  const settings = { analytics_cookie: 'hash' } as Parameters<typeof setAccountSettings>[0];
  act(() => {
    store.dispatch(setAccountSettings(settings));
    store.dispatch(
      setAccountProfile({ tier: 3, tier_bucket: 'intermediate', created_time: 1, country: 'US' }),
    );
  });
}

afterEach(() => {
  // The last test switches to fake timers and leaves it to this line to undo that.
  jest.useRealTimers();
  setLocalCampaigns(async () => []);
  resetMockData();
});

test('cards stand pinned first, a survey learns who answers, and a dismissed card goes', async () => {
  setLocalCampaigns(async () => [
    card('Card newest', { created: 3000 }),
    card('Card survey', {
      pinned: true,
      url: 'https://a.test/?x=1',
      extras: { ...INBOX, campaign: 'NPS' },
    }),
    card('Card elsewhere', { extras: { ...INBOX, location: 'home' } }),
  ]);
  await renderRoute('Notifications', { customer });
  loadAccount();
  const titles = () => screen.queryAllByText(/^Card /).map(({ textContent }) => textContent);
  // The survey was created at 1000 and the other card at 3000, so only the pin can put it first.
  await waitFor(() => expect(titles()).toEqual(['Card survey', 'Card newest']));

  fireEvent.click(screen.getByText('Card survey'));
  // The real handleDeeplink reads an undefined openURLInWebView as true, its default.
  expect(handleDeeplink).toHaveBeenLastCalledWith(
    expect.stringMatching(/\?x=1&countryCode=us&platform=consumer_app&userid=hash$/),
    { openURLInWebView: undefined },
  );
  fireEvent.click(screen.getByLabelText('Dismiss “Card newest”'));
  await waitFor(() => expect(titles()).toEqual(['Card survey']));
  // The bell's dot goes by these, without waiting for the service.
  expect(viewedNotifications$.peek()).toEqual({ 'Card survey': true, 'Card newest': true });
  expect(dismissedNotifications$.peek()).toEqual({ 'Card newest': true });
});

test('outside the experiment, a row leads straight on and is then read', async () => {
  setLocalExperiments({ 'exp-292_conversational_view_consumer_app_v1': 'control' });
  await sandbox.control('notify', { email: customer, data: { url: 'vorlan://portfolio' } });
  await renderRoute('Notifications', { customer });
  fireEvent.click(await screen.findByLabelText(/1 unread/));
  expect(handleDeeplink).toHaveBeenLastCalledWith('vorlan://portfolio');
  await waitFor(() => expect(screen.queryByLabelText(/1 unread/)).toBeNull());
});

test('the mock data needs no backend, and what is critical leads though it is older', async () => {
  const navigation = { navigate: jest.fn(), goBack: jest.fn() };
  // Overrides the false that createNotificationThreadsConfig sets.
  const config = { ...createNotificationThreadsConfig({ navigation }), useMockData: true };
  await renderApp(() => (
    <NotificationThreadsProvider config={config}>
      <ThreadListScreen />
    </NotificationThreadsProvider>
  ));
  const rows = await screen.findAllByLabelText(/unread/);
  // Both words are eight letters long, so the slice compares just the start of each row.
  expect(rows.map(({ textContent }) => textContent?.slice(0, 8))).toEqual(['Security', 'Deposits']);
});

test('a push permission is reported once it has held for five seconds, and only its changes', async () => {
  const identify = jest.spyOn(trackingPlan, 'identify');
  await renderApp(CommunicationSettingsTracking, { customer });
  loadAccount();
  jest.useFakeTimers();
  // The status is dispatched in an act of its own, so the tracker's effect has set its timeout
  // before the clock moves.
  function hold(status: Parameters<typeof setNotificationsPermission>[0], ms: number) {
    act(() => void store.dispatch(setNotificationsPermission(status)));
    act(() => jest.advanceTimersByTime(ms));
  }
  hold('ALLOWED', 5000);
  // One millisecond short: the next change clears the timeout, so "Snoozed" is never reported. The
  // return to ALLOWED then equals the last report and adds nothing.
  hold('SNOOZED', 4999);
  hold('ALLOWED', 5000);
  hold('BLOCKED', 5000);
  // NOT_SET maps to "Disabled" just as BLOCKED does, so nothing is sent and the attribute checked
  // below stays BLOCKED.
  hold('NOT_SET', 5000);
  // Calls without the push trait become empty lists, which flatMap drops.
  const reported = identify.mock.calls.flatMap(
    ([traits]) => traits.consumerMobile_pushNotifications ?? [],
  );
  expect(reported).toEqual(['Enabled', 'Disabled']);
  expect(getLocalUserAttribute('pushNotificationsAccess')).toBe('BLOCKED');
});
