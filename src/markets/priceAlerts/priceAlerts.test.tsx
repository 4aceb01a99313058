/*
 * Drives the price alert screens through the rendered app against a sandbox that answers as the
 * backend: a test opens a route, presses texts, then checks what is shown, which route is current
 * or how many requests were made. Before each test the sandbox is reset and SOL is priced at 160
 * USD, from which expected presets such as $168.00 follow. Two tests go beneath the screens and
 * call the list and mutation hooks through a component that renders nothing. The phone's push
 * state is one mutable object that the mocked push system reads.
 */
import { createMarketAlertTrigger } from '@frontend/zweb-internal-handlers';
import { act, fireEvent, screen, waitFor } from '@testing-library/react';
import { profileLoaded, renderApp, renderRoute } from '../../../testing/renderApp';
import { runSandbox } from '../../../testing/runSandbox';
import { setLastPrices } from '../../../testing/setLastPrices';
import { getCurrentRoute } from '../../base/navigation/navigationRef';
import { routesAfterCreation } from './creation/routesAfterCreation';
import { usePriceAlertsInfiniteQuery } from './list/usePriceAlertsInfiniteQuery';
import { useArchivePriceAlertMutation, useUpdatePriceAlert } from './mutations';
import { toTrigger } from './trigger';

/**
 * Jest lifts the mock call above the imports and lets its factory use outer variables only if
 * their names start with "mock", so the prefix has to stay.
 */
const mockPhone = { promptLimit: 0, permission: 'denied' };

jest.mock('../../../packages/notifications/src/pushSystem', () => ({
  pushSystem: {
    ...jest.requireActual('../../../packages/notifications/src/pushSystem.web.ts').pushSystem,
    // Read at each call rather than once, so a test can change the limit after the mock is in
    // place.
    getPromptLimit: () => mockPhone.promptLimit,
    checkPermission: async () => mockPhone.permission,
    // The request ends in a refusal and leaves it in the shared object, which is how a test can
    // tell whether the system was asked at all.
    async requestPermission() {
      mockPhone.permission = 'blocked';
      return mockPhone.permission;
    },
  },
}));

const sandbox = runSandbox();

const customer = 'demo@vorlan.test';
const CREATE = 'POST /markets/alerts';

const press = async (text: string | RegExp) => fireEvent.click(await screen.findByText(text));

/**
 * Waits for a dollar amount before returning, because a preset does nothing until there is a
 * price. Closing onto ManageAlerts gives the tests a route to check after a successful save.
 */
async function openPresets() {
  const params = { asset: 'SOL', navigateOnClose: 'ManageAlerts' };
  await renderRoute('PriceAlertCreation', { customer, params });
  await screen.findAllByText(/^\$\d/);
}

beforeEach(async () => {
  await sandbox.reset();
  setLastPrices({ 'SOL/USD': 160 });
});
afterEach(() => {
  mockPhone.promptLimit = 0;
});

test.each([
  [undefined, ['HomeTabs', 'Search']],
  ['HomeTabs', ['HomeTabs']],
  ['ManageAlerts', ['HomeTabs', 'Search', 'ManageAlerts']],
])('an alert that closes onto %s leaves %j', (destination, left) => {
  // The creation screen and the chart opened from it both have to go. A destination already in the
  // stack is gone back to, while one that isn't there is put on top of what remains.
  const routes = ['HomeTabs', 'Search', 'PriceAlertCreation', 'PriceTargetView'].map((name) => ({
    name,
  }));
  expect(routesAfterCreation(routes, destination)?.map(({ name }) => name)).toEqual(left);
});

test('presses on the presets make one alert, which is then listed', async () => {
  await openPresets();
  // At 160, ten percent down is 144 and five percent up is 168. The rows are looked up first and
  // clicked without a pause, so the later presses come before the first save can finish.
  const rows = ['$144.00', '$144.00', '$168.00'].map((price) => screen.getByText(price));
  for (const row of rows) fireEvent.click(row);
  await screen.findByText('Falls to $144.00');
  expect(getCurrentRoute()).toBe('ManageAlerts');
  expect(await sandbox.calls(CREATE)).toBe(1);
});

test('a price that was picked on the chart is offered first', async () => {
  // 130.5 is about 18.4 percent below 160, hence the label of -18%.
  await renderRoute('PriceAlertCreation', { customer, params: { asset: 'SOL', price: '130.5' } });
  await screen.findByText('-18%');
  await press('$130.50');
  await waitFor(async () => expect(await sandbox.calls(CREATE)).toBe(1));
});

test('a preset does nothing before there is a price', async () => {
  await renderRoute('PriceAlertCreation', { customer, params: { asset: 'UNPRICED' } });
  expect((await screen.findByText('+5%')).closest('[aria-disabled="true"]')).not.toBeNull();
});

