/*
 * Renders pieces of Home as customers of a sandbox, whose routes can be made to fail, and checks
 * what appears on screen, in the store and in the countdown format.
 */
import { setE2eExperimentOverrides } from '@frontend/statsig';
import { screen, waitFor } from '@testing-library/react';
import { renderApp } from '../../../testing/renderApp';
import { runSandbox } from '../../../testing/runSandbox';
import { hasViewedLaunchpadSelector } from '../../base/preferences/preferencesSlice';
import { queryClient } from '../../base/queryClient';
import { store } from '../../base/store/store';
import { LaunchpadChecklist } from '../launchpad/LaunchpadChecklist';
import { useHomeFTUEState } from './ftue/useHomeFTUEState';
import { formatTimeLeft } from './ftue/useTradeCooldown';
import { InlineActions } from './InlineActions';

const sandbox = runSandbox();
// Overrides outlive a render, so they are cleared before the next test.
afterEach(() => setE2eExperimentOverrides({}));

test('the time left of a cool-off', () => {
  // 3725 is 1 hour, 2 minutes and 5 seconds; 90,000 shows that hours don't wrap at 24.
  expect([59, 3725, 90_000].map(formatTimeLeft)).toEqual(['0:00:59', '1:02:05', '25:00:00']);
});

/**
 * Puts the hook's state on screen as text, so the test can look for it.
 */
const Step = () => <output>{useHomeFTUEState()}</output>;

test('no first investment is asked for while a deposit may be on its way', async () => {
  const route = 'GET /portfolio/transactions';
  await sandbox.fault({ route, status: 400 });
  await renderApp(Step, { customer: 'waiting' });
  // Waits for the failed call and then for idle queries; otherwise 'loading' could be just the
  // first render rather than the answer to a failure.
  await waitFor(async () => expect(await sandbox.calls(route)).toBeGreaterThan(0));
  await waitFor(() => expect(queryClient.isFetching()).toBe(0));
  screen.getByText('loading');
  await sandbox.endFaults();
  // Not awaited, as findByText below waits for the outcome.
  void queryClient.refetchQueries();
  await screen.findByText('first-deposit-in-progress');
});

test('the launchpad ticks off what is done, and counts as viewed', async () => {
  await renderApp(LaunchpadChecklist, { customer: 'demo' });
  await screen.findByText('First deposit made');
  screen.getByRole('button', { name: 'Build a watchlist' });
  expect(hasViewedLaunchpadSelector(store.getState())).toBe(true);
});

test('the inline buttons show in their experiment', async () => {
  setE2eExperimentOverrides({ 'exp-286_single_action_ctas_in_the_home_page_v1': 'A' });
  await renderApp(InlineActions, { customer: 'demo' });
  await screen.findByRole('button', { name: 'Convert' });
});
