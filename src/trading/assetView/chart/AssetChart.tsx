/*
 * Chooses the chart of an asset page by class and supplies it with data. Either variant takes the
 * interval from the controller, passes it to its own model hook, and hands both to a shared
 * display that draws the panel. Once the chart has data, the display also mounts invisible
 * components that request the histories of the preload intervals.
 */
import { Text } from '@frontend/design-system-ui-kit-mobile';
import { isUnifiedAssetClass } from '@frontend/trade-foundation';
import { memo } from 'react';
import type { PageAsset } from '../params';
import { assetViewTexts } from '../texts';
import { ASSET_CHART_PRELOAD_INTERVALS } from './intervals';
import { MarketButton } from './MarketButton';
import { MarketPriceChartPanel, type MarketPriceChartPanelProps } from './MarketPriceChartPanel';
import {
  type ChartRequest,
  useCryptoMarketPriceChartModel,
  useEquityMarketPriceChartModel,
  usePageHistory,
} from './models';
import { useAssetViewChartController } from './useAssetViewChartController';

const { useTranslation } = assetViewTexts;

interface AssetChartProps {
  asset: PageAsset;
  assetClass: string;
}

/**
 * Draws nothing. It gives the history hook a component of its own for each interval, as hooks may
 * not be called in a loop.
 */
function Preload(request: ChartRequest) {
  usePageHistory(request);
  return null;
}

/** Has the other intervals at hand before they are chosen. */
const OtherIntervals = memo(function OtherIntervals({ asset }: { asset: PageAsset }) {
  return ASSET_CHART_PRELOAD_INTERVALS.map((key) => (
    <Preload key={key} asset={asset} intervalKey={key} />
  ));
});

export const ChartWithPriceDisplay = memo(function ChartWithPriceDisplay({
  footerContent,
  ...props
}: MarketPriceChartPanelProps) {
  const { t } = useTranslation();
  // False for other classes, which React draws as nothing. A footer from the caller replaces the
  // credit, but a null one doesn't, because `??` falls through to the credit.
  const credit = isUnifiedAssetClass(props.assetClass) && (
    <Text spacingHorizontal={5} spacingTop={3} textAlign="center" tone="neutral" type="body4">
      {t('ASSET_DETAIL.CHART.DATA_PROVIDER')}
    </Text>
  );
  // The preloads wait for the chart's own data, so the interval on screen is requested before the
  // others.
  return (
    <>
      <MarketPriceChartPanel {...props} footerContent={footerContent ?? credit} />
      {props.model.chartData && <OtherIntervals asset={props.asset} />}
    </>
  );
});

/**
 * Only this variant turns on `picksTargets`, so a long press leads to an alert button here but not
 * on the equity chart.
 */
function AssetChartData({ asset, assetClass }: AssetChartProps) {
  const controller = useAssetViewChartController({ assetName: asset.asset, assetClass });
  const model = useCryptoMarketPriceChartModel({ asset, intervalKey: controller.intervalKey });
  return <ChartWithPriceDisplay {...{ asset, assetClass, controller, model }} picksTargets />;
}

function EquityChartData({ asset, assetClass }: AssetChartProps) {
  const controller = useAssetViewChartController({ assetName: asset.asset, assetClass });
  const model = useEquityMarketPriceChartModel({ asset, intervalKey: controller.intervalKey });
  return (
    <ChartWithPriceDisplay
      {...{ asset, assetClass, controller, model }}
      accessory={<MarketButton asset={asset} />}
    />
  );
}

export const AssetChart = memo(function AssetChart(props: AssetChartProps) {
  // The variants call different model hooks, so the choice is between components. If the class
  // changes, React mounts the other one afresh and the order of hooks within each stays the same.
  const Data = isUnifiedAssetClass(props.assetClass) ? EquityChartData : AssetChartData;
  return <Data {...props} />;
});
