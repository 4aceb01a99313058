/*
 * Crosses the two conditions behind the spin invitation, the customer's region and the game
 * variant. The invitation appears in just the row where both hold: 'dutch' with 'A'. Swapping
 * either one turns it off.
 */
import { setMockedFlags } from '@frontend/monorepo-feature-flags-legacy';
import { screen } from '@testing-library/react';
import { renderApp } from '../../../testing/renderApp';
import { runSandbox } from '../../../testing/runSandbox';
import { useIsSpinToWinCountry } from './useIsSpinToWinCountry';

runSandbox();

test.each([
  ['dutch', 'A', true],
  ['dutch', 'control', false],
  ['demo', 'A', false],
])('%s@ is promised spins while the game is "%s": %s', async (customer, game, isInvited) => {
  // Set before the render, so that the hook already reads this variant on its first pass.
  setMockedFlags({ rewardsSpinToWinExperiment: game });
  await renderApp(() => `invited: ${useIsSpinToWinCountry()}`, { customer });
  await screen.findByText(`invited: ${isInvited}`);
});
