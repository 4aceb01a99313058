/*
 * Checks getFundingEntry alone: the profile's country decides the type, and the settings' country
 * at most the currency, with USD when it is not known.
 */
import { getFundingEntry } from './useLocalizedFunding';

test.each([
  ['CH', 'CH', { type: 'depositAsset', payload: { asset: 'CHF' } }],
  ['MC', undefined, { type: 'depositAsset', payload: { asset: 'USD' } }],
  ['GB', 'GB', { type: 'depositFiatAutoSelectAssetAndMethod' }],
  ['BR', 'CH', { type: 'deposit' }],
  [undefined, 'GB', { type: 'deposit' }],
])('a profile in %s with settings in %s starts at %j', (profile, settings, entry) => {
  expect(getFundingEntry(profile, settings)).toEqual(entry);
});
