import { VORLAN_IAPI_URL } from '@frontend/app-core';
import { getPreferencesCacheKeys } from '@frontend/zweb-internal-handlers';
import { setZwebRequestConfig } from '@frontend/zweb-request';
import { QueryClient, QueryClientProvider } from '@tanstack/react-query';
import { renderHook, waitFor } from '@testing-library/react';
import {
  getUserPreferencesCacheKeys,
  lifecyclePreferencesCacheKeys,
  useLifecyclePreferences,
  useUserPreferences,
} from '.';

const setOrigin = (headers = {}) =>
  setZwebRequestConfig({ domain: VORLAN_IAPI_URL, requestDefaults: { headers } });

const render = <Result,>(hook: () => Result, result?: unknown) => {
  jest.spyOn(globalThis, 'fetch').mockImplementation(async () => Response.json({ result }));
  const queryClient = new QueryClient({ defaultOptions: { queries: { retry: false } } });
  return renderHook(hook, {
    wrapper: ({ children }) => (
      <QueryClientProvider client={queryClient}>{children}</QueryClientProvider>
    ),
  }).result;
};

beforeEach(() => setOrigin());
afterEach(() => {
  jest.restoreAllMocks();
});

test('the Pro app asks for its own preferences too', () => {
  expect(getUserPreferencesCacheKeys()).toEqual([
    'GET',
    'preferences',
    { keys: ['global.*', 'onboarding.*'] },
  ]);
  setOrigin({ 'x-vorigin': '6081' });
  expect(getUserPreferencesCacheKeys()).toEqual(
    getPreferencesCacheKeys({
      query: {
        keys: [
          'global.*',
          'onboarding.*',
          'pro.web.*',
          '!pro.web.active_layout',
          '!pro.web.custom_layouts',
        ],
      },
    }),
  );
});

test('preferences come as a map, or as the caller selects', async () => {
  const stored = { 'global.language': { value: 'de', is_valid: true } };
  const map = render(() => useUserPreferences(), stored);
  await waitFor(() => expect(map.current.data).toEqual(stored));
  const select = jest.fn(() => 'selected');
  const selected = render(() => useUserPreferences({ options: { select } }), stored);
  await waitFor(() => expect(selected.current.data).toBe('selected'));

  select.mockClear();
  const empty = render(() => useUserPreferences({ options: { select } }));
  await waitFor(() => expect(empty.current.isSuccess).toBe(true));
  expect(empty.current.data).toBeUndefined();
  expect(select).not.toHaveBeenCalled();
});

test('the lifecycle is the value of its preference, and nothing where that is missing', async () => {
  expect(lifecyclePreferencesCacheKeys).toEqual([
    'GET',
    'preferences',
    { keys: ['user_lifecycle'] },
  ]);
  const lifecycle = { current_tier: 3, can_trade: true };
  const known = render(() => useLifecyclePreferences(), { user_lifecycle: { value: lifecycle } });
  await waitFor(() => expect(known.current.data).toEqual(lifecycle));
  const unknown = render(() => useLifecyclePreferences(), {});
  await waitFor(() => expect(unknown.current.isSuccess).toBe(true));
  expect(unknown.current.data).toBeUndefined();
  const replaced = render(() => useLifecyclePreferences({ options: { select: () => 'own' } }), {});
  await waitFor(() => expect(replaced.current.data).toBe('own'));
});
