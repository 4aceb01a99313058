/*
 * Drives the account's screens against a sandbox backend and checks that a choice shows at once,
 * survives a lost answer and goes back when it is refused. Faults set on a route decide how the
 * backend answers; the screen, the store and the backend's own data then tell what became of the
 * choice. The store and the query client are the app's own, so a test first waits for the state
 * that it starts from. Notifications are played by a fake phone, and the last test covers the
 * overrides of beta testers.
 */
import { numberFormatSettingSelector, quoteSelector } from '@frontend/app-core';
import { webSupportService } from '@frontend/linking';
import { setMockedFlags } from '@frontend/monorepo-feature-flags-legacy';
import { loadAccountPreferences } from '@frontend/monorepo-user-account-legacy';
import { getPreferences, updatePreferences } from '@frontend/zweb-internal-handlers';
import { act, fireEvent, screen, waitFor } from '@testing-library/react';
import { renderApp, renderRoute } from '../../../testing/renderApp';
import { runSandbox } from '../../../testing/runSandbox';
import { loadAssets } from '../../base/appLoading';
import { loadingAccountPreferencesSelector } from '../../base/appLoading/appLoadingSlice';
import { overridesByUser } from '../../base/betaTesting/betaTestingStore';
import { useBetaTestingEditor } from '../../base/betaTesting/settings/useBetaTestingEditor';
import { queryClient } from '../../base/queryClient';
import { store } from '../../base/store/store';

/**
 * What the phone answers about notifications; tests change it in place. The name has to begin with
 * "mock", or Jest refuses its use in the factory below, which is hoisted above the imports.
 */
const mockPhone = { promptLimit: 0, permission: 'denied' };

// Keeps the web implementation except for the three functions below. They read mockPhone when they
// are called, not when the module is made, so a later change still counts.
jest.mock('../../../packages/notifications/src/pushSystem', () => ({
  pushSystem: {
    ...jest.requireActual('../../../packages/notifications/src/pushSystem.web.ts').pushSystem,
    getPromptLimit: () => mockPhone.promptLimit,
    checkPermission: async () => mockPhone.permission,
    async requestPermission() {
      mockPhone.permission = 'granted';
      return mockPhone.permission;
    },
  },
}));

const sandbox = runSandbox();
const customer = 'demo@vorlan.test';
const NOT_SAVED = 'We couldn’t save that';

beforeEach(() => sandbox.reset());

const choice = (name: RegExp) => screen.findByRole('radio', { name });
const expectChosen = async (name: RegExp) =>
  waitFor(async () => expect((await choice(name)).getAttribute('aria-checked')).toBe('true'));
/**
 * Waits for the exact number of requests and for the end of running mutations. A choice that is to
 * be taken back would be by then, so looking at it again afterwards means something.
 */
const expectSaved = (route: string, calls: number) =>
  waitFor(async () => {
    expect(await sandbox.calls(route)).toBe(calls);
    expect(queryClient.isMutating()).toBe(0);
  });

test.each([
  ['Account', 'demo'],
  ['VisitorAccount', undefined],
] as const)('"%s" leads to the legal texts', async (route, customer) => {
  // Replaced so that the test opens no page, and restored at the end for the tests that follow.
  const openLegal = jest.spyOn(webSupportService, 'openLegal').mockResolvedValue();
  await renderRoute(route, { customer });
  fireEvent.click(await screen.findByRole('button', { name: 'Legal' }));
  expect(openLegal).toHaveBeenCalledTimes(1);
  openLegal.mockRestore();
});

