import { moduleManager } from '@frontend/app-core';
import { clearLocalEvents, getLocalEvents } from '@frontend/monorepo-tracking-legacy';
import { QueryClient, QueryClientProvider } from '@tanstack/react-query';
import { act, renderHook } from '@testing-library/react';
import type { ReactNode } from 'react';
import {
  applyServiceOverrides,
  asExperimentName,
  clearTrackedExperimentsCache,
  getE2eExperimentOverride,
  getExperimentVariant,
  getStatsigClient,
  initE2eExperimentOverridesFromLaunchArgs,
  resetE2eExperimentOverrides,
  useExperiment,
  useExperiments,
  useExperimentVariant,
  useGate,
  useRefreshStatsigUserOnAppActive,
} from '.';
import { connectStatsig } from './connectStatsig';
import { connectExperiments, type ExperimentClient } from './experimentClient';

let mockCuts = 1;
jest.mock('@statsig/js-client', () => {
  mockCuts -= 1;
  if (mockCuts >= 0) throw new Error('The connection was cut');
  return {
    StatsigClient: class {
      initializeAsync = async () => {};
    },
  };
});

declare global {
  interface DeclaredExperiments {
    fees_v1: 'experiment';
    new_home: 'gate';
  }
}

const client = getStatsigClient();
const sentVariants = () => getLocalEvents().map(({ properties }) => properties['Variant name']);

beforeEach(() => {
  moduleManager.configure({ app: {} });
  clearTrackedExperimentsCache();
  clearLocalEvents();
  resetE2eExperimentOverrides();
  applyServiceOverrides({});
});
afterEach(() => {
  jest.restoreAllMocks();
  jest.useRealTimers();
});

test('two screens log an exposure each and send one event, until the variant changes', () => {
  const getExperiment = jest.spyOn(client, 'getExperiment');
  const countExposures = () =>
    getExperiment.mock.calls.filter(([, options]) => !options?.disableExposureLog).length;
  applyServiceOverrides({ experiments: { fees_v1: 'A' } });
  const { result } = renderHook(() => useExperiment('fees_v1'));
  renderHook(() => useExperiment('fees_v1'));
  expect(result.current.variant).toBe('A');
  expect([countExposures(), sentVariants()]).toEqual([2, ['A']]);

  act(() => applyServiceOverrides({ experiments: { fees_v1: 'B' } }));
  expect(sentVariants()).toEqual(['A', 'B']);
});

test('a screen outside the experiment, or one that is switched off, reports nothing', () => {
  applyServiceOverrides({ experiments: { fees_v1: 'A' } });
  const onExperimentStarted = jest.fn();
  const getExperiment = jest.spyOn(client, 'getExperiment');
  const options = { enabled: false, autoStartExperiment: true, onExperimentStarted };
  const { result } = renderHook(() => useExperimentVariant('fees_v1', options));
  expect(result.current.variant).toBeUndefined();
  expect(result.current.startExperimentTracking()).toBeUndefined();
  expect(getExperiment).not.toHaveBeenCalled();
  getExperimentVariant(client, asExperimentName('unknown'), {
    autoStartExperiment: true,
    onExperimentStarted,
  });
  expect(onExperimentStarted).not.toHaveBeenCalled();
});

test('test runs force variants by launch argument, without exposures', () => {
  initE2eExperimentOverridesFromLaunchArgs({ APP_ID: 'vorlan', fees_v1: 'B', retries: 3 });
  initE2eExperimentOverridesFromLaunchArgs(undefined);
  const overrides = ['APP_ID', 'fees_v1', 'retries'].map(getE2eExperimentOverride);
  expect(overrides).toEqual([undefined, 'B', undefined]);
  const onExperimentStarted = jest.fn();
  const { result } = renderHook(() =>
    useExperiments({ client, isE2eMode: true, onExperimentStarted }),
  );
  expect(result.current.fees_v1).toBe('B');
  expect(Object.keys(result.current)).toEqual([]);
  expect(onExperimentStarted).not.toHaveBeenCalled();
});

test('the user is refreshed on each return to the foreground, and only then', () => {
  const updateUser = jest.spyOn(client, 'updateUserAsync').mockResolvedValue(undefined);
  let change = (_state: string) => {};
  const remove = jest.fn();
  const appState = {
    currentState: 'active',
    addEventListener: (_event: 'change', listener: (state: string) => void) => {
      change = listener;
      return { remove };
    },
  };
  const wrapper = ({ children }: { children: ReactNode }) => (
    <QueryClientProvider client={new QueryClient()}>{children}</QueryClientProvider>
  );
  const { rerender } = renderHook(
    ({ enabled }) => useRefreshStatsigUserOnAppActive({ client, userID: 'U1', appState, enabled }),
    { wrapper, initialProps: { enabled: true } },
  );
  for (const state of ['active', 'background', 'active', 'active', 'inactive', 'active']) {
    change(state);
  }
  expect(updateUser).toHaveBeenCalledTimes(2);
  expect(updateUser).toHaveBeenCalledWith(expect.objectContaining({ userID: 'U1' }));
  rerender({ enabled: false });
  expect(remove).toHaveBeenCalled();
});

test('gates stay closed while the service loads, and when it fails', async () => {
  const { result } = renderHook(() => useGate({ kind: 'gate', key: 'new_home' }));
  const service = {
    loadingStatus: 'Ready',
    on: jest.fn(),
    checkGate: () => true,
  } as Partial<ExperimentClient> as ExperimentClient;

  await act(async () => connectExperiments(Promise.reject(new Error('offline'))));
  expect([client.loadingStatus, result.current.value]).toEqual(['Ready', false]);
  jest.useFakeTimers();
  act(() => connectExperiments(new Promise((arrive) => setTimeout(arrive, 20_000, service))));
  expect([client.loadingStatus, result.current.value]).toEqual(['Loading', false]);
  // Nobody waits for a late one, which counts once it is there.
  await act(() => jest.advanceTimersByTimeAsync(10_000));
  expect([client.loadingStatus, result.current.value]).toEqual(['Ready', false]);
  await act(() => jest.advanceTimersByTimeAsync(10_000));
  expect(result.current.value).toBe(true);
});

test('the service’s library is asked for again after a cut connection', async () => {
  jest.useFakeTimers();
  const connecting = connectStatsig('key');
  await jest.advanceTimersByTimeAsync(5000);
  expect(await connecting).toHaveProperty('initializeAsync');
});
