/*
 * Opens each limit sheet by its route and compares the whole text of the dialog with a pattern.
 * The sandbox supplies limits and holdings, so formatting and loading are covered as well.
 */
import { screen, waitFor } from '@testing-library/react';
import { renderRoute } from '../../../../../testing/renderApp';
import { runSandbox } from '../../../../../testing/runSandbox';

const backend = runSandbox();
// A JavaScript number has too few digits for it.
beforeAll(() =>
  backend.control('giveHoldings', {
    email: 'demo@vorlan.test',
    holdings: [{ asset: 'DOGE', amount: '98765432101.12345678' }],
  }),
);

// `textContent` joins labels and amounts without a space, hence patterns like Limit$5,000.00Used.
// In the BTC row `\1` demands that the available amount equals the total. XRP isn't held and has
// to show zeros, while JPY has no bank limit and shows dashes.
test.each([
  ['TradeCardBuyingLimit', { assetName: 'USD' }, /Limit\$5,000.00Used\$0.00Available\$5,000.00/],
  ['TradeWalletPayBuyingLimit', { assetName: 'USD' }, /wallet.*Limit\$2,000.00/],
  ['TradeACHPlaidBuyingLimit', { assetName: 'JPY' }, /Limit-Used-Available-/],
  [
    'AvailableBalance',
    { assetName: 'BTC', assetClass: 'currency' },
    /Total([\d.]+)\sBTCOn hold0.00\sBTCAvailable\1/,
  ],
  [
    'AvailableBalance',
    { assetName: 'XRP', assetClass: 'currency' },
    /Total0.00\sXRPOn hold0.00\sXRPAvailable0.00\sXRP/,
  ],
  [
    'AvailableBalance',
    { assetName: 'DOGE', assetClass: 'currency' },
    /Total98,765,[\d,.]+\sDOGEOn hold0.00\sDOGE/,
  ],
  ['PtlMaximumLimit', { type: 'convert' }, /The most you can sell at once/],
  ['AvailableToTradePanel', { variant: 'loan' }, /secures your loans/],
  ['GenericPtlErrorPanel', undefined, /place your order on our website\./],
])('%s with %j', async (name, params, text) => {
  await renderRoute('Trade', {
    customer: 'demo@vorlan.test',
    params: { screen: name, params } as never,
  });
  // Retried until it matches, since the sheet can appear before its amounts have loaded.
  await waitFor(() => expect(screen.getByRole('dialog').textContent).toMatch(text));
});
