/*
 * Checks the small pure rules behind receipts on their edge cases: prices, references, vault names
 * and earn statuses.
 */
import { getTransactionRefId } from '@frontend/portfolio-sdk';
import { getBadgeText, isPendingEarnStatus } from './earnBadges';
import { getHybridVaultName, getHybridVaultProvider } from './hybridVaults';
import { getSubscriptionPriceTotalValue } from './receiptRules';
import { t } from './texts';

// A dash counts as no price even with spaces around it, and so does an empty or absent one; each
// gives way to the total.
test.each([
  ['€4.60', '€4.60'],
  [' - ', '5 USDC'],
  ['', '5 USDC'],
  [undefined, '5 USDC'],
])('a membership whose local price is %j costs %s', (formattedLocalAmount, price) => {
  const formattedSubscriptionTotal = '5 USDC';
  expect(getSubscriptionPriceTotalValue({ formattedLocalAmount, formattedSubscriptionTotal })).toBe(
    price,
  );
});

// The word 'unknown' gives way to the second reference, but an empty first one is kept as it is.
test.each([
  ['unknown', 'B', 'B'],
  ['unknown', undefined, undefined],
  ['', 'B', ''],
])('the references %j and %j give %j', (refId, refId2, reference) => {
  expect(getTransactionRefId({ refId, refId2 })).toBe(reference);
});

// Every plain object inherits a 'constructor', so a careless lookup by type would find a function
// there. Such a type must get the general name and no provider.
test.each([
  ['frontier_high_yield', 'Frontier', 'Sentora'],
  ['constructor', 'High yield', undefined],
])('a vault of the type %s', (vault_type, name, provider) => {
  const vault = { lock_type: { type: 'hybrid' as const, vault_type } };
  expect([getHybridVaultName(vault, t), getHybridVaultProvider(vault)]).toEqual([name, provider]);
});

test('an earn status is pending in any case of letters, but has its own badge only in small ones', () => {
  expect(['Exit_Queue', 'success'].map(isPendingEarnStatus)).toEqual([true, false]);
  expect(['exit_queue', 'Bonding'].map((status) => getBadgeText(status, t))).toEqual([
    'In exit queue',
    'Unbonding',
  ]);
});
