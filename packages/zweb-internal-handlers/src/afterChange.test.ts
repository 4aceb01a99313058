import { setZwebRequestConfig } from '@frontend/zweb-request';
import { notifyManager, QueryClient, QueryObserver } from '@tanstack/react-query';
import {
  invalidateOperations,
  query,
  readAfterChange,
  selectResult,
  showChange,
  showUnsavedChange,
} from './index';

const { readSwitches, readSwitchesCacheKeys, createReadSwitchesQueryOptions } = query(
  'readSwitches',
  {
    module: 'switches',
    method: 'GET',
    route: '/switches',
    query: ['page'],
    select: selectResult<Record<string, boolean>>,
  },
);
const { createReadSwitchQueryOptions } = query('readSwitch', {
  module: 'switches',
  method: 'GET',
  route: '/switches/{name}',
  select: selectResult<Record<string, boolean>>,
});

/** What the backend has, and what its lagging copy still tells. */
let told: Record<string, boolean>;
let seen: (string | undefined)[];
const fetchMock = jest.fn(async () => Response.json({ result: told }));
let client: QueryClient;
let session: string;

const setTo = (name: string, isOn: boolean) => (switches: Record<string, boolean>) => ({
  ...switches,
  [name]: isOn,
});
const set = (name: string, isOn: boolean) => showChange(client, readSwitches, setTo(name, isOn));

/** What a screen shows, one entry for each change of it. */
async function watch(): Promise<void> {
  seen = [];
  const observer = new QueryObserver(client, createReadSwitchesQueryOptions());
  const render = notifyManager.batchCalls(() => {
    const shown = JSON.stringify(observer.getCurrentResult().data);
    if (shown !== seen.at(-1)) seen.push(shown);
  });
  observer.subscribe(render);
  await jest.advanceTimersByTimeAsync(0);
}

beforeEach(() => {
  jest.useFakeTimers();
  told = { mail: true };
  client = new QueryClient();
  fetchMock.mockClear();
  global.fetch = fetchMock as unknown as typeof fetch;
  session = 'first';
  setZwebRequestConfig({ domain: 'https://api.test', getCsrfAuthToken: () => session });
});
afterEach(() => {
  client.clear();
  jest.useRealTimers();
});

test('a change is shown at once, and stays while the backend’s copy lags behind', async () => {
  await watch();
  set('mail', false);
  await jest.advanceTimersByTimeAsync(600);
  expect(fetchMock).toHaveBeenCalledTimes(3);
  told = { mail: false, push: true };
  await jest.advanceTimersByTimeAsync(60_000);
  expect(seen).toEqual(['{"mail":true}', '{"mail":false}', '{"mail":false,"push":true}']);
  expect(fetchMock).toHaveBeenCalledTimes(4);
});

test('a backend that knows of a change at once is asked once', async () => {
  await watch();
  fetchMock.mockClear();
  told = { mail: false };
  set('mail', false);
  await jest.advanceTimersByTimeAsync(60_000);
  expect(fetchMock).toHaveBeenCalledTimes(1);
});

test('the last of several changes holds, and a backend that never knows is believed in the end', async () => {
  await watch();
  set('mail', false);
  await jest.advanceTimersByTimeAsync(100);
  set('mail', true);
  set('push', true);
  await jest.advanceTimersByTimeAsync(60_000);
  expect(seen).toEqual([
    '{"mail":true}',
    '{"mail":false}',
    '{"mail":true,"push":true}',
    '{"mail":true}',
  ]);
  expect(fetchMock.mock.calls.length).toBeLessThan(8);
});

test('it touches no operation below, nothing that was not read, and not the next customer’s', async () => {
  await client.fetchQuery(createReadSwitchQueryOptions({ params: { path: { name: 'mail' } } }));
  set('mail', false);
  const cached = client.getQueryCache().getAll();
  expect(cached.map(({ state }) => selectResult(state.data as never))).toEqual([{ mail: true }]);

  await watch();
  set('mail', false);
  session = 'next';
  client.clear();
  await watch();
  expect(seen.at(-1)).toBe('{"mail":true}');
});

test('it stays though an older answer leaves the cache', async () => {
  const older = createReadSwitchesQueryOptions({ params: { query: { page: 2 } } });
  await client.fetchQuery(older);
  await watch();
  set('mail', false);
  client.removeQueries({ queryKey: older.queryKey });
  await jest.advanceTimersByTimeAsync(1000);
  expect(seen.at(-1)).toBe('{"mail":false}');
});

test('a screen that opens a little later has it too', async () => {
  set('mail', false);
  await jest.advanceTimersByTimeAsync(1000);
  await watch();
  expect(seen.at(-1)).toBe('{"mail":false}');
});

test('what is still being saved stands for as long as that takes, and goes if it is refused', async () => {
  await watch();
  const endMail = showUnsavedChange(client, readSwitches, setTo('mail', false));
  const endPush = showUnsavedChange(client, readSwitches, setTo('push', true));
  await jest.advanceTimersByTimeAsync(20_000);
  await client.invalidateQueries();
  expect(seen.at(-1)).toBe('{"mail":false,"push":true}');
  // The refusal may come of a connection that has broken.
  fetchMock.mockRejectedValueOnce(new Error('Offline'));
  endPush(false);
  await jest.advanceTimersByTimeAsync(0);
  expect(seen.at(-1)).toBe('{"mail":false}');
  endMail(true);
  await jest.advanceTimersByTimeAsync(1400);
  expect(seen.at(-1)).toBe('{"mail":false}');
  await jest.advanceTimersByTimeAsync(60_000);
  expect(seen.at(-1)).toBe('{"mail":true}');
});

test('what a change invalidates is read again once a lagging copy has caught up', async () => {
  await watch();
  await invalidateOperations(client, [readSwitchesCacheKeys()]);
  told = { mail: false };
  await jest.advanceTimersByTimeAsync(1010);
  expect(seen).toEqual(['{"mail":true}', '{"mail":false}']);
  await jest.advanceTimersByTimeAsync(60_000);
  expect(fetchMock).toHaveBeenCalledTimes(3);
});

test('a later reading that fails disturbs nobody, and who has signed out is asked nothing more', async () => {
  const read = jest.fn().mockResolvedValueOnce(undefined).mockRejectedValue(new Error('Offline'));
  await readAfterChange(read);
  await jest.advanceTimersByTimeAsync(60_000);
  expect(read).toHaveBeenCalledTimes(2);

  read.mockResolvedValue(undefined);
  await readAfterChange(read);
  session = 'next';
  await jest.advanceTimersByTimeAsync(60_000);
  expect(read).toHaveBeenCalledTimes(3);
});
