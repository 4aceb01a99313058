/*
 * Checks the shared query client with the app's own store and a sandbox backend: retries, storage
 * on the device, freshness of asset lists, refreshing by app state, and changes made offline. The
 * request tests sign in, set a fault in the sandbox, then read a preference through the hook and
 * count what `fetch` was given. The tests share one client and the library's global focus and
 * online managers, so what a test switches there it has to switch back.
 */
import { queryRetry as retryServerErrors } from '@frontend/app-core';
import { ephemeralStorage } from '@frontend/storage';
import {
  bindQuery,
  createGetAssetInfoQueryOptions,
  createGetPtlAssetsQueryOptions,
  getAssetInfo,
  useGetPreferences,
} from '@frontend/zweb-internal-handlers';
import {
  focusManager,
  MutationObserver,
  onlineManager,
  QueryClientProvider,
} from '@tanstack/react-query';
import { renderHook, waitFor } from '@testing-library/react';
import type { BehaviorSubject } from 'rxjs';
import { runStore } from '../../testing/runStore';
import { appState$ } from './platform/appState';
import { queryClient, queryRetry } from './queryClient';

// Jest lifts this call above the imports, so the factory has to fetch `BehaviorSubject` itself.
// The subject lets a test set the app's state by hand.
jest.mock('./platform/appState', () => {
  const { BehaviorSubject } = jest.requireActual('rxjs');
  return { appState$: new BehaviorSubject('active') };
});

const app = runStore();

/**
 * The same declaration bound under another build name, to show that the stale time does not depend
 * on the build.
 */
const { createGetAssetInfoQueryOptions: createEarlyAssetInfoQueryOptions } = bindQuery(
  getAssetInfo.declaration,
  'early',
);
const ROUTE = 'GET /preferences';
const KEY = 'global.display_currency';

/** Reads a preference as a screen does, and gives the outcome with what went over the wire. */
async function readPreference(options = {}) {
  // The spy only records; the requests still go out.
  const fetched = jest.spyOn(globalThis, 'fetch');
  const params = { query: { keys: [KEY] } };
  // The library re-renders only for the fields that were read. The spread reads them all, and
  // leaves a plain copy to look at after unmounting.
  const { result, unmount } = renderHook(
    () => ({ ...useGetPreferences({ params, options: { retryDelay: 0, ...options } }) }),
    { wrapper: (props) => <QueryClientProvider client={queryClient} {...props} /> },
  );
  await waitFor(() => expect(result.current.isPending).toBe(false));
  unmount();
  // The running app may send requests of its own, so only those for this key count.
  const sent = fetched.mock.calls.filter(([url]) => String(url).endsWith(KEY));
  return { ...result.current, sent };
}

test('a request goes from the hook to the backend and back, past lost connections', async () => {
  await app.signIn();
  await app.sandbox.fault({ route: ROUTE, drop: true, times: 3 });
  const { data, sent } = await readPreference();
  expect(data).toEqual({ [KEY]: { value: 'USD', is_valid: true } });
  expect(queryClient.getQueryData(['GET', 'preferences', { keys: [KEY] }])).toBeDefined();
  // Three dropped requests and the one that got through; the retry header counts from the second
  // attempt, so the fourth says 3.
  expect(sent).toHaveLength(4);
  expect(sent[3]).toMatchObject([
    `${window.location.origin}/api/internal/preferences?keys%5B0%5D=${KEY}`,
    {
      credentials: 'include',
      headers: {
        'x-csrf-token': app.getState().authenticationEncrypted.csrfAuthToken,
        'x-handler-environment': 'stable',
        'x-retry-attempt': '3',
      },
    },
  ]);
});

// The rows stand at the edges of both rules. `queryRetry` takes 400 to 599 as final but repeats an
// error that came with status 200; `retryServerErrors` stops at 499 and repeats from 500.
test.each([
  [400, 1, queryRetry],
  [599, 1, queryRetry],
  [200, 4, queryRetry],
  [499, 1, retryServerErrors],
  [500, 4, retryServerErrors],
])('errors with status %i reach the screen after %i attempts', async (status, attempts, retry) => {
  await app.signIn();
  await app.sandbox.fault({ route: ROUTE, status, errors: [{ type: 'Busy' }] });
  const { error, sent } = await readPreference({ retry });
  expect(error).toMatchObject({ zwebErrors: [{ type: 'Busy' }], response: { status } });
  expect(sent).toHaveLength(attempts);
});

// The two times lie one millisecond apart, at the limit of 3,600,000 ms.
test('only answers that are kept for an hour are stored on the device', async () => {
  const keep = (name: string, gcTime: number) =>
    queryClient.fetchQuery({ queryKey: [name], queryFn: () => name, gcTime });
  await Promise.all([keep('brief-answer', 3_599_999), keep('lasting-answer', 3_600_000)]);
  const stored = () => ephemeralStorage.getAllKeys().map((key) => ephemeralStorage.getString(key));
  await waitFor(() => expect(stored().join()).toContain('lasting-answer'));
  // Means something only after the wait above, when storing has demonstrably taken place.
  expect(stored().join()).not.toContain('brief-answer');
});

test.each([
  ['all assets', createGetAssetInfoQueryOptions, 86_400_000],
  ['all assets, by an older build', createEarlyAssetInfoQueryOptions, 86_400_000],
  ['tradable assets', createGetPtlAssetsQueryOptions, 300_000],
])('the list of %s stays fresh for whoever reads it', (_list, createOptions, staleTime) => {
  const options = createOptions({ params: { query: { preferred_asset_name: 'old' } } });
  // Merges the client's defaults without sending anything; an unregistered query would get 5000
  // here.
  expect(queryClient.defaultQueryOptions(options as never).staleTime).toBe(staleTime);
});

test.each([
  ['background', false],
  ['inactive', true],
  ['active', true],
])('in the state "%s", queries are refreshed: %s', (state, isFocused) => {
  // The focus manager drops its event listener when the last client unmounts and sets it up again
  // at the next mount.
  queryClient.mount();
  (appState$ as BehaviorSubject<string>).next(state);
  expect(focusManager.isFocused()).toBe(isFocused);
  queryClient.unmount();
});

// By default the library would pause the change while offline, and `resumePausedMutations` would
// then send it. One call in total shows that it ran at once and nothing was left waiting.
test('a change that meets no network fails, and never goes out later', async () => {
  const mutationFn = jest.fn().mockRejectedValue(new Error('offline'));
  onlineManager.setOnline(false);
  await expect(
    new MutationObserver(queryClient, { mutationFn }).mutate(undefined),
  ).rejects.toThrow();
  onlineManager.setOnline(true);
  await queryClient.resumePausedMutations();
  expect(mutationFn).toHaveBeenCalledTimes(1);
});
