import { useTap } from '@frontend/app-core';
import { usePairs, usePriceFormatter } from '@frontend/formatting-core';
import {
  type AssetLike,
  hasAllEquitiesData,
  isBundle,
  isTokenizedAsset,
} from '@frontend/trade-foundation';
import type { ComponentType } from 'react';
import {
  EQUITY_QUOTE_ASSET,
  getEquityFallbackValues,
  getEquitySymbol,
} from '../equities/equitySymbols';
import { useEquityTicker } from '../equities/useEquityTicker';
import { useDisplayCurrency } from '../prices/displayCurrency';
import { priceConversionPath$ } from '../prices/pricesStore';
import { useUSDGRepresentationDetails } from '../prices/usdg';
import { useAssetPriceInfo } from '../prices/useAssetPriceInfo';
import { useAssetWithData } from '../useAssetsWithData';
import { RowFigures, type RowFiguresProps } from './RowFigures';

interface Props extends Pick<RowFiguresProps, 'line'> {
  asset: AssetLike;
  hidesChange?: boolean;
  /** In place of the right side of a row, such as on a card. */
  Figures?: ComponentType<RowFiguresProps>;
}

function Price({
  asset,
  quote,
  price,
  change,
  hidesChange,
  isLoading = true,
  line,
  Figures = RowFigures,
}: Props & { quote: string; price?: number; change?: number; isLoading?: boolean }) {
  const figure = usePriceFormatter(quote, { like: price })(price);
  return (
    <Figures
      change={hidesChange ? undefined : change}
      figure={figure}
      line={line}
      skeleton={price === undefined && isLoading}
      testID={`Price-${asset.asset}`}
    />
  );
}

const toFraction = (percent: number | undefined) => percent && percent / 100;

function CoinPrice(props: Props) {
  const { asset } = props;
  const quote = useDisplayCurrency();
  const info = useAssetPriceInfo(asset);
  const path = useTap(priceConversionPath$(asset.asset, asset.asset_class));
  const areMarketsKnown = usePairs() !== undefined;
  const { isPeggedToUSD } = useUSDGRepresentationDetails(asset);
  // The customer's own currency has no price, and that of a coin without a market never comes.
  if (path ? path.length === 0 : areMarketsKnown) return null;
  const change = isPeggedToUSD ? undefined : info?.change;
  return <Price {...props} change={change} price={info?.price} quote={quote} />;
}

function StockPrice({ price, change, ...props }: Props & { price?: number; change?: number }) {
  const { asset } = props;
  // A bare reference brings no price, and a visitor gets no live one.
  const isListed = hasAllEquitiesData(asset);
  const { asset: found, isLoading } = useAssetWithData(
    { asset_class: 'equity', ...asset },
    { enabled: !isListed },
  );
  const { fallbackPrice, fallbackChangePercent } = getEquityFallbackValues(
    isListed ? asset : found,
  );
  return (
    <Price
      {...props}
      change={change ?? toFraction(fallbackChangePercent)}
      // A share that isn't listed any more has no price to wait for.
      isLoading={isLoading}
      price={price ?? fallbackPrice}
      quote={EQUITY_QUOTE_ASSET}
    />
  );
}

function SharePrice(props: Props) {
  const { asset } = props;
  const { data } = useEquityTicker({ ticker: getEquitySymbol(asset.asset) });
  return <StockPrice {...props} change={toFraction(data?.change_pct)} price={data?.last} />;
}

function TokenizedPrice(props: Props) {
  const { asset } = props;
  const info = useAssetPriceInfo(asset, EQUITY_QUOTE_ASSET);
  return <StockPrice {...props} change={info?.change} price={info?.price} />;
}

/** The live price and the day's change: the only part of a row that a tick renders again. */
export function AssetRowPrice(props: Props) {
  const { asset } = props;
  if (isBundle(asset)) return null;
  if (asset.asset_class === 'equity') return <SharePrice {...props} />;
  return isTokenizedAsset(asset) ? <TokenizedPrice {...props} /> : <CoinPrice {...props} />;
}
