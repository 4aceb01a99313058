/*
 * Tests the panels through the rendered app, against a sandbox backend. They cover the wording of
 * the price panel, the balance of an asset whose code is also a currency, double taps in the
 * suitability warning, and the invitation to link a bank. Checks look at visible text or at the
 * current route, so rewording a text can break them.
 */
import { setMockedFlags } from '@frontend/monorepo-feature-flags-legacy';
import { act, fireEvent, screen, waitFor } from '@testing-library/react';
import { renderApp, renderRoute } from '../../../../testing/renderApp';
import { runSandbox } from '../../../../testing/runSandbox';
import { navigationRef } from '../../../base/navigation/navigationRef';
import { queryClient } from '../../../base/queryClient';
import { CanadianSuitabilityLimitsPanel } from './canadianPanels';
import { useShouldShowRecurringOrderPlaidUpsell } from './useShouldShowRecurringOrderPlaidUpsell';

runSandbox();

// Spreads come as strings and as numbers. The last three rows, one negative, one unreadable and
// one missing, have to fall back to the text without a spread. The optional 0 in the first pattern
// accepts both 0.5% and 0.50%.
test.each([
  ['buy', '0.5', /price includes a spread of 0\.50?%/],
  ['convert', 1.25, /rate includes a spread of 1\.25%/],
  ['sell', -1, /price follows the market/],
  ['convert', 'none', /rate follows the market/],
  ['buy', undefined, /price follows the market/],
] as const)('the price of a %s with a spread of %s', async (tradeType, spread_percent, text) => {
  await renderRoute('PriceInfoPanel', { customer: 'demo', params: { tradeType, spread_percent } });
  await screen.findByText(text);
});

test('of an order that runs later, no price is promised', async () => {
  // Without `isEstimate` the same params would give the text of the first row above.
  const params = { tradeType: 'buy', spread_percent: '0.5', isEstimate: true } as const;
  await renderRoute('PriceInfoPanel', { customer: 'demo', params });
  await screen.findByText(/price at the moment it runs, .* spread of 0\.50?%/);
});

test('a share with the code of a currency is counted, not paid', async () => {
  const params = { assetName: 'COP', assetClass: 'equity' };
  await renderRoute('Trade', { customer: 'demo', params: { screen: 'AvailableBalance', params } });
  // One match each for the total, what is on hold and what is available. The class makes COP a
  // share here, so it is written as a count with its code and not as an amount of money.
  expect(await screen.findAllByText('0.00 COP')).toHaveLength(3);
});

const Blank = () => null;

// Continuing closes the panel alone and uncovers Review. Cancelling removes Review too, which
// leaves the first screen.
test.each([
  ['Continue anyway', 'Review'],
  ['Cancel', 'Screen'],
])('a double tap on "%s" in the suitability warning ends on %s', async (name, route) => {
  await renderApp(Blank, { routes: { Review: Blank, Panel: CanadianSuitabilityLimitsPanel } });
  // Builds the stack Screen, Review, Panel. A separate `act` for each step lets the first
  // navigation settle before the next starts.
  for (const next of ['Review', 'Panel']) act(() => navigationRef.current?.navigate(next as never));
  const button = await screen.findByRole('button', { name });
  // Both clicks go to the element found before the first one, as a quick second tap would. If the
  // second still counted, the route would end up lower in the stack.
  fireEvent.click(button);
  fireEvent.click(button);
  expect(navigationRef.current?.getCurrentRoute()?.name).toBe(route);
});

/**
 * Prints the result of the hook, so that the test can wait for it as text.
 */
const Upsell = () => `upsell: ${useShouldShowRecurringOrderPlaidUpsell().shouldShow}`;

test.each([
  ['empty', ['CM'], true],
  ['demo', ['CM'], false],
  // No bank can pay for a recurring buy there.
  ['empty', [], false],
])('%s@ is invited to link a bank, which pays in %j: %s', async (customer, apps, shouldShow) => {
  setMockedFlags({ unifiedRecurringPlaidAch: apps });
  const { store } = await renderApp(Upsell, { customer });
  // The two waits let the assets and the queries arrive first. Otherwise a row that expects false
  // could pass on a value from before anything was loaded.
  await waitFor(() => expect(store.getState().ptl.assets).toBeDefined());
  await waitFor(() => expect(queryClient.isFetching()).toBe(0));
  await screen.findByText(`upsell: ${shouldShow}`);
});
