/*
 * Tests the experiment hooks against the real client, with local values in place of served ones
 * and the local event log as the record of exposures. The first test covers when an exposure is
 * sent, the second how the rollout document turns into verdicts on methods. Tracked experiments,
 * events and local values are shared by the tests, so they are reset before each one.
 */
import { moduleManager } from '@frontend/app-core';
import { clearLocalEvents, getLocalEvents } from '@frontend/monorepo-tracking-legacy';
import {
  clearTrackedExperimentsCache,
  getStatsigClient,
  setLocalExperiments,
} from '@frontend/statsig';
import { act, renderHook } from '@testing-library/react';
import { useExperimentVariantWithTracking, useResolveMethodConfig } from './experiments';

/**
 * Reduces the log to pairs of experiment and variant, in the order of the log.
 */
const exposures = () =>
  getLocalEvents().map(({ properties }) => [
    properties['Experiment name'],
    properties['Variant name'],
  ]);

beforeEach(() => {
  moduleManager.configure({ app: {} });
  // An experiment is reported once, so what was tracked in one test would keep the next from
  // seeing its exposure.
  clearTrackedExperimentsCache();
  clearLocalEvents();
  setLocalExperiments({});
});
afterEach(() => jest.restoreAllMocks());

test('an experiment is reported once, and only when its reader starts it', () => {
  setLocalExperiments({ aa_test: 'B' });
  const { result } = renderHook(() => useExperimentVariantWithTracking('aa_test'));
  // Reading the variant alone sends nothing.
  expect([result.current.variant, exposures()]).toEqual(['B', []]);

  renderHook(() => useExperimentVariantWithTracking('aa_test', { autoStartExperiment: true }));
  // The second reader has already reported this experiment, so starting it from the first adds no
  // further event.
  result.current.startExperimentTracking();
  expect(exposures()).toEqual([['aa_test', 'B']]);
});

test('the service decides on methods once its document has come, and follows its values', () => {
  const { result } = renderHook(useResolveMethodConfig);
  expect(result.current).toEqual({ statsigEnabled: false });

  const PayPal = { gate: 'paypal', experiment: 'rollout', enabledVariants: ['on'] };
  // The mock comes after the first render, so the hook sees the document only when it reads again
  // on a change of values.
  jest
    .spyOn(getStatsigClient(), 'getDynamicConfig')
    .mockReturnValue({ value: { deposit: { USD: { PayPal } } } });
  const verdictUnder = (experiments: Record<string, string | boolean>) => {
    act(() => setLocalExperiments(experiments));
    return result.current.resolveMethodConfig?.({
      mode: 'deposit',
      asset: 'USD',
      method: 'PayPal',
    });
  };
  // With no local values the gate is closed and no listed variant is held, so both checks turn the
  // method down.
  expect(verdictUnder({})).toEqual({ disabledByGate: true, disabledByExperiment: true });
  expect(verdictUnder({ paypal: true, rollout: 'on' })).toEqual({
    disabledByGate: false,
    disabledByExperiment: false,
  });
  // The experiment is logged for the variant 'on' alone; the earlier verdict without one left no
  // event.
  expect([result.current.statsigEnabled, exposures()]).toEqual([true, [['rollout', 'on']]]);
});