test('a bundle of messages holds at once; a refused one goes back and says so', async () => {
  await renderRoute('PreferenceCenter', { customer });
  await expectChosen(/^Important only/);
  const route = 'POST /communications/preferences/bundle';
  await sandbox.fault({ route, loseAnswer: true, times: 1 });
  fireEvent.click(await choice(/^Everything/));
  await expectChosen(/^Everything/);
  // One call: the lost answer must not make the app send the choice again.
  await expectSaved(route, 1);
  await expectChosen(/^Everything/);

  // What was chosen can't be read again.
  await sandbox.fault({ route: 'GET /communications/preferences', status: 500 });
  await sandbox.fault({ route, status: 400 });
  fireEvent.click(await choice(/^As little/));
  await screen.findByText(NOT_SAVED);
  // Reading is failing as well, so the former choice can only come from what the app still holds.
  await expectChosen(/^Everything/);
});

test('a single message can be switched off, unless the backend refuses', async () => {
  await renderRoute('PreferenceCenter', { customer });
  fireEvent.click(await screen.findByText('Choose each message'));
  const findSwitch = () => screen.findByRole('switch', { name: 'Orders and trades' });
  const expectOn = (isOn: boolean) =>
    waitFor(async () =>
      expect((await findSwitch()).getAttribute('aria-checked')).toBe(String(isOn)),
    );
  await expectOn(true);
  // The wait above shows that the switches are drawn, so this one is really left out and not
  // merely late.
  expect(screen.queryByRole('switch', { name: 'Security and legal notices' })).toBeNull();

  await sandbox.fault({ route: 'PUT /communications/preferences', status: 400, times: 1 });
  fireEvent.click(await findSwitch());
  await screen.findByText(NOT_SAVED);
  await expectOn(true);
  await sandbox.fault({ route: 'PUT /communications/preferences', loseAnswer: true });
  fireEvent.click(await findSwitch());
  await expectOn(false);
  // Counts the refused save along with the one whose answer was lost.
  await expectSaved('PUT /communications/preferences', 2);
  await expectOn(false);
});

test('without any message to choose, the page says so', async () => {
  // A successful answer with an empty list, which is not the same as a failed one.
  const result = { preferences: [] };
  await sandbox.fault({ route: 'GET /communications/preferences', body: { error: [], result } });
  await renderRoute('PreferenceCenter', { customer });
  await screen.findByText('There are no messages to choose yet');
  expect(screen.queryByText('Choose each message')).toBeNull();
});

test('another currency holds at once, and in the account, though the former one is still loading', async () => {
  await renderRoute('DisplayCurrencySheet', { customer });
  act(() => void store.dispatch(loadAssets()));
  await expectChosen(/^US Dollar/);
  // Found before the race begins, so that the click can follow the dispatch without a wait in
  // between.
  const euro = await choice(/^Euro/);
  // Holds one answer back for 800 ms, long enough for the euro to be chosen while the former
  // currency is still being read.
  await sandbox.fault({ route: 'GET /preferences', answerDelayMs: 800, times: 1 });
  const isLoading = () => loadingAccountPreferencesSelector(store.getState());
  // Earlier loading has to be over, so that the dispatch below starts a reading of its own.
  await waitFor(() => expect(isLoading()).toBe(false));
  act(() => void store.dispatch(loadAccountPreferences(['global.display_currency'])));
  fireEvent.click(euro);
  // Looked at without waiting, as the choice has to hold before the backend has answered.
  expect(quoteSelector(store.getState())).toBe('EUR');
  // Asks the backend directly, past the store, to see what the account itself has kept.
  const readCurrency = async () => {
    const { data } = await getPreferences({ query: { keys: 'global.display_currency' } });
    return data.result?.['global.display_currency']?.value;
  };
  await waitFor(async () => expect(await readCurrency()).toBe('EUR'));
  await waitFor(() => expect(isLoading()).toBe(false));
  // The slow answer has come in by now and must not bring the former currency back.
  expect(quoteSelector(store.getState())).toBe('EUR');
});

