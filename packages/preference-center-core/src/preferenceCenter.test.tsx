/*
 * Checks which bundles are offered, how preferences are grouped, and how unsaved changes behave in
 * the query cache. The cache tests use a real QueryClient with the web app's key. The last one
 * plays the backend with a variable and fake timers, so that a save, a refusal and an outdated
 * answer can be put in an exact order.
 */
import { MutationObserver, QueryClient, QueryObserver } from '@tanstack/react-query';
import { renderHook } from '@testing-library/react';
import {
  groupPreferencesByCategory,
  groupPreferencesByType,
  userCommunicationPreferencesQueryKey as key,
  useBundlesToRender,
  webPreferenceCache,
} from '.';

const on = (name: string) => ({ key: name, enabled: true });

// Without an active bundle nothing is offered; "custom" appears only while it is the active one.
test.each([
  [undefined, []],
  ['', []],
  ['minimum', ['everything', 'important_only', 'minimum']],
  ['custom', ['everything', 'important_only', 'minimum', 'custom']],
])('while %s is active, %j are offered', (activeBundleId, offered) => {
  expect(renderHook(() => useBundlesToRender({ activeBundleId })).result.current).toEqual(offered);
});

test('preferences are grouped by channel, and by what they are about', () => {
  const preferences = [
    'trading_alerts_pro_email',
    'news_from_the_moon_email',
    'critical_alerts_mobile_push',
    'product_updates_email',
    'order_partially_filled_pro_bundle15s_web_push',
    'custom_price_alerts_consumer_web_push',
  ].map(on);
  // Reduces each group to its name and size, since only the order of the groups and their counts
  // matter here.
  const keysOf = (groups: Iterable<[string, { key: string }[]]>) =>
    [...groups].map(([name, members]) => [name, members.length]);
  expect(keysOf(groupPreferencesByType({ preferences }))).toEqual([
    ['email', 3],
    ['mobile_push', 1],
    ['web_push', 2],
  ]);
  expect(groupPreferencesByType({}).size).toBe(0);
  expect(keysOf(groupPreferencesByCategory(preferences))).toEqual([
    ['account_activity', 3],
    ['others', 1],
    ['price_alerts', 1],
    ['product_updates', 1],
  ]);
});

test('a bundle is shown as active only where an answer is cached', async () => {
  const client = new QueryClient();
  // With no cached answer there is nothing to change, and none may be made up.
  await webPreferenceCache.setActiveBundle(client, 'minimum');
  expect(client.getQueryData(key)).toBeUndefined();
  client.setQueryData(key, { response: 'kept', data: { result: { active_bundle_id: 'custom' } } });
  await webPreferenceCache.setActiveBundle(client, 'minimum');
  // What surrounds the result survives, and the preferences missing from it become an empty list.
  expect(client.getQueryData(key)).toEqual({
    response: 'kept',
    data: { result: { preferences: [], active_bundle_id: 'minimum' } },
  });
});

test('changes hold until the backend’s copies have them, and a refused one goes alone', async () => {
  jest.useFakeTimers();
  const client = new QueryClient();
  // The names that the backend has switched on. It stays "abc" well after the second save, as an
  // outdated copy would.
  let saved = 'abc';
  const read = async () => {
    const preferences = [...'abc'].map((name) => ({ key: name, enabled: saved.includes(name) }));
    return { data: { result: { preferences } } };
  };
  const observer = new QueryObserver(client, { queryKey: key, queryFn: read });
  // A subscriber makes the query active, so that it loads and can load again.
  const stop = observer.subscribe(() => {});
  await jest.advanceTimersByTimeAsync(0);
  // Compares the names of the enabled preferences, joined in order: "ac" means that only b is off.
  const expectOn = (names: string) =>
    expect(
      observer
        .getCurrentResult()
        .data?.data.result.preferences.flatMap((one) => (one.enabled ? one.key : []))
        .join(''),
    ).toBe(names);

  const onRefusal = jest.fn();
  function switchOff(name: string, save: () => Promise<unknown>) {
    webPreferenceCache.changePreferences(client, (preference) =>
      preference.key === name ? { ...preference, enabled: false } : preference,
    );
    // The change has to be shown before the mutation starts, because onMutate claims whatever is
    // shown and unclaimed at that moment.
    const options = webPreferenceCache.getSaveOptions(client, onRefusal);
    new MutationObserver(client, { ...options, mutationFn: save })
      .mutate(undefined)
      .catch(() => undefined);
  }
  const answerIn = (ms: number) => new Promise((resolve) => setTimeout(resolve, ms));
  // Both saves share one scope, so the second waits for the first: a is refused at 5000 ms, and b
  // runs from then until 10000 ms.
  switchOff('a', () => answerIn(5000).then(() => Promise.reject(new Error('refused'))));
  switchOff('b', () => answerIn(5000));
  await jest.advanceTimersByTimeAsync(4000);
  // This answer still has all three on, yet both changes stand over it.
  await observer.refetch();
  expectOn('c');
  await jest.advanceTimersByTimeAsync(1000);
  expect(onRefusal).toHaveBeenCalledTimes(1);
  // The refusal brings back a alone; b is still being saved.
  expectOn('ac');

  // The clock now stands at 11400 ms. The save of b is done, but the backend's copy doesn't have
  // it yet, so the change must still hold.
  await jest.advanceTimersByTimeAsync(5000 + 1400);
  expectOn('ac');
  // Now the copy has caught up, and the result stays the same once the change is no longer needed.
  saved = 'ac';
  await jest.advanceTimersByTimeAsync(60_000);
  expectOn('ac');
  stop();
  jest.useRealTimers();
});
