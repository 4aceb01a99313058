/*
 * Checks the arithmetic and rules behind bundle orders with plain data and no rendering: quotes,
 * breakdowns, amount limits, risk notices and allocation rows. The quote tests build on `BUY`, a
 * purchase for 100 USD whose parts are worth 99 after a fee of 1, and they vary it by spreading it
 * into new objects. Since those tests share it, a changed figure in it moves the expected values
 * in several of them.
 */
import { Decimal } from 'decimal.js';
import { adjustBreakdown } from '../../trade/bundle/adjustedBreakdown';
import {
  separateSpendsAndReceives,
  sortBreakdownAssetsByDisplayAmountOrWeight,
  toAssetBreakdown,
} from '../../trade/bundle/breakdown';
import { toBundleOrder, toMarketWorth, toSingleQuote } from '../../trade/bundle/bundleOrder';
import { toAllocationRows } from '../details/allocationRows';
import { checkBundleAmount } from './amountCheck';
import { validateEquitiesBundleAmount } from './equitiesAmount';
import { getRiskRatingNotification } from './riskRating';

const currency = (asset: string) => ({ asset, asset_class: 'currency' });
/**
 * A leg's worth defaults to its total, which suits a dollar leg; a coin's leg has to state its
 * worth in USD separately.
 */
const leg = (asset: string, total: string, worth = total, fee = '0') => ({
  ...currency(asset),
  total,
  in_display: { total: worth, fee, asset: 'USD' },
});

/**
 * The parts add up on purpose: 39.6 + 59.4 = 99 received and 0.4 + 0.6 = 1 in fees, which together
 * make the 100 spent. ETH comes first though it is worth less, so that sorting by worth has
 * something to change.
 */
const BUY = {
  quote_id: 'Q',
  spread_percent: '0',
  spends: [leg('USD', '100', '100', '1')],
  receives: [leg('ETH', '0.01', '39.6', '0.4'), leg('BTC', '0.001', '59.4', '0.6')],
};

test('a bundle’s quote reads like that of one asset, worth what its parts are', () => {
  expect(toSingleQuote(BUY, { tradeType: 'buy', symbol: 'TOP10' })).toMatchObject({
    spend: { asset: 'USD', amount: '100' },
    receive: { asset: 'TOP10', amount: '99' },
    fee: { asset: 'USD', amount: '1' },
  });
  // A sale is the purchase turned round: the coins become the spends and the dollars the receives.
  // The bundle's amount is still the sum of its parts' worth, 99.
  const sale = { ...BUY, spends: BUY.receives, receives: [leg('USD', '99', '99', '1')] };
  expect(toSingleQuote(sale, { tradeType: 'sell', symbol: 'TOP10' })).toMatchObject({
    spend: { asset: 'TOP10', amount: '99' },
    receive: { asset: 'USD', amount: '99' },
  });
});

test.each([
  [true, { spend: '100', receive: '99', fee: '1' }, ['98.51', '0.49']],
  [false, { spend: '98.47', receive: '98.47', fee: '1.02' }, ['99.99', '0.5']],
] as const)('worth, spread and fee add up to the whole (a buy: %s)', (isBuy, figures, expected) => {
  const money = (amount: string) => ({ asset: 'USD', amount });
  const quote = {
    spend: money(figures.spend),
    receive: money(figures.receive),
    fee: money(figures.fee),
    spread_percent: '0.5',
  };
  // For the buy, 98.51 + 0.49 + 1 gives the 100 spent. For the sale, 99.99 - 0.5 - 1.02 gives the
  // 98.47 received.
  const { worth, spread } = toMarketWorth(quote, isBuy, 2);
  expect([worth, spread]).toEqual(expected);
  // Spread and fee lie on top of the worth in a buy and come off it in a sale, hence the change of
  // sign.
  const whole = Decimal.add(worth, isBuy ? spread : Decimal.sub(0, spread));
  const rest = isBuy ? whole.plus(figures.fee) : whole.minus(figures.fee);
  expect(rest.toFixed()).toBe(isBuy ? figures.spend : figures.receive);
});

