import { QueryClient } from '@tanstack/react-query';
import { renderHook } from '@testing-library/react';
import {
  groupPreferencesByCategory,
  groupPreferencesByType,
  userCommunicationPreferencesQueryKey as key,
  useBundlesToRender,
  webPreferenceCache,
} from '.';

const on = (name: string) => ({ key: name, enabled: true });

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
  await webPreferenceCache.setActiveBundle(client, 'minimum');
  expect(client.getQueryData(key)).toBeUndefined();
  client.setQueryData(key, { response: 'kept', data: { result: { active_bundle_id: 'custom' } } });
  await webPreferenceCache.setActiveBundle(client, 'minimum');
  expect(client.getQueryData(key)).toEqual({
    response: 'kept',
    data: { result: { preferences: [], active_bundle_id: 'minimum' } },
  });
});

test('changes stand over what arrives meanwhile, and a refused one goes alone', async () => {
  const client = new QueryClient();
  const saved = { a: true, b: true, c: true };
  const read = async () => ({
    data: {
      result: { preferences: Object.entries(saved).map(([key, enabled]) => ({ key, enabled })) },
    },
  });
  const load = () => client.fetchQuery({ queryKey: key, queryFn: read });
  const getShown = () =>
    client
      .getQueryData<Awaited<ReturnType<typeof read>>>(key)
      ?.data.result.preferences.filter(({ enabled }) => enabled)
      .map((preference) => preference.key)
      .join('');
  const onRefusal = jest.fn();
  const options = webPreferenceCache.getSaveOptions(client, onRefusal);
  const switchOff = (name: string) => {
    webPreferenceCache.changePreferences(client, (preference) =>
      preference.key === name ? { ...preference, enabled: false } : preference,
    );
    return options.onMutate();
  };
  await load();
  const [a, b] = [switchOff('a'), switchOff('b')];
  expect(getShown()).toBe('c');
  saved.c = false;
  await load();
  expect(getShown()).toBe('');
  options.onError(new Error('refused'), undefined, a);
  expect(onRefusal).toHaveBeenCalledTimes(1);
  expect(getShown()).toBe('a');
  jest.useFakeTimers();
  options.onSuccess(undefined, undefined, b);
  await load();
  expect(getShown()).toBe('a');
  jest.runOnlyPendingTimers();
  jest.useRealTimers();
  await load();
  expect(getShown()).toBe('ab');
});
