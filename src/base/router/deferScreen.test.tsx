/*
 * Opens a variant of a screen whose module fails to load once, and expects an alert first and then
 * the screen, without a press on the button.
 */
import { screen } from '@testing-library/react';
import { renderRoute } from '../../../testing/renderApp';
import { runSandbox } from '../../../testing/runSandbox';

/**
 * The factory's first run brings this to 0 and throws; the second brings it to -1 and delivers the
 * module.
 */
let mockCuts = 1;
jest.mock('../../money/funding/withdraw/Withdraw', () => {
  mockCuts -= 1;
  if (mockCuts >= 0) throw new Error('The connection was cut');
  return { Withdraw: () => 'Withdraw.' };
});

runSandbox();

test('a screen whose code can’t be fetched says so, and comes by itself', async () => {
  await renderRoute('Search', { customer: 'demo@vorlan.test', params: { variant: 'withdraw' } });
  await screen.findByRole('alert');
  screen.getByRole('button', { name: 'Try again' });
  await screen.findByText('Withdraw.');
});
