import { moduleManager, setFeatureFlags, startExperiments } from '@frontend/app-core';
import { clearLocalEvents, getLocalEvents } from '@frontend/monorepo-tracking-legacy';
import { act, renderHook } from '@testing-library/react';
import { StateObservable } from 'redux-observable';
import { EMPTY } from 'rxjs';
import {
  awaitLdOnChange,
  clearMockedFlags,
  clearStartedExperimentsCache,
  createFeatureFlagSelector,
  featureFlagsEffects,
  featureFlagsHaveLoadedSelector,
  getBooleanFlag,
  getDemoFlags,
  getLDClient,
  getSecondaryLDClient,
  getStringFlag,
  identifyLDContext,
  NOT_IN_EXPERIMENT,
  setLocalFlags,
  setMockedFlags,
  useBoolExperiment,
  useBooleanFlag,
  useDetailedBooleanFlag,
  useExperiment,
  useGetStartExperiment,
  useIsLdSynchronized,
  useStringFlag,
} from '.';
import { defineFlags, type FlagsOf } from './define';

const featureFlags = defineFlags({
  isFast: { defaultValue: true, alias: 'sc-fast' },
  motto: 'Hello',
  banner: { defaultValue: NOT_IN_EXPERIMENT, alias: 'happyMonarch' },
  noAlias: 'control',
  isBlue: { defaultValue: false, demo: true },
});

declare global {
  interface DeclaredFlags extends FlagsOf<typeof featureFlags> {}
}

moduleManager.defineModule('flagTest', () => ({ featureFlags }));

const stateWith = (flags: Record<string, unknown>) =>
  ({ appShared: { featureFlags: flags } }) as Parameters<typeof featureFlagsHaveLoadedSelector>[0];

beforeEach(() => {
  moduleManager.configure({ app: {} });
  clearMockedFlags();
  clearStartedExperimentsCache();
  setLocalFlags({});
  clearLocalEvents();
});
afterEach(() => jest.restoreAllMocks());

describe('a flag reads its mock, else the live value, else the declared default', () => {
  test.each<[string, { mock?: unknown; live?: unknown; hook: unknown; getter?: unknown }]>([
    ['nothing set', { hook: true }],
    ['a live false', { live: false, hook: false }],
    ['a live null', { live: null, hook: true }],
    ['a mock of false over a live true', { mock: false, live: true, hook: false }],
    ['a mock of null', { mock: null, live: false, hook: false, getter: null }],
  ])('%s', (_name, { mock, live, hook, getter = hook }) => {
    if (live !== undefined) setLocalFlags({ isFast: live });
    if (mock !== undefined) setMockedFlags({ isFast: mock as boolean });
    expect(renderHook(() => useBooleanFlag('isFast')).result.current).toBe(hook);
    expect(getBooleanFlag('isFast')).toBe(getter);
  });

  test('an empty text is a value, and a screen follows its own flag only', () => {
    const render = jest.fn(() => useStringFlag('motto'));
    const { result } = renderHook(render);
    act(() => setLocalFlags({ isFast: false }));
    expect(render).toHaveBeenCalledTimes(1);
    act(() => setLocalFlags({ motto: '' }));
    expect(result.current).toBe('');
    expect(getStringFlag('motto')).toBe('');
  });

  test('the detailed flag tells a delivered value from a default', () => {
    const { result } = renderHook(() => useDetailedBooleanFlag('isFast'));
    expect(result.current).toMatchObject({ value: undefined, default: true, isError: true });
    act(() => setLocalFlags({ isFast: false }));
    expect(result.current).toMatchObject({ value: false, default: true, isError: false });
  });
});

test('selectors read the stored map and fall back to the declaration', () => {
  expect(createFeatureFlagSelector('motto')(stateWith({ motto: null }))).toBeNull();
  expect(createFeatureFlagSelector('motto')(stateWith({}))).toBe('Hello');
  expect(createFeatureFlagSelector('unknown' as never)(stateWith({}))).toBeUndefined();
  const haveLoaded = [{}, { motto: 'Hi' }].map((flags) =>
    featureFlagsHaveLoadedSelector(stateWith(flags)),
  );
  expect(haveLoaded).toEqual([false, true]);
});

