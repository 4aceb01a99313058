/*
 * Lays out the price, its change, the chart with its intervals, and below them an optional alert
 * button and footer. Figures come from the model, interval and currency from the controller; the
 * panel itself holds just the scrubbed price and the picked target. While a finger is on the
 * chart, price and change are both worked out anew for that moment, and they return to the live
 * values when it lifts.
 */
import { type ChartSelectionReport, Layout } from '@frontend/design-system-ui-kit-mobile';
import { usePriceFormatter } from '@frontend/formatting-core';
import { type ReactNode, useState } from 'react';
import { ChartWithIntervals, useChartColor } from '../../../markets/chart';
import { useUSDGRepresentationDetails } from '../../../markets/markets';

import type { PageAsset } from '../params';
import { useTranslation } from '../texts';
import { AlertAtTarget } from './AlertAtTarget';
import { getChangeSince } from './chartValues';
import { HeroPrice } from './HeroPrice';
import { AnimatedPerformanceIndicatorComponent, USDGPerformanceIndicator } from './indicators';
import { ASSET_PRICE_HISTORY_INTERVALS, type MarketPriceChartModel } from './models';
import type { ChartController } from './useAssetViewChartController';

const CHART_HEIGHT = 230;

export interface MarketPriceChartPanelProps {
  asset: PageAsset;
  assetClass: string;
  /**
   * Must be the controller whose interval the model was built with, since the panel labels the
   * model's figures with the controller's interval and currency.
   */
  controller: ChartController;
  model: MarketPriceChartModel;
  /** Beside the price. */
  accessory?: ReactNode;
  /** A long press on the chart picks a price, at which an alert can be set. */
  picksTargets?: boolean;
  footerContent?: ReactNode;
}

/** The price and its change over their chart. Under a finger they tell of that moment instead. */
export function MarketPriceChartPanel(props: MarketPriceChartPanelProps) {
  const { asset, assetClass, controller, model } = props;
  const { chartData, chartStatus, chartValues: live } = model;
  const { t } = useTranslation();
  // Undefined means that nothing is being scrubbed. The checks compare with undefined because a
  // price of 0 would be falsy too.
  const [scrubbed, setScrubbed] = useState<number>();
  // Price and currency are stored together, so a target keeps the currency it was picked in. It
  // isn't cleared when the chart hides it; `isTargetShown` decides whether the button is drawn.
  const [target, setTarget] = useState<{ price: number; quote: string }>();
  const [isTargetShown, setIsTargetShown] = useState(false);
  // The format follows the live price and not the scrubbed one, so it doesn't shift as the finger
  // moves.
  const quote = controller.quoteAsset;
  const format = usePriceFormatter(quote, {
    like: live.price,
    subclass: asset.subclass,
  });
  // A pegged asset gets a fixed text instead of a change. `hideIndicator` affects the change
  // alone, not that text.
  const { isPeggedToUSD } = useUSDGRepresentationDetails(asset);
  // Based on the live change, so scrubbing doesn't recolour the line.
  const [color] = useChartColor({
    assetName: asset.asset,
    assetClass,
    percentChange: live.percentChanges,
    isLoading: chartStatus.dataLoading,
  });

  // Recovers the price at the start of the interval: 110 now with a change of 10 gives 100.
  // Scrubbing to 95 then shows a change of -5, or -0.05 as a fraction. If the live change is
  // unknown, so is the start, and a scrubbed price is shown without a change.
  const start =
    live.changeAmount === undefined ? undefined : Number(live.price) - live.changeAmount;
  const shown = scrubbed === undefined ? live : getChangeSince(start, scrubbed);
  const scrub = ({ isActive, entryAtIndex }: ChartSelectionReport) =>
    setScrubbed(isActive ? entryAtIndex?.y : undefined);

  // The chart gets a callback for picked prices only with `picksTargets`; otherwise no target is
  // ever set and the alert button can't appear.
  return (
    <Layout>
      <Layout spacingHorizontal={5}>
        <Layout align="center" horizontal justify="between" wrap>
          <HeroPrice
            format={format}
            isLoading={chartStatus.dataLoading}
            isScrubbing={scrubbed !== undefined}
            price={shown.price}
          />
          {props.accessory}
        </Layout>
        {isPeggedToUSD && <USDGPerformanceIndicator />}
        {!isPeggedToUSD && !controller.hideIndicator && (
          <AnimatedPerformanceIndicatorComponent
            amount={shown.changeAmount}
            formatAmount={format}
            indicatorKey={controller.intervalKey}
            isLoading={shown.percentChanges === undefined && chartStatus.dataLoading}
            isScrubbing={scrubbed !== undefined}
            percent={shown.percentChanges}
          />
        )}
      </Layout>
      <ChartWithIntervals
        accessibilityLabel={t('ASSET_DETAIL.CHART.LABEL', { asset: asset.asset })}
        color={color}
        formatValue={format}
        hasError={chartStatus.hasError}
        height={CHART_HEIGHT}
        intervalKey={controller.intervalKey}
        intervals={ASSET_PRICE_HISTORY_INTERVALS}
        isLoading={chartStatus.dataLoading}
        points={chartData}
        onActive={scrub}
        onChangeInterval={controller.onChangeInterval}
        onRefresh={model.refetch}
        onTargetShown={setIsTargetShown}
        updateBuySellEnabled={
          props.picksTargets ? (price) => setTarget({ price, quote }) : undefined
        }
      />
      {isTargetShown && target && <AlertAtTarget asset={asset} target={target} />}
      {props.footerContent}
    </Layout>
  );
}
