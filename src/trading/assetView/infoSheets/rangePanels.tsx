/*
 * Shows where a price stands between its low and high, on a labelled bar. The figures reach the
 * bar in two ways: the 24H and 52W panels query them for the asset in the route params, while
 * `EquityRangeBarPopUp` is handed them by its caller.
 */
import type { RangeIntervalKey } from '@frontend/asset-stats';
import {
  InfoSheet,
  Layout,
  QueryState,
  RangeBar,
  RangeBarLabel,
} from '@frontend/design-system-ui-kit-mobile';
import { useRouteParams } from '../../../base/navigation';
import { EQUITY_QUOTE_ASSET } from '../../../markets/markets';

import type { RangeFigures } from '../params';
import { usePageRange, useRangeFormatter } from '../sections/stats/usePageRange';
import { getRangeWords, useTranslation } from './texts';

/** Shows nothing rather than a bar with a missing end. */
function LabelledRangeBar(props: RangeFigures & { format: (value: number) => string }) {
  const { low, high, open, current, labels, format } = props;
  // The test is for falsy values, so 0 counts as missing too. With low 10, high 20, open 12 and
  // current 18, the scale runs from 10 to 20 and the bar from 12 to 18.
  if (!low || !high || !open || !current) return null;
  return (
    <RangeBar
      bottomLabels={{
        startLabel: labels.openLabel,
        startPriceFormatted: format(open),
        endLabel: labels.currentLabel,
        endPriceFormatted: format(current),
      }}
      end={current}
      header={
        <Layout horizontal justify="between">
          <RangeBarLabel
            alignItems="flex-start"
            label={labels.lowLabel}
            line="bottom"
            valueFormatted={format(low)}
          />
          <RangeBarLabel
            alignItems="flex-end"
            label={labels.highLabel}
            line="bottom"
            valueFormatted={format(high)}
          />
        </Layout>
      }
      max={high}
      min={low}
      spacingBottom={3}
      start={open}
    />
  );
}

/**
 * Formats in the quote asset of equities, whatever the range belongs to.
 */
export const EquityRangeBarPopUp = (range: RangeFigures) => (
  <LabelledRangeBar {...range} format={useRangeFormatter(EQUITY_QUOTE_ASSET)} />
);

function AssetPriceRangePanel({ intervalKey }: { intervalKey: RangeIntervalKey }) {
  const { t } = useTranslation();
  // The asset comes from the route, so this panel works only on a screen opened with an `asset`
  // param.
  const { asset } = useRouteParams<'Asset24HRangePanel' | 'Asset52WRangePanel'>();
  const { range, format } = usePageRange(asset, intervalKey);
  const { title, description, labels } = getRangeWords(intervalKey, t);
  // The close of the range serves as the current price. `format`, `labels` and `current` follow
  // the spread of the data, so they win over fields of the same name.
  return (
    <InfoSheet body={description} title={title}>
      <QueryState empty={null} name="Price range" query={range}>
        {(data) => <LabelledRangeBar {...data} {...{ format, labels }} current={data?.close} />}
      </QueryState>
    </InfoSheet>
  );
}

export const Asset24HRangePanelView = () => <AssetPriceRangePanel intervalKey="24H" />;
export const Asset52WRangePanelView = () => <AssetPriceRangePanel intervalKey="52W" />;