test('a number format that the account can’t keep goes back', async () => {
  const getFormat = () => numberFormatSettingSelector(store.getState());
  await renderRoute('NumberFormatSheet', { customer });
  await sandbox.fault({ route: 'PUT /preferences', loseAnswer: true });
  fireEvent.click(await choice(/1\.234\.567,89/));
  await waitFor(() => expect(getFormat()).toBe('de-DE'));
  await expectSaved('PUT /preferences', 1);
  // An empty list means that no choice is waiting to be saved any more, even though the answer was
  // lost.
  await waitFor(() => expect(store.getState().userAccount.unsavedPreferences).toEqual([]));
  expect(getFormat()).toBe('de-DE');
  // Without this the direct update below would lose its answer, too.
  await sandbox.endFaults();

  // Chosen on another device, and loaded only now.
  await updatePreferences({ payload: { 'global.numbers_format': 'en-US' } });
  act(() => void store.dispatch(loadAccountPreferences(['global.numbers_format'])));
  await waitFor(() => expect(getFormat()).toBe('en-US'));
  await sandbox.fault({ route: 'PUT /preferences', status: 400 });
  fireEvent.click(await choice(/12,34,567\.89/));
  await screen.findByText(/^We couldn’t save that/);
  await waitFor(() => expect(getFormat()).toBe('en-US'));
  // Three saves: the one whose answer was lost, the one made as if from another device, and the
  // refused one.
  expect(await sandbox.calls('PUT /preferences')).toBe(3);
});

describe('on a phone whose notifications are off', () => {
  beforeEach(() => {
    mockPhone.promptLimit = 1;
    setMockedFlags({ preferenceCenterNotificationPermissionPromo: '2' });
  });
  // Puts the limit back to what the tests outside this group start with.
  afterEach(() => {
    mockPhone.promptLimit = 0;
  });

  test('the experiment chooses where they are offered', async () => {
    const { unmount } = await renderRoute('PaymentMethodsSettings', { customer });
    // Shows that the page is drawn, without which the missing notice would prove nothing.
    await screen.findByText('Cash');
    expect(screen.queryByText('Notifications are off')).toBeNull();
    unmount();
    await renderRoute('ScheduledOrders', { customer, params: { orderType: 'all' } });
    await screen.findByText('Notifications are off');
  });

  test('the account offers them until they are on', async () => {
    await renderRoute('Account', { customer });
    fireEvent.click(await screen.findByText('Turn on'));
    // Limits the search to the open dialog, as the page behind it is still in the document.
    const inSheet = { selector: '[role=dialog] *' };
    fireEvent.click(await screen.findByText('Turn on notifications', inSheet));
    await waitFor(() => expect(screen.queryByText('Notifications are off')).toBeNull());
    expect(mockPhone.permission).toBe('granted');
  });
});

let editor: ReturnType<typeof useBetaTestingEditor>;
/**
 * Draws nothing. Each render puts the hook's newest result into the variable, so the test saves
 * through the current editor and not through an outdated one.
 */
function Editor() {
  editor = useBetaTestingEditor();
  return null;
}

test('a tester’s choice overrides the flag, and one that equals it is none', async () => {
  await renderApp(Editor, { customer });
  // The flag may start on or off. The test takes what it finds and chooses relative to it, with a
  // missing value counting as off.
  const { agenticUIRedesignEnabled: atFirst = false } = editor.draftSelections;
  // Overrides are kept by user. One customer is signed in, so the first entry is taken without
  // knowing its key.
  const getOverride = () => Object.values(overridesByUser.get())[0]?.agenticUIRedesignEnabled;
  const choose = (agenticUIRedesignEnabled: boolean) =>
    act(() => editor.saveSelections({ agenticUIRedesignEnabled }));
  choose(atFirst);
  expect(getOverride()).toBeUndefined();
  choose(!atFirst);
  // The override is a word, not a boolean: with the flag off at first, choosing true has to store
  // 'enabled'.
  expect(getOverride()).toBe(atFirst ? 'disabled' : 'enabled');
  expect(editor.draftSelections.agenticUIRedesignEnabled).toBe(!atFirst);
  choose(atFirst);
  expect(getOverride()).toBeUndefined();
});
