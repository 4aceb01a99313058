/*
 * Checks, in the rendered app with a sandbox behind it, that the review screen blocks an order
 * whose fees exceed its worth.
 */
import { setMockedFlags } from '@frontend/monorepo-feature-flags-legacy';
import { screen } from '@testing-library/react';
import { renderRoute } from '../../../testing/renderApp';
import { runSandbox } from '../../../testing/runSandbox';

const sandbox = runSandbox();

beforeEach(() => sandbox.reset());
// Clears the flags, so that dexEnabled does not leak into a later test.
afterEach(() => setMockedFlags({}));

test('a purchase that the fees would eat up can’t be ordered', async () => {
  setMockedFlags({ dexEnabled: true });
  const request = {
    type: 'QUOTE_TYPE_BUY',
    tokenId: 'token-lumo',
    fundingSource: 'FUNDING_SOURCE_USDC',
    amount: '1',
    displayCurrency: 'USD',
  } as const;
  const params = {
    tradeType: 'buy',
    request,
    inputAsset: { asset: 'USDC', asset_class: 'currency' },
    amount: request.amount,
  } as const;
  await renderRoute('DexTrade', {
    customer: 'demo@vorlan.test',
    params: { screen: 'DexReview', params },
  });
  // Waits for the warning first, since the button is then read at once, without waiting.
  await screen.findByText(/The fees would take all of it/);
  expect(screen.getByTestId('SubmitDexOrder').getAttribute('aria-disabled')).toBe('true');
});
