/** @jest-environment node */
import { AssetMap } from '@frontend/trading-utils';
import { filterSellableAssets, type SellFacts } from './filterSellableAssets';
import { getDefineParams, type TradeSearchParams } from './params';

/**
 * The asset picked in every case of the second table, which is why it appears in both expected
 * sides below.
 */
const BTC = { asset: 'BTC', asset_class: 'currency' };
const TOP = { asset: 'TOP', asset_class: 'bundle' };

// The columns are asset, class, amount, facts that differ from the defaults, and whether the
// holding is kept. TIA fails on its status, UNLISTED and ENDED because no list names them, and
// ALDV passes without any list because equities are not looked up.
test.each<[string, string, string, Partial<SellFacts>, boolean]>([
  ['BTC', 'currency', '0.5', {}, true],
  ['BTC', 'currency', '0', {}, false],
  ['BTC', 'currency', '0.00000000', {}, false],
  ['TIA', 'currency', '1', {}, false],
  ['UNLISTED', 'currency', '1', {}, false],
  ['ALDV', 'equity', '1', { ptlAssets: undefined }, true],
  ['ALDV', 'equity', '1', { isEquitiesEnabled: false }, false],
  ['ALDVx', 'tokenized_asset', '1', {}, true],
  ['ALDVx', 'tokenized_asset', '1', { canTradeTokenizedEquities: false }, false],
  ['TOP', 'bundle', '12.5', {}, true],
  ['TOP', 'bundle', '0.00', {}, false],
  ['TOP', 'bundle', '12.5', { isBundlesEnabled: false }, false],
  ['ENDED', 'bundle', '12.5', {}, false],
  ['BTC', 'futures_contract', '1', {}, false],
])('%s (%s) of %s with %j is sellable: %s', (asset, asset_class, amount, facts, isSellable) => {
  // The same entry serves the asset record and the bundle map, since both are read only for their
  // status.
  const tradable = { status: 'tradable' };
  // One balance per case, with the same figure in both amounts, so a row needs no second column
  // for bundles, which are judged by amount_in_display.
  const sellable = filterSellableAssets({
    balances: new AssetMap([
      [
        { asset, asset_class },
        { amount, amount_in_display: amount },
      ],
    ]),
    isEquitiesEnabled: true,
    isBundlesEnabled: true,
    canTradeTokenizedEquities: true,
    ptlAssets: { BTC: tradable, ALDVx: tradable, TIA: { status: 'soon' } },
    ptlBundles: new AssetMap([[TOP, tradable]]),
    ...facts,
  });
  // With a single balance going in, the length alone tells whether it was kept.
  expect(sellable).toHaveLength(isSellable ? 1 : 0);
});

/**
 * A buy puts the picked asset on the receiving side, a sale on the spending side; the two
 * constants are combined with a trade type for each case.
 */
const buy = { tradeType: 'buy', receiveAsset: 'BTC', receiveAssetClass: 'currency' };
const spend = { spendAsset: 'BTC', spendAssetClass: 'currency' };
const TWENTY_FIVE = { asset: 'USD', asset_class: 'currency', amount: '25' };
const ETH = { asset: 'ETH', asset_class: 'currency' };

// Each pair holds the search parameters and the define parameters expected from them. In the last
// case no other asset is given, so the spending side adds no keys, and the receiving side of a buy
// fits once its trade type is overwritten.
test.each<[TradeSearchParams, object]>([
  [
    { variant: 'buy', prefillTransactionAmount: TWENTY_FIVE },
    { ...buy, amount: TWENTY_FIVE },
  ],
  [
    { variant: 'buy', preselectCustomOrder: true },
    { ...buy, scheduledOrderType: 'custom' },
  ],
  [
    { variant: 'buy', defineParams: { tradeType: 'buy', preselectRecurringOrderInterval: 'week' } },
    { ...buy, preselectRecurringOrderInterval: 'week' },
  ],
  [{ variant: 'sell' }, { ...spend, tradeType: 'sell' }],
  [
    { variant: 'convertFromExtended', conversionOtherAsset: ETH },
    { ...spend, tradeType: 'convert', receiveAsset: 'ETH', receiveAssetClass: 'currency' },
  ],
  [{ variant: 'convertToExtended' }, { ...buy, tradeType: 'convert' }],
])('a pick in %j opens the define view with %j', (params, expected) => {
  expect(getDefineParams(params, BTC)).toEqual(expected);
});