test('every published map goes to the store, followed by its experiments', () => {
  const actions: unknown[] = [];
  const state$ = new StateObservable(EMPTY, undefined);
  const subscription = featureFlagsEffects[0]?.(EMPTY, state$).subscribe((a) => actions.push(a));
  setLocalFlags({ banner: 'A' });
  subscription?.unsubscribe();
  const defaults = { isFast: true, motto: 'Hello', noAlias: 'control', isBlue: false };
  expect(actions).toEqual([
    setFeatureFlags({ ...defaults, banner: NOT_IN_EXPERIMENT }),
    startExperiments({}),
    setFeatureFlags({ ...defaults, banner: 'A', happyMonarch: 'A' }),
    startExperiments({ banner: { alias: 'happyMonarch', variant: 'A' } }),
  ]);
});

describe('the flag user', () => {
  test('is identified on every client, with the hashed device id only', async () => {
    const identify = jest.spyOn(getLDClient(), 'identify');
    const { result } = renderHook(useIsLdSynchronized);
    await act(async () => {
      const identified = identifyLDContext(null, {
        user: { key: 'mine', tier: 3, 'Device ID': 'raw' },
      });
      expect(await awaitLdOnChange()).toBe(true);
      await identified;
    });
    expect(identify.mock.calls[0]?.[0]).toMatchObject({
      key: '',
      kind: 'user',
      anonymous: true,
      tier: 3,
      'Device ID': expect.stringMatching(/^[\da-f]{64}$/),
      E2E: false,
    });
    expect(identify.mock.calls[0]?.[0]).not.toHaveProperty('Device Model');
    expect(result.current).toBe('success');
  });

  test('counts as not identified when one client fails', async () => {
    jest.spyOn(getSecondaryLDClient('shared'), 'identify').mockRejectedValue(new Error('offline'));
    const { result } = renderHook(useIsLdSynchronized);
    await act(() => identifyLDContext('U1'));
    expect(result.current).toBe('error');
  });
});

describe('an exposure is sent once per experiment and again with each new variant', () => {
  const sentVariants = () => getLocalEvents().map(({ properties }) => properties['Variant name']);

  test('two screens, three variants, and nobody who is left out', () => {
    renderHook(() => useExperiment('banner'));
    renderHook(() => useExperiment('banner'));
    renderHook(() => useExperiment('noAlias'));
    for (const banner of ['A', 'B', 'NOT_IN_EXPERIMENT_HOLDOUT', 'B', 'A']) {
      act(() => setLocalFlags({ banner }));
    }
    expect(sentVariants()).toEqual(['A', 'B', 'A']);
    expect(getLocalEvents()[0]?.properties['Experiment name']).toBe('happyMonarch');
  });

  test('both arms of a boolean flag, under the name that there is', () => {
    renderHook(() => useBoolExperiment('isBlue'));
    expect(sentVariants()).toEqual([]);
    renderHook(() => useBoolExperiment('isBlue', 'blue-buttons'));
    act(() => setLocalFlags({ isBlue: true }));
    expect(sentVariants()).toEqual(['inactive', 'active']);
  });

  test('on demand, not before it is asked for', () => {
    setLocalFlags({ banner: 'A' });
    const { result } = renderHook(() => useGetStartExperiment('banner'));
    expect(sentVariants()).toEqual([]);
    result.current.startExperimentTracking();
    result.current.startExperimentTracking();
    expect(sentVariants()).toEqual(['A']);
  });
});

test('a flag is shown by its demo value only where that is asked for', () => {
  expect(getDemoFlags()).toEqual({ isBlue: true });
  expect(getBooleanFlag('isBlue')).toBe(false);
});
