/*
 * Shows how a bundle has performed, as a line that begins at 100, under a label that names that
 * sum. The controller holds the chosen interval and the quote. The interval decides which history
 * is loaded, and the same controller goes to the chart panel with the points and their loading
 * state.
 */
import { Layout, Text } from '@frontend/design-system-ui-kit-mobile';
import { useAssetFormatter } from '@frontend/formatting-core';
import { useBooleanFlag } from '@frontend/monorepo-feature-flags-legacy';
import type { ReferenceBundle } from '@frontend/zweb-internal-handlers';
import {
  getChartValues,
  MarketPriceChartPanel,
  useAssetViewChartController,
} from '../../assetView';

import { BundleAprBadge } from '../BundleAprBadge';
import { useBundlePerformanceHistory } from '../chart/useBundlePerformanceHistory';
import { useTranslation } from '../texts';

/** Where the chart begins, in the display currency. */
const START = 100;

/** A bundle has no price of its own, so its chart tells what a round sum would have become. */
export function BundleChart({ bundle }: { bundle: ReferenceBundle }) {
  const { t } = useTranslation();
  // The class is set here, since `ReferenceBundle` is used for its symbol and its parts.
  const asset = { asset: bundle.asset, asset_class: 'bundle' };
  const controller = useAssetViewChartController({
    assetName: asset.asset,
    assetClass: asset.asset_class,
  });
  // The label writes `START` in the controller's quote. `getBundlePerformance` scales its line to
  // 100 by itself, so the two numbers have to change together.
  const format = useAssetFormatter(controller.quoteAsset, { decimals: 'exact' });
  const history = useBundlePerformanceHistory({
    referenceBundle: bundle,
    intervalKey: controller.intervalKey,
  });
  // The flag decides whether the badge is placed at all; `BundleAprBadge` can still draw nothing
  // when it has no rate.
  const hasBadge = useBooleanFlag('bundleAprBadgeEnabled');
  return (
    <Layout testID="BundleChart">
      <Layout align="center" gap={3} horizontal justify="between" spacingHorizontal={5}>
        <Text flexShrink={1} tone="neutral" type="body2">
          {t('BUNDLES_V2.DETAILS.CHART_LABEL', { amount: format(START) })}
        </Text>
        {hasBadge && <BundleAprBadge referenceBundleData={bundle} />}
      </Layout>
      <MarketPriceChartPanel
        asset={asset}
        assetClass={asset.asset_class}
        controller={controller}
        model={{
          chartData: history.points,
          chartStatus: { dataLoading: history.isLoading, hasError: history.isError },
          chartValues: getChartValues(history.points, {}, false),
          refetch: history.refetch,
        }}
      />
    </Layout>
  );
}
