/*
 * Replaces the backend's spin history and checks whether the calendar still promises a prize.
 */
import { screen } from '@testing-library/react';
import { renderRoute } from '../../../../testing/renderApp';
import { runSandbox } from '../../../../testing/runSandbox';

const { endFaults, fault } = runSandbox();
// Otherwise the prepared answer of one case would still be there in the next.
afterEach(() => endFaults());

test.each([
  ['another spin to come', new Date(Date.now() + 3_600_000).toISOString(), true],
  ['the last spin made', undefined, false],
])('with %s, the calendar speaks of a next prize: %s', async (_case, next_spin_at, isPromised) => {
  // Day 29 leaves a spin to come; day 30 is the last.
  const today = next_spin_at ? 29 : 30;
  const spins = { [today]: { spin_result: 'loser' } };
  const result = { status: 'already_played', base_asset: 'USD', today, spins, next_spin_at };
  await fault({ route: 'GET /rewards/spin_to_win/history', body: { result, errors: [] } });
  await renderRoute('SpinGameCalendar', { customer: 'demo@vorlan.test' });
  await screen.findByText(`Day ${today} of 30`);
  // queryByText gives null instead of throwing, so one line serves both cases.
  expect(screen.queryByText('Your next prize is still out there') !== null).toBe(isPromised);
});
