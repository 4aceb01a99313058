/*
 * Checks where a deposit starts for a pair of countries, then follows four customers into the
 * flow. The first table calls getFundingEntry directly; the second test renders the flow with its
 * result and waits for a text on the screen that it leads to.
 */
import { screen } from '@testing-library/react';
import { renderRoute } from '../../../testing/renderApp';
import { runSandbox } from '../../../testing/runSandbox';
import { getFundingEntry } from './useLocalizedFunding';

runSandbox();

test.each([
  ['CH', 'CH', { type: 'depositAsset', payload: { asset: 'CHF' } }],
  ['IE', 'IE', { type: 'depositAsset', payload: { asset: 'EUR' } }],
  ['MC', undefined, { type: 'depositAsset', payload: { asset: 'USD' } }],
  ['GB', 'GB', { type: 'depositFiatAutoSelectAssetAndMethod' }],
  ['SE', 'CH', { type: 'deposit' }],
  [undefined, 'GB', { type: 'deposit' }],
])('a profile in %s with settings in %s starts at %j', (profile, settings, entry) => {
  expect(getFundingEntry(profile, settings)).toEqual(entry);
});

test.each([
  ['totp', 'DE', 'Choose a method'],
  ['yen', 'JP', 'Deposit JPY'],
  ['polish', 'PL', 'Deposit PLN'],
  ['brazilian', 'BR', 'Pay in BRL, receive USD'],
])('"Deposit" leads %s past the list of assets', async (customer, country, text) => {
  // One country serves as profile and settings here; pairs that differ are covered by the table
  // above.
  const entrypointDescriptor = getFundingEntry(country, country);
  await renderRoute('OneFunding', { customer, params: { entrypointDescriptor } });
  await screen.findByText(text);
});
