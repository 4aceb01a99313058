import { flow$, useTap } from '@frontend/app-core';
import { ListItem } from '@frontend/design-system-ui-kit-mobile';
import { useFormattedAsset } from '@frontend/formatting-core';
import type { AssetReference } from '@frontend/trading-utils';
import { useMemo } from 'react';
import {
  type AssetPriceInfo,
  EQUITY_QUOTE_ASSET,
  getPriceDecimals,
  useAssetPriceInfoObservable,
  useDisplayCurrency,
  useUSDGRepresentationDetails,
} from '../../markets';
import { SearchListItemPercentage } from './percentages';

interface State {
  isLoading?: boolean;
  isDisabled?: boolean;
}

function Figures({
  price,
  quote,
  change,
  ...state
}: State & { price: number | undefined; quote: string; change: number | undefined }) {
  const text = useFormattedAsset(price, quote, {
    decimals: getPriceDecimals(price),
    smallNumber: 'lt',
  });
  return (
    <ListItem.Right>
      <ListItem.RightPrimaryLabel
        skeleton={state.isLoading}
        skeletonWidth={90}
        tone={state.isDisabled ? 'dimmed' : undefined}
      >
        {price === undefined ? '' : text}
      </ListItem.RightPrimaryLabel>
      <SearchListItemPercentage {...state} change={change} />
    </ListItem.Right>
  );
}

/** The first price that is known: a long list of results does not render again with each tick. */
function useFirstPrice(asset: AssetReference | undefined) {
  const price$ = useAssetPriceInfoObservable(asset);
  const first$ = useMemo(() => {
    let first: AssetPriceInfo | undefined;
    return flow$(() => {
      first ??= price$.get();
      return first;
    });
  }, [price$]);
  return useTap(first$);
}

export function CurrencyRightContent({ asset, ...state }: State & { asset?: AssetReference }) {
  const info = useFirstPrice(asset);
  const { isPeggedToUSD } = useUSDGRepresentationDetails(asset);
  const change = isPeggedToUSD ? undefined : info?.change;
  return <Figures {...state} change={change} price={info?.price} quote={useDisplayCurrency()} />;
}

interface EquityData {
  price_usd?: number;
  /** In per cent. */
  price_change_pct_24h?: number;
}

export function EquityRightContent({ initialData, ...state }: State & { initialData: EquityData }) {
  const { price_usd, price_change_pct_24h: percent } = initialData;
  const change = percent === undefined ? undefined : percent / 100;
  return <Figures {...state} change={change} price={price_usd} quote={EQUITY_QUOTE_ASSET} />;
}