test('a refused alert says why, and can be tried again', async () => {
  // The fault is used up by the first request, so the second press reaches a backend that accepts
  // the alert.
  await sandbox.fault({ route: CREATE, errors: [{ type: 'Too many alerts' }], times: 1 });
  await openPresets();
  await press('+5%');
  await screen.findByText(/Delete one first/);
  await press('+5%');
  await waitFor(() => expect(getCurrentRoute()).toBe('ManageAlerts'));
});

test('an alert that could not be deleted stays listed', async () => {
  await sandbox.fault({ route: 'POST /markets/alerts/state', status: 503 });
  await renderRoute('ManageAlerts', { customer });
  await press('Rises to $6,000.00');
  await press('Delete alert');
  await screen.findByText(/couldn’t delete/);
  screen.getByText('Rises to $6,000.00');
});

test('an alert of a kind that is new to the app is passed over', async () => {
  // Built with a valid predicate and then overwritten, since the input type admits only two. The
  // price doubles as the id, which keeps the items distinct.
  const toAlert = (predicate: string, price: string) => {
    const trigger = toTrigger('SOL/USD', { asset: 'SOL', quote: 'USD', predicate: 'le', price });
    return { ...trigger, id: price, condition: { ...trigger.condition, predicate } };
  };
  const items = [toAlert('le', '90'), toAlert('crosses', '80')];
  await sandbox.fault({ route: 'GET /markets/alerts', body: { errors: [], result: { items } } });
  await renderRoute('ManageAlerts', { customer });
  // Waiting for the alert that is shown proves the list has loaded; only then does the absence of
  // the other mean anything.
  await screen.findByText('Falls to $90.00');
  expect(screen.queryByText(/\$80/)).toBeNull();
});

/**
 * Set again on each render of List, so a test reads the latest hook results here, while a value it
 * saved earlier stays as it was.
 */
let list: ReturnType<typeof usePriceAlertsInfiniteQuery> | undefined;
let archive: ReturnType<typeof useArchivePriceAlertMutation> | undefined;
let update: ReturnType<typeof useUpdatePriceAlert> | undefined;
function List() {
  // Nothing loads by itself; a test decides when the first page is read.
  list = usePriceAlertsInfiniteQuery({ enabled: false });
  archive = useArchivePriceAlertMutation();
  update = useUpdatePriceAlert();
  return null;
}

test('the list comes in pages of ten, and an alert on the second is no less there', async () => {
  await renderApp(List, { customer: 'empty@vorlan.test' });
  for (let price = 1; price <= 12; price += 1) {
    const input = { asset: 'BTC', quote: 'USD', predicate: 'le', price: String(price) } as const;
    await createMarketAlertTrigger({ payload: toTrigger('BTC/USD', input) });
  }
  await act(async () => list?.refetch());
  const last = await act(async () => list?.fetchNextPage());
  expect(last?.data?.pages.map(({ data }) => data?.result?.items.length)).toEqual([10, 2]);
  expect(last?.hasNextPage).toBe(false);

  await sandbox.fault({ route: 'POST /markets/alerts/state', status: 503 });
  // Taken from the second page, so the failure has to be reported for an alert outside the first
  // page too. The catch turns the rejection into a value that can be compared.
  const id = last?.data?.pages[1]?.data?.result?.items[0]?.id ?? '';
  const outcome = await act(async () => archive?.mutateAsync({ id }).catch(() => 'failed'));
  expect(outcome).toBe('failed');
});

test('an alert that was edited or deleted shows so before the list is read again', async () => {
  await renderApp(List, { customer });
  const loaded = await act(async () => list?.refetch());
  const [first, second] = loaded?.data?.pages[0]?.data?.result?.items ?? [];
  const edited = { asset: 'BTC', quote: 'USD', predicate: 'le', price: '1234' } as const;
  // No refetch follows, and the query is disabled, so what the last lines see has to come from the
  // mutations' own changes to the cached list.
  await act(async () => {
    await update?.updateAlert(first?.id ?? '', edited);
    await archive?.mutateAsync({ id: second?.id ?? '' });
  });
  const readShown = () => list?.data?.pages[0]?.data?.result?.items ?? [];
  await waitFor(() => expect(readShown().map(({ id }) => id)).not.toContain(second?.id));
  expect(readShown().find(({ id }) => id === first?.id)?.condition.right.value).toBe('1234');
});

test('a phone is asked for push after an alert is set, and a refusal keeps the alert', async () => {
  mockPhone.promptLimit = 1;
  await openPresets();
  await profileLoaded();
  await press('+5%');
  await screen.findByText('Hear of it at once');
  // Still untouched here: the app's own sheet has appeared without the system being asked.
  expect(mockPhone.permission).toBe('denied');
  // The list's banner carries the same words as the sheet, so the last match is taken for the
  // sheet on top.
  fireEvent.click(screen.getAllByText('Turn on notifications').at(-1) as HTMLElement);
  // Two matches are expected because the toast and the banner share this title.
  await waitFor(() => expect(screen.getAllByText('Notifications are off')).toHaveLength(2));
  expect(mockPhone.permission).toBe('blocked');
  await screen.findByText('Rises to $168.00');
});
