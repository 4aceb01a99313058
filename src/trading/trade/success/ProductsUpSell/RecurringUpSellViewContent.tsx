/*
 * Shows the body of the recurring order offer: a spinner while loading, then either a card with
 * the projected investment or a plain pitch with a video. Each of the two bodies reports its own
 * mounting, so the callback is not called during the spinner and already knows whether a chart is
 * shown.
 */
import { Steps } from '@frontend/design-system-mobile-illustrations';
import {
  Card,
  DcaChart,
  type DcaPoint,
  InfoContent,
  Layout,
  LoadingSpinner,
  Text,
} from '@frontend/design-system-ui-kit-mobile';
import { useAssetFormatter } from '@frontend/formatting-core';
import type { AssetReference } from '@frontend/trading-utils';
import { memo, type ReactNode, useEffect, useEffectEvent } from 'react';
import { InfoContentVideo } from '../../../../components/InfoContentVideo';
import { TradeAssetIcon } from '../../../../markets/markets';
import { useTranslation } from '../texts';

const TEXTS = 'ENGAGE.PRODUCTS_UP_SELL.RECURRING_UP_SELL';
/**
 * Keeps some height for the spinner, so the area does not collapse around it.
 */
const SPINNER_AREA = { minHeight: 200 };

type OnMount = (hasChart: boolean) => void;

/**
 * Calls the callback once the component using it has mounted. The effect event reads the callback
 * from the latest render, so the empty dependency list does not tie it to an old one, and a new
 * callback from the parent does not cause a second report.
 */
function useReportMount(onMountCallback: OnMount, hasChart: boolean) {
  const report = useEffectEvent(() => onMountCallback(hasChart));
  // void discards the callback's result, because React would take a returned function for a
  // cleanup.
  useEffect(() => void report(), []);
}

interface DcaChartCardProps {
  data: readonly DcaPoint[];
  spendAssetCode: string;
  tradeAssetCode: string;
  /**
   * In the chart's style units; 160 applies when the caller gives none.
   */
  chartHeight?: number;
}

export function DcaChartCard({
  data,
  spendAssetCode,
  tradeAssetCode,
  chartHeight = 160,
}: DcaChartCardProps) {
  const { t } = useTranslation();
  const format = useAssetFormatter(spendAssetCode);
  // The points have to be in order of time, since the last one supplies both figures above the
  // chart. An empty list gives undefined, which is passed on to the formatter.
  const today = data.at(-1);
  return (
    <Card gap={4}>
      <Layout horizontal justify="between">
        <Layout>
          <Text tone="neutral" type="body3">
            {t(`${TEXTS}.DCA.INVESTED`)}
          </Text>
          <Text type="value1">{format(today?.invested)}</Text>
        </Layout>
        <Layout align="end">
          <Text tone="neutral" type="body3">
            {t(`${TEXTS}.DCA.VALUE`, { asset: tradeAssetCode })}
          </Text>
          <Text tone="brand" type="value1">
            {format(today?.value)}
          </Text>
        </Layout>
      </Layout>
      <DcaChart dataPoints={data} style={{ height: chartHeight }} />
    </Card>
  );
}

/**
 * The card's tradeAssetCode is left out because it is derived from asset, so the icon and the card
 * can't name different assets.
 */
interface DcaContentProps extends Omit<DcaChartCardProps, 'tradeAssetCode'> {
  asset: AssetReference;
  heading: ReactNode;
  onMountCallback: OnMount;
}

/**
 * Mounted only once the projection is to be promoted, so true is a fixed value here; the remaining
 * props go to the chart card unchanged.
 */
function RecurringUpSellDcaContent({ asset, heading, onMountCallback, ...chart }: DcaContentProps) {
  const { t } = useTranslation();
  useReportMount(onMountCallback, true);
  return (
    <Layout gap={5}>
      <Layout align="center" gap={5}>
        <TradeAssetIcon asset={asset.asset} assetClass={asset.asset_class} size="xl" />
        {heading}
      </Layout>
      <DcaChartCard {...chart} tradeAssetCode={asset.asset} />
      <Text textAlign="center" tone="neutral" type="body3">
        {t(`${TEXTS}.DCA.DISCLAIMER`, { asset: asset.asset })}
      </Text>
    </Layout>
  );
}

/**
 * Takes neither asset nor points, so it also works when no projection could be loaded.
 */
function RecurringUpSellSimpleContent({ onMountCallback }: { onMountCallback: OnMount }) {
  const { t } = useTranslation();
  useReportMount(onMountCallback, false);
  return (
    <InfoContent
      align="center"
      body={t(`${TEXTS}.SIMPLE.BODY`)}
      decoration={<InfoContentVideo size={200} source={Steps} />}
      title={t(`${TEXTS}.SIMPLE.TITLE`)}
    />
  );
}

interface ContentProps {
  asset?: AssetReference;
  /**
   * Undefined keeps the spinner, while an empty list counts as loaded.
   */
  data?: readonly DcaPoint[];
  dcaContentHeading: ReactNode;
  isLoading: boolean;
  onMountCallback: OnMount;
  spendAssetCode: string;
  promoteDca: boolean;
}

export const RecurringUpSellViewContent = memo(function RecurringUpSellViewContent({
  asset,
  data,
  dcaContentHeading,
  isLoading,
  promoteDca,
  ...shared
}: ContentProps) {
  // Returning here keeps both bodies unmounted, and that holds back the report until the choice
  // between them is settled.
  if (!asset || !data || isLoading)
    return (
      <Layout align="center" justify="center" style={SPINNER_AREA}>
        <LoadingSpinner />
      </Layout>
    );
  // The bodies are different components, so a later change of promoteDca mounts the other one and
  // reports again with its own value.
  return promoteDca ? (
    <RecurringUpSellDcaContent {...shared} asset={asset} data={data} heading={dcaContentHeading} />
  ) : (
    <RecurringUpSellSimpleContent onMountCallback={shared.onMountCallback} />
  );
});
