/*
 * Checks isLeftShort on a sale of 1.5 ETH that each case alters a little, against a map of
 * balances by asset code.
 */
import type { SanitizedScheduledAction } from '@frontend/cts-core';
import { isLeftShort } from './OrdersLeftShort';

const SALE = {
  type: 'sell',
  status: 'active',
  spendAsset: { asset: 'ETH', asset_class: 'currency' },
  amountAsset: 'spend',
  amount: '1.5',
} as SanitizedScheduledAction;

// A row holds the title, the fields laid over SALE, the ETH balance and the expected answer. A
// balance of 1.4 falls short of 1.5, while exactly 1.5 does not. A missing balance is not taken
// for zero. With the amount set in the received asset, 0 is short and 0.1 is not.
test.each<[string, Partial<SanitizedScheduledAction>, number | undefined, boolean]>([
  ['has less left than it sells', {}, 1.4, true],
  ['has just enough left', {}, 1.5, false],
  ['sells what stays where it is', {}, undefined, false],
  ['sells for a sum of money, and has nothing left', { amountAsset: 'receive' }, 0, true],
  ['sells for a sum of money, and has some left', { amountAsset: 'receive' }, 0.1, false],
  ['buys', { type: 'buy' }, 0, false],
  ['has stopped', { status: 'paused' }, 0, false],
  [
    'sells a share of the same code',
    { spendAsset: { asset: 'ETH', asset_class: 'equity' } },
    0,
    false,
  ],
])('an order that %s', (_, order, ETH, expected) => {
  expect(isLeftShort({ ...SALE, ...order }, { ETH })).toBe(expected);
});
