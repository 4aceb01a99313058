/** @jest-environment node */
import { normalizeDecimalAmount, resolveReceiptAmounts } from './receipt';

// The last kind of separator marks the decimals when both occur. A comma before three digits
// groups thousands, as in 1,234, unless only a zero precedes it: 0,075 is a fraction. A point that
// occurs once is a decimal point, and one that repeats groups.
test.each([
  ['1,234', '1234'],
  ['12,5 BTC', '12.5'],
  ['0,075', '0.075'],
  ['1.234,56', '1234.56'],
  ['$1,234.56', '1234.56'],
  ['1.234.567', '1234567'],
  ['0.001', '0.001'],
  ['none', undefined],
])('%s is %s', (displayed, amount) => {
  expect(normalizeDecimalAmount(displayed)).toBe(amount);
});

const conversion = {
  asset: 'eth',
  headlineAmount: '1.5 ETH',
  amountAsset: '1.5 ETH',
  price: '1 ETH = 0.05 BTC',
  feeValue: '0.0001 BTC',
  total: undefined,
};
const purchase = { ...conversion, price: '1 ETH = 2,000 USD', feeValue: '1 USD' };

// The conversion costs 1.5 times 0.05, which is 0.075 BTC, and the fee makes it 0.0751. A fee in
// another currency can't be added, so the total falls back to the headline.
test.each([
  ['a conversion', conversion, '1.5 ETH', '0.0751 BTC'],
  ['a free one', { ...conversion, feeValue: 'Free' }, '1.5 ETH', '0.075 BTC'],
  ['a fee in money', { ...conversion, feeValue: '1 USD' }, '1.5 ETH', '1.5 ETH'],
  ['no price', { ...conversion, price: '0 ETH = 1 BTC' }, '1.5 ETH', '1.5 ETH'],
  [
    'what was paid in the headline',
    { ...conversion, headlineAmount: '0.075 BTC' },
    '1.5 ETH',
    '0.075 BTC',
  ],
  [
    'a purchase',
    { ...purchase, headlineAmount: '$3,001', total: '3,001 USD' },
    '$3,001',
    '3,001 USD',
  ],
  [
    'a price of one share',
    { ...purchase, headlineAmount: '$3,001', price: '1 share = 2,000 USD', total: '3,001 USD' },
    '$3,001',
    '3,001 USD',
  ],
  ['no figures', { ...conversion, amountAsset: '1.2.3,4,5 ETH' }, '1.5 ETH', '1.5 ETH'],
])('%s', (_, receipt, headlineAmount, total) => {
  expect(resolveReceiptAmounts(receipt)).toEqual({ headlineAmount, total });
});
