/*
 * Draws a contract's price chart with lines for the prices that matter to the customer. Candles
 * come from a query for the chosen interval, while the live price arrives separately and is merged
 * into them at render. The same live price gives one of the markers and decides how the axis is
 * written. Without a position, the current price is the sole marker.
 */
import { useAppDimensions } from '@frontend/design-system-core';
import { FailureMessage } from '@frontend/design-system-ui-kit-mobile';
import { useAssetFormatter, usePriceFormatter } from '@frontend/formatting-core';
import { useFuturesPriceInfo } from '@frontend/monorepo-websocket-legacy';
import { useEffect, useState } from 'react';
import { View } from 'react-native';
import { Easing, useSharedValue, withTiming } from 'react-native-reanimated';
import type { FuturesPosition } from '../../../markets/futures';
import { useOpenTriggersForSymbol } from '../ledger/openOrders';
import { CHART_COLORS } from './chart/Candle';
import { CandleChartWithIntervals } from './chart/CandleChartWithIntervals';
import type { ChartMode } from './chart/ChartModeSwitcher';
import { withLivePrice } from './chart/scales';
import { FUTURES_INTERVALS, type FuturesInterval, useCandles } from './chart/useCandles';
import { useChartHeight } from './dimensions';
import { useTranslation } from './texts';
import { getTriggerDetails } from './triggers';

interface ChartProps {
  /** The contract's symbol. */
  ticker: string;
  /**
   * The name read out in the chart's accessibility label; data is looked up by the ticker.
   */
  asset: string;
  chartMode: ChartMode;
  position?: FuturesPosition;
}

const REVEAL = { duration: 600, easing: Easing.out(Easing.cubic) };

/** The prices that matter to the customer: the one now, that of entry, and the two limits. */
function useMarkers(price: number | undefined, ticker: string, position?: FuturesPosition) {
  const { t } = useTranslation();
  const { openTriggers } = useOpenTriggersForSymbol(ticker);
  // An unknown price, or one of zero, gives an empty list, so no line is drawn for it.
  const current = price ? [{ price, color: CHART_COLORS.brand, label: undefined }] : [];
  if (!position) return current;
  const { stopLossTrigger, takeProfitTrigger } = getTriggerDetails(position, openTriggers);
  // The flatMap at the end drops markers without a price. A position with a stop-loss but no
  // take-profit thus gets three lines: entry, stop-loss and current price.
  return [
    { price: position.entryPrice, color: CHART_COLORS.neutral, label: t('FUTURES.CHART.ENTRY') },
    {
      price: stopLossTrigger?.stopPrice,
      color: CHART_COLORS.negative,
      label: t('FUTURES.CHART.STOP_LOSS'),
    },
    {
      price: takeProfitTrigger?.stopPrice,
      color: CHART_COLORS.positive,
      label: t('FUTURES.CHART.TAKE_PROFIT'),
    },
    // Drawn last, so that it lies over a limit that it has nearly reached.
    ...current,
  ].flatMap((marker) => (marker.price ? { ...marker, price: marker.price } : []));
}

export function Chart({ ticker, asset, chartMode, position }: ChartProps) {
  const { t } = useTranslation();
  // Inside this component the name setInterval means this state setter, not the global timer
  // function.
  const [interval, setInterval] = useState<FuturesInterval>('24H');
  const { candles, isError, refetch, isFetching } = useCandles(ticker, interval);
  const price = useFuturesPriceInfo(ticker)?.price;
  const formatPrice = usePriceFormatter('USD', { like: price });
  // The cents of a round price would only be cut off at the chart's edge.
  const formatWhole = useAssetFormatter('USD', { decimals: 'none' });
  const markers = useMarkers(price, ticker, position);
  const revealProgress = useSharedValue(0);
  // Tells whether there is anything to draw, not whether a request is running: a refetch with
  // candles in hand does not count as loading.
  const isLoading = !candles;
  const height = useChartHeight();
  const { width } = useAppDimensions();

  useEffect(() => {
    // Drops to 0 at once while there are no candles, then eases to 1 over 600 ms when they arrive,
    // so the reveal plays again each time the candles have been missing.
    revealProgress.set(isLoading ? 0 : withTiming(1, REVEAL));
  }, [isLoading, revealProgress]);

  // A failed refetch leaves the candles already loaded on screen; the message is for when there
  // are none. It takes the chart's height, so the content below does not jump.
  if (isError && !candles) {
    return (
      <View style={{ height }}>
        <FailureMessage
          body={t('FUTURES.CHART.FAILED')}
          isRetrying={isFetching}
          onRetry={() => void refetch()}
        />
      </View>
    );
  }
  // While loading, the chart gets an empty list rather than undefined. At a price of 1500 the axis
  // shows whole dollars, at 1000 or less it keeps the price's own decimals, and the markers keep
  // them in both cases.
  return (
    <CandleChartWithIntervals
      accessibilityLabel={t('FUTURES.CHART.LABEL', { asset })}
      chartCandles={withLivePrice(candles ?? [], price)}
      chartMode={chartMode}
      formatMarker={formatPrice}
      formatPrice={price && price > 1000 ? formatWhole : formatPrice}
      height={height}
      intervalKey={interval}
      intervals={FUTURES_INTERVALS}
      isLoading={isLoading}
      markers={markers}
      onChangeInterval={setInterval}
      plotWidth={width}
      revealProgress={revealProgress}
    />
  );
}
