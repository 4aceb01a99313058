import { type ChartedAsset, useAssetPriceHistory } from '@frontend/asset-stats';
import { isRightToLeft, useAppDimensions, useTextColor } from '@frontend/design-system-core';
import { useGetUnderlyingEquitySymbol } from '@frontend/equities-core';
import { getAssetKey } from '@frontend/trading-utils';
import { View } from 'react-native';
import Svg, { Polyline } from 'react-native-svg';
import { EQUITY_QUOTE_ASSET } from '../equities/equitySymbols';
import { useDisplayCurrency } from '../prices/displayCurrency';
import { changeTrend } from '../prices/trend';
import { useIsAtRest } from './useIsAtRest';

const WIDTH = 48;
const HEIGHT = 24;
const STROKE = 1.5;
const MAX_POINTS = 24;

type Points = readonly { value: number }[];

/** Evenly spread, from the first to the last. */
function thin(points: Points): number[] {
  const count = Math.min(points.length, MAX_POINTS);
  const step = (points.length - 1) / (count - 1);
  return Array.from({ length: count }, (_, at) => points[Math.round(at * step)]?.value ?? 0);
}

function toOutline(values: readonly number[]): string {
  const low = Math.min(...values);
  const span = Math.max(...values) - low;
  const place = (share: number, size: number) => (STROKE + share * (size - 2 * STROKE)).toFixed(1);
  return values
    .map((value, at) => {
      const height = span === 0 ? 0.5 : (value - low) / span;
      return `${place(at / (values.length - 1), WIDTH)},${place(1 - height, HEIGHT)}`;
    })
    .join(' ');
}

/** On a narrower screen, or beside larger text, the line would take the room of the name. */
export function useHasRoomForSparkline(): boolean {
  const { width, fontScale } = useAppDimensions();
  return width / fontScale >= 375;
}

interface SparklineProps {
  points: Points;
  /** Beside a change over another time, which the line's colour would seem to contradict. */
  isNeutral?: boolean;
}

/** The shape of a price's day, from at least two points. The figures beside it say the rest. */
export function Sparkline({ points, isNeutral }: SparklineProps) {
  const values = thin(points);
  const [first = 0] = values;
  const trend = changeTrend(first && (values.at(-1) ?? first) / first - 1);
  const color = useTextColor({ tone: isNeutral ? 'dimmed' : trend });
  return (
    <View aria-hidden style={{ alignSelf: 'center' }} testID="Sparkline">
      <Svg height={HEIGHT} width={WIDTH}>
        <Polyline
          fill="none"
          points={toOutline(isRightToLeft() ? [...values].reverse() : values)}
          stroke={color}
          strokeLinecap="round"
          strokeLinejoin="round"
          strokeWidth={STROKE}
        />
      </Svg>
    </View>
  );
}

/** Follows no live price, and is simply missing where there is no history. */
export function AssetSparkline({ asset, isNeutral }: { asset: ChartedAsset; isNeutral?: boolean }) {
  const currency = useDisplayCurrency();
  const { data } = useAssetPriceHistory({
    asset,
    quoteAsset: asset.asset_class === 'currency' ? currency : EQUITY_QUOTE_ASSET,
    intervalKey: '24H',
    getUnderlyingEquitySymbol: useGetUnderlyingEquitySymbol(),
    // Each line is a request, and a list scrolls hundreds of assets past.
    enabled: useIsAtRest(getAssetKey(asset)),
  });
  return data && data.length >= 2 ? <Sparkline isNeutral={isNeutral} points={data} /> : null;
}
