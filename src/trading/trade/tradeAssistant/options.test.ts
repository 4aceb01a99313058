/** @jest-environment node */
import { getTriggerPrices, toReviewParams } from './options';

/**
 * Builds a buy paid in USD for BTC. Amounts are strings, as decimal text keeps digits that a
 * number could lose.
 */
const buy = (spent: string, received: string) => ({
  refId: 'Q-1',
  amounts: {
    spend: { amount: spent, asset: 'USD', asset_class: 'currency' },
    receive: { amount: received, asset: 'BTC', asset_class: 'currency' },
  },
});

// 100 / 0.00104 is about 96153.85 per BTC, and a tenth more gives 105769. The last row has a price
// of about 0.00000033, where plain number formatting would switch to an exponent.
test.each([
  ['tp', buy('100', '0.00104'), ['105769', '144231', '192308']],
  ['sl', buy('100', '0.00104'), ['86538', '72115', '48077']],
  ['sl', buy('10', '30000000'), ['0.0000003', '0.00000025', '0.00000016667']],
] as const)('the prices of %s start from what was paid (%#)', (orderType, bought, prices) => {
  const options = getTriggerPrices({ ...bought, orderType });
  // Compared as numbers, so trailing zeros make no difference.
  expect(options.map(({ price }) => Number(price))).toEqual(prices.map(Number));
});

test('a stop loss sells what was bought, once the price has fallen', () => {
  expect(toReviewParams({ ...buy('100', '0.00104'), orderType: 'sl' }, '86538')).toMatchObject({
    tradeType: 'sell',
    amount: '0.00104',
    inputAsset: { asset: 'BTC' },
    customSchedule: { targetPrice: { amount: 86538, quoteName: 'USD', priceCondition: 'lte' } },
    parent: { quote_id: 'Q-1' },
  });
});
