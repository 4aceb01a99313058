/*
 * Lays out asset icons by kind, size and state, then pairs of them and one used inside a button.
 * The groups are driven by the lists of codes below, and a code doubles as the React key, so it
 * may appear only once in its list. Nothing here holds state.
 */
import { SIZE_NAMES } from '@frontend/design-system-core';
import { Star } from '@frontend/design-system-icons';
import {
  AssetIcon,
  AssetPairIcon,
  Button,
  getAssetIconIcon,
} from '@frontend/design-system-ui-kit-mobile';
import { Example } from '../Example';

/**
 * These first three lists are drawn without an assetClass, so the icon works from the code alone.
 */
const coins = ['BTC', 'ETH', 'SOL', 'XRP', 'LTC', 'DOGE', 'XMR', 'USDT', 'USDC', 'USDG', 'EURC'];
const letters = ['ADA', 'AVAX', 'BCH', 'DOT', 'LINK', 'PEPE', 'TRX', 'UNI', 'ATOM', 'FIL', 'WIF'];
const currencies = ['USD', 'EUR', 'GBP', 'JPY', 'CHF', 'AUD', 'CAD', 'MXN', 'ARS', 'BRL', 'SEK'];
/**
 * SOL is in the list of coins too. Here it is drawn with assetClass equity, which is what tells
 * the two apart.
 */
const stocks = ['AAPL', 'MSFT', 'NVDA', 'TSLA', 'AMZN', 'SPY', 'KO', 'SOL', 'F'];

/**
 * The object's keys become the titles, in the order they are written. Among the pairs, the
 * secondary side takes either a code or an icon component such as Star, and the last three leave
 * out the size to show the default.
 */
export default function AssetIconsSection() {
  return (
    <>
      {Object.entries({ Coins: coins, Letters: letters, Currencies: currencies }).map(
        ([title, assets]) => (
          <Example key={title} title={title} horizontal wrap>
            {assets.map((asset) => (
              <AssetIcon key={asset} asset={asset} size="lg" />
            ))}
          </Example>
        ),
      )}
      <Example title="Stocks" horizontal wrap>
        {stocks.map((asset) => (
          <AssetIcon key={asset} asset={asset} assetClass="equity" size="lg" />
        ))}
      </Example>
      <Example title="Bundles" horizontal>
        <AssetIcon asset="TOP10" assetClass="bundle" size="lg" />
        <AssetIcon asset="DEFI" assetClass="bundle" size="lg" />
      </Example>
      <Example title="Sizes" horizontal wrap align="end">
        {SIZE_NAMES.map((size) => (
          <AssetIcon key={size} asset="BTC" size={size} />
        ))}
      </Example>
      <Example title="Disabled and not there yet" horizontal>
        <AssetIcon asset="BTC" size="lg" tone="disabled" />
        <AssetIcon asset="BTC" size="lg" skeleton />
      </Example>
      <Example title="Pairs" horizontal align="end">
        {(['sm', 'md', 'lg', 'xl'] as const).map((size) => (
          <AssetPairIcon key={size} primary="BTC" secondary="USD" size={size} />
        ))}
        <AssetPairIcon primary="ETH" secondary="EUR" />
        <AssetPairIcon primary="SOL" secondary={Star} />
        <AssetPairIcon primary="SOL" secondary="USD" skeleton />
      </Example>
      <Example title="As a button's icon">
        <Button text="Pay with Bitcoin" emphasis="medium" iconStart={getAssetIconIcon('BTC')} />
      </Example>
    </>
  );
}