test('a sale names no way to pay', () => {
  const order = {
    symbol: 'TOP10',
    inputAsset: currency('USD'),
    amount: '5',
    funding_type: 'apple',
  };
  // Both directions get the same input, funding type included, so its absence from the sale is the
  // work of `toBundleOrder`.
  const operationOf = (tradeType: 'buy' | 'sell') =>
    toBundleOrder({ ...order, tradeType }).payload.operation;
  expect(operationOf('buy')).toEqual({ op: 'Buy', funding_type: 'apple' });
  expect(operationOf('sell')).toEqual({ op: 'Sell' });
});

test('the parts stand by their worth, and by the bundle’s order before there is a quote', () => {
  const allocations = [
    { asset: currency('ETH'), weight: '40' },
    { asset: currency('BTC'), weight: '60' },
  ];
  // Reduced to code and weight, because the order of the entries is what is being tested. Without
  // a quote the allocations keep their order; with `BUY`, BTC at 59.4 moves ahead of ETH at 39.6.
  const listed = (quote?: typeof BUY) =>
    sortBreakdownAssetsByDisplayAmountOrWeight(
      toAssetBreakdown(allocations, currency('USD'), { tradeType: 'buy', quote }),
    ).map(({ asset, allocation }) => [asset.asset, allocation]);
  expect(listed()).toEqual([
    ['ETH', '40'],
    ['BTC', '60'],
  ]);
  expect(listed(BUY)).toEqual([
    ['BTC', '60'],
    ['ETH', '40'],
  ]);
  // A leg may still come under the asset's old code.
  expect(listed({ ...BUY, receives: [leg('XBT', '0.001')] })).toEqual([['BTC', '60']]);
});

test('of an estimate, what a member saves goes into the parts by their weight', () => {
  const quote = { ...BUY, fee_discount: { asset: 'USD', amount: '1' } };
  const order = { tradeType: 'buy', symbol: 'TOP10' } as const;
  // The discount of 1 cancels the fee of 1, and the 99 received grows to 100.
  expect(toSingleQuote(quote, order, { isEstimate: true })).toMatchObject({
    receive: { amount: '100' },
    fee: { amount: '0' },
  });
  const entry = (asset: string, amount: string, worth: string, allocation?: string) => ({
    asset: currency(asset),
    amount,
    display: { amount: worth, fee: '0.4' },
    allocation,
  });
  // `OLD` has no allocation, so there is no weight by which it could share in the discount, and it
  // is expected back unchanged.
  const assetBreakdown = [
    entry('ETH', '0.01', '39.6', '40'),
    entry('BTC', '0.001', '59.4', '60'),
    entry('OLD', '1', '5'),
  ];
  // The saving of 1 is split 40 to 60: 39.6 + 0.4 = 40 and 59.4 + 0.6 = 60. The fee is gone from
  // the parts that were raised.
  expect(adjustBreakdown({ assetBreakdown, type: 'buy' }, new Decimal(1))).toMatchObject([
    { display: { amount: '40', fee: undefined } },
    { display: { amount: '60', fee: undefined } },
    assetBreakdown[2] ?? {},
  ]);
  // Undefined means that there is nothing to adjust, either because nothing is saved or because it
  // is a sale; callers then keep the breakdown they had.
  expect(adjustBreakdown({ assetBreakdown, type: 'buy' }, new Decimal(0))).toBeUndefined();
  expect(adjustBreakdown({ assetBreakdown, type: 'sell' }, new Decimal(1))).toBeUndefined();
});

test.each([
  ['', 'buy', undefined, ['AMOUNT_REQUIRED', 'INVALID_AMOUNT', 'AMOUNT_BELOW_MINIMUM']],
  ['0.99', 'buy', undefined, ['AMOUNT_BELOW_MINIMUM']],
  ['500000', 'buy', undefined, []],
  ['500000.01', 'buy', undefined, ['BUY_AMOUNT_EXCEEDS_MAX_USD_TRADE_AMOUNT']],
  ['600000', 'sell', null, []],
  ['11', 'sell', '10', ['SELL_AMOUNT_EXCEEDS_BUNDLE_BALANCE']],
  [
    'ten',
    'buy',
    undefined,
    ['INVALID_AMOUNT', 'AMOUNT_BELOW_MINIMUM', 'BUY_AMOUNT_EXCEEDS_MAX_USD_TRADE_AMOUNT'],
  ],
] as const)(
  'of stocks for "%s", a %s with %s fails %j',
  (amount, tradeType, bundleBalance, codes) => {
    // "ten" becomes NaN, which fails every comparison, so it breaks the upper limit of a buy along
    // with the lower ones. The 600000 passes because that limit binds buys alone, and a null
    // balance switches off the balance check.
    const { error } = validateEquitiesBundleAmount({ amount, tradeType, bundleBalance });
    // The codes are compared in sequence, so reordering the checks fails this test even if the
    // same ones apply.
    expect(error?.issues.map(({ message }) => message) ?? []).toEqual(codes);
  },
);

