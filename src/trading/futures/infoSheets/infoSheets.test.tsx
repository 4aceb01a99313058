/*
 * Opens each sheet by its route name in a running app and looks for a phrase that proves its
 * params arrived.
 */
import { screen } from '@testing-library/react';
import { renderRoute } from '../../../../testing/renderApp';
import { runSandbox } from '../../../../testing/runSandbox';

runSandbox();

// Without params the position size sheet takes its leverage from the drafted order, here 10. In
// the balance pattern, \s also matches a non-breaking space between amount and asset.
test.each([
  ['PositionSizeExplanationSheet', { leverage: 5 }, /At 5×/],
  ['PositionSizeExplanationSheet', undefined, /At 10×/],
  [
    'TradeDirectionExplanationSheet',
    { leverage: 2, direction: 'short' },
    /gain when the price falls/,
  ],
  ['FeeExplanationSheet', { variant: 'open' }, /fee for opening/],
  ['FuturesFundingInfoSheet', { type: 'credit' }, /receives this/],
  ['FuturesCollateralInfoSheet', { paymentMethod: { asset: 'ETH', available: 1.5 } }, /1\.50\sETH/],
  ['FuturesRestrictedSheet', undefined, 'Contact support'],
  ['FuturesProPositionsSheet', { assetName: 'ETH' }, 'Open Vorlan Pro'],
  ['FuturesPositionLimitsSheet', { ticker: 'PF_XBTUSD' }, /has ended already/],
] as const)('%s with %j explains it', async (name, params, text) => {
  await renderRoute(name, { customer: 'demo@vorlan.test', params });
  await screen.findByText(text);
});
