/*
 * Pins down the arithmetic of funding fees, first as computed from a method's record alone, then
 * for withdrawals that ask the backend for a quote. The table covers both directions and both
 * readings of the entered amount, along with caps, rounding and fee holidays. The later tests use
 * mocks in place of the backend, so they can also check which amounts are never sent to it.
 */
import type { FundingAmountType, FundingMode } from '../constants';
import { methodRecord } from '../testing/fixtures';
import type { FundingMethodV0 } from '../types';
import {
  calculateFundingFees,
  calculateStaticFees,
  getDefaultInputAmountType,
} from './calculateFundingFees';
import { getMethodFees } from './methodFees';

// Each row expects fee, net, total and cap type. A deposit's percentage is taken from the total:
// for 98 net, (98 + 1) / 0.99 gives 100, so the fee is 2. A withdrawal's is taken from the net: 1
// + 2% of 100 gives 3, and 103 as total leads back to (103 - 1) / 1.02 = 100.
test.each<[FundingMode, FundingAmountType, Partial<FundingMethodV0>, string, string[]]>([
  [
    'deposit',
    'Total',
    { fee: '2', fee_percentage: '1.5' },
    '100',
    ['3.5', '96.5', '100', 'Standard'],
  ],
  ['deposit', 'Net', { fee: '1', fee_percentage: '1' }, '98', ['2', '98', '100', 'Standard']],
  ['withdraw', 'Net', { fee: '0.1' }, '0.2', ['0.1', '0.2', '0.3', 'Standard']],
  ['withdraw', 'Net', { fee: '1', fee_percentage: '2' }, '100', ['3', '100', '103', 'Standard']],
  ['withdraw', 'Total', { fee: '1', fee_percentage: '2' }, '103', ['3', '100', '103', 'Standard']],
  ['withdraw', 'Total', { fee: '5', fee_percentage: '2' }, '3', ['5', '0', '3', 'Standard']],
  ['deposit', 'Total', { fee_percentage: '1' }, '10.5', ['0.11', '10.39', '10.5', 'Standard']],
  ['deposit', 'Total', { fee_percentage: '1', min_fee: '3' }, '100', ['3', '97', '100', 'Min']],
  ['deposit', 'Total', { fee_percentage: '2.5' }, '33.33', ['0.84', '32.49', '33.33', 'Standard']],
  [
    'deposit',
    'Total',
    { fee_percentage: '1', fee_max: '20' },
    '5000',
    ['20', '4980', '5000', 'Max'],
  ],
  [
    'deposit',
    'Total',
    { fee_percentage: '1', fee_max: '0' },
    '5000',
    ['50', '4950', '5000', 'Standard'],
  ],
  [
    'deposit',
    'Total',
    { fee: '4', modifiers: [{ type: 'fee_holiday', discount: '10' }] },
    '50',
    ['0', '50', '50', 'Standard'],
  ],
  [
    'withdraw',
    'Net',
    { fee: '0.01' },
    '123456789012345678901.23',
    ['0.01', '123456789012345678901.23', '123456789012345678901.24', 'Standard'],
  ],
])('%s, %s, %j of %s', (mode, inputAmountType, record, amount, expected) => {
  // Two decimals make the rounding visible: 2.5% of 33.33 is 0.83325 and becomes 0.84, so fees
  // round up. A fee above the total leaves a net of 0, not a negative one, and a `fee_max` of 0
  // counts as no cap. The longest amount has more digits than a JavaScript number can hold, so it
  // fails if the sums leave decimal text.
  const fees = calculateStaticFees(amount, {
    mode,
    inputAmountType,
    methodModel: methodRecord(record),
    fundingDecimals: 2,
  });
  expect([
    fees.feeAmount,
    fees.netAmount,
    fees.totalAmount,
    fees.feeDetails.appliedFeeCapType,
  ]).toEqual(expected);
});

test('only on a crypto withdrawal does the fee come on top, unless the method includes it', () => {
  expect([
    getDefaultInputAmountType({ mode: 'withdraw', isFiat: false }),
    getDefaultInputAmountType({ mode: 'withdraw', isFiat: false, feeIncluded: true }),
    getDefaultInputAmountType({ mode: 'withdraw', isFiat: true }),
    getDefaultInputAmountType({ mode: 'deposit', isFiat: false }),
  ]).toEqual(['Net', 'Total', 'Total', 'Total']);
});

test('reads the fees of both generations, and an empty fee_min hides min_fee', () => {
  // The mere presence of `fee_min` decides, so its empty text wins over the 3 in `min_fee` and
  // reads as no minimum.
  expect(getMethodFees(methodRecord({ fee_min: '', min_fee: '3' }))).toMatchObject({
    hasAnyFees: false,
    feeMin: undefined,
  });
  // This record nests its fee in an object; the text becomes a number, and the missing percentage
  // becomes 0.
  expect(
    getMethodFees({
      name: 'Bitcoin',
      method_id: '1',
      asset: { name: 'BTC' },
      fee: { amount: '0.5' },
    }),
  ).toMatchObject({ hasAnyFees: true, feeFixed: 0.5, feePercentage: 0 });
});

describe('a withdrawal', () => {
  // The bounds of 0.01 and 2 decide which amounts get a quote, and the record's fee of 0.0001
  // differs from the quoted one, so results show which source was used.
  const feesOf = (inputAmount: string, fetchWithdrawalFees: jest.Mock) =>
    calculateFundingFees({
      mode: 'withdraw',
      asset: 'BTC',
      inputAmountType: 'Net',
      fundingDecimals: 8,
      minAmount: 0.01,
      maxAmount: 2,
      sendFeeToken: true,
      methodModel: methodRecord({ name: 'Bitcoin', fee: '0.0001' }),
      userInputs: { inputAmount },
      fetchWithdrawalFees,
    });

  test('takes the quote of the backend over the fee of the record', async () => {
    const quote = jest
      .fn()
      .mockResolvedValue({ fee: '0.0003', net: '1', total: '1.0003', fee_token: 'held' });
    expect(await feesOf('1', quote)).toMatchObject({
      feeAmount: '0.0003',
      totalAmount: '1.0003',
      feeToken: 'held',
    });
    // The request spells the amount type in lower case and carries `sendFeeToken` as `fee_token`.
    expect(quote).toHaveBeenCalledWith({
      asset: 'BTC',
      method: 'Bitcoin',
      amount: '1',
      amount_type: 'net',
      fee_token: true,
    });
  });

  test('has no fee when the quote fails or is empty', async () => {
    await expect(feesOf('1', jest.fn().mockRejectedValue(new Error('down')))).rejects.toThrow(
      'down',
    );
    // A bare mock returns undefined, which stands for an empty reply. It must reject and not fall
    // back to the record's 0.0001.
    await expect(feesOf('1', jest.fn())).rejects.toThrow('not quoted');
  });

  // Empty and zero are no amount, 0.001 is under the minimum and 2.1 over the maximum. The
  // record's fee is used for these instead.
  test.each(['', '0', '0.001', '2.1'])(
    'asks for no quote of "%s", which cannot be sent',
    async (amount) => {
      const quote = jest.fn();
      expect((await feesOf(amount, quote)).feeAmount).toBe('0.0001');
      expect(quote).not.toHaveBeenCalled();
    },
  );
});
