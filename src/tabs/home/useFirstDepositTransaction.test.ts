/*
 * Checks what getFirstDeposit makes of a list of deposits, from none at all to one that follows an
 * earlier success.
 */
import { getFirstDeposit } from './useFirstDepositTransaction';

const deposit = (status: 'in_progress' | 'successful', refId: string) => ({
  status,
  refId,
  primary: { amount: '25', asset: 'USD' },
});

// The newer deposit stands first in the lists and gives the refId. An older success means that the
// newer one isn't the first: the amount turns null, although asset and refId stay. A deposit in
// the state initial counts as none.
test.each([
  ['none', [], { isFirstDepositInProgress: false }],
  [
    'one that was left before it was approved',
    [{ ...deposit('in_progress', 'left'), state: 'initial' }],
    { isFirstDepositInProgress: false },
  ],
  [
    'two on their way',
    [deposit('in_progress', 'newer'), deposit('in_progress', 'older')],
    {
      isFirstDepositInProgress: true,
      depositAmount: '25',
      depositAsset: 'USD',
      depositRefId: 'newer',
    },
  ],
  [
    'one on its way after one that has arrived',
    [deposit('in_progress', 'newer'), deposit('successful', 'older')],
    {
      isFirstDepositInProgress: false,
      depositAmount: null,
      depositAsset: 'USD',
      depositRefId: 'newer',
    },
  ],
])('deposits: %s', (_name, deposits, expected) => {
  expect(getFirstDeposit(deposits)).toEqual(expected);
});