test.each([
  ['medium', 'high', 'HIGHER_RISK_BUNDLE'],
  ['medium', 'low', 'LOWER_RISK_BUNDLE'],
  ['medium', 'medium', undefined],
  [undefined, 'high', undefined],
] as const)('who is rated %s is told of a %s bundle: %s', (own, bundle, key) => {
  const notice = getRiskRatingNotification({
    kycEquitiesBundlesRiskRating: own,
    referenceBundleRiskRating: bundle,
    // Hands the key back as the text, so the expectation doesn't depend on translated wording.
    t: (text) => text,
  });
  expect(notice?.text).toBe(key && `BUNDLES.TRANSACTION.RISK_RATING.${key}`);
});

test('a rebalancing is split by sign, and leaves out what did not move', () => {
  // The untouched and the unreadable amount sit between and after these two, and neither may turn
  // up on either side.
  const [sold, bought] = [{ amount: '-0.5' }, { amount: '1.2' }];
  expect(separateSpendsAndReceives([sold, { amount: '0' }, bought, { amount: 'none' }])).toEqual({
    spends: [sold],
    receives: [bought],
  });
});

const BOUNDS = { min: '10', max: '5000' };

// With bounds of 10 and 5000, 15 passes and 9.99 falls short. 20.01 is within the bounds but over
// the 20 held. 5001 breaks the same maximum twice, and the kind differs because a limited way to
// pay has a buying limit.
test.each([
  ['', '20', false, undefined],
  ['15', '20', false, undefined],
  ['9.99', '20', false, 'BELOW_MINIMUM'],
  ['20.01', '20', false, 'ABOVE_BALANCE'],
  ['5001', '9000', false, 'ABOVE_MAXIMUM'],
  ['5001', undefined, true, 'ABOVE_BUYING_LIMIT'],
])('of %s with %s: %s, %s', (amount, held, isLimited, kind) => {
  expect(checkBundleAmount(amount, { bounds: BOUNDS, held, isLimited })?.kind).toBe(kind);
});

test('all of a holding can be sold while its worth ticks on', () => {
  const facts = { bounds: { min: '1', max: '100' }, held: '99.7', isLimited: false };
  // 100 / 1.005 is about 99.50, which is within the 99.7 held; 102 / 1.005 is about 101.49, which
  // isn't. The second is also above the maximum of 100, so this fixes that the balance is checked
  // first.
  expect(checkBundleAmount('100', { ...facts, isSale: true })).toBeUndefined();
  expect(checkBundleAmount('102', { ...facts, isSale: true })?.kind).toBe('ABOVE_BALANCE');
});

test('an asset that has left the bundle is still shown to who holds it', () => {
  const allocations = [{ asset: currency('BTC'), weight: '100' }];
  const bundle = { asset: 'TOP10', status: 'tradable', allocations };
  const holdings = [
    { ...currency('BTC'), balance: '1', value: '75' },
    { ...currency('DOGE'), balance: '9', value: '25' },
  ];
  // The two weights differ in scale: the target is a percentage, 100 for BTC, while the actual one
  // is a fraction, 75 / 100 = 0.75. DOGE has no allocation left, so its target is 0.
  const rows = toAllocationRows(bundle, { asset: 'TOP10', total_value: '100', holdings });
  expect(
    rows.map(({ asset, weight, actualWeight }) => [asset.asset, weight, actualWeight]),
  ).toEqual([
    ['BTC', 100, 0.75],
    ['DOGE', 0, 0.25],
  ]);
});
