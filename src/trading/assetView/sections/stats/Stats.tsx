/*
 * Lists an asset's key figures below its price ranges, for currencies and for shares. The two
 * exported components only choose the `kind`, which selects the rows from `STAT_ROWS`. `Figures`
 * loads the numbers, and `Rows` draws them or, without them, the skeleton. Each row names a field
 * and a format, so a new figure mostly means a new row there.
 */
import type { AssetStats } from '@frontend/asset-stats';
import { QueryState } from '@frontend/design-system-ui-kit-mobile';
import {
  useAssetFormatter,
  useNumberFormatter,
  usePercentFormatter,
} from '@frontend/formatting-core';
import { underlyingAsset } from '@frontend/trade-foundation';
import { useUSDGRepresentationDetails } from '../../../../markets/markets';
import type { PageAsset } from '../../params';
import { usePageQuote } from '../../useLivePrice';
import { useShareDetails } from '../../useShareDetails';
import { Section } from '../Section';
import { StatListItem } from '../StatListItem';
import { sectionTexts } from '../texts';
import { RangeRow } from './RangeRow';
import { STAT_ROWS, type StatFormat } from './statRows';
import { usePageStats } from './usePageStats';

const { useTranslation } = sectionTexts;

interface Props {
  asset: PageAsset;
  kind: keyof typeof STAT_ROWS;
}

function Rows({ asset, kind, stats }: Props & { stats?: AssetStats }) {
  const { t } = useTranslation();
  const quote = usePageQuote(asset.asset_class);
  // All formatters are made on each render, even those that a kind doesn't use, because hooks must
  // not depend on which rows are shown.
  const formats: Record<StatFormat, (value: string | number) => string> = {
    sum: useAssetFormatter(quote, { notation: 'compact' }),
    money: useAssetFormatter(quote, { smallNumber: 'significantDigits' }),
    count: useNumberFormatter({ notation: 'compact' }),
    number: useNumberFormatter(),
    percent: usePercentFormatter({ decimals: 'long' }),
    // Place 3 becomes '#3'.
    rank: (place) => `#${place}`,
  };
  return STAT_ROWS[kind].map(({ name, field, format }) => {
    // Each name needs two texts, one for the label and one ending in `_INFO` for its sheet.
    const title = t(`ASSET_DETAIL.STATS.${name}`);
    // No stats at all means loading. A single missing field becomes empty text, which the row
    // shows as '-', while 0 is formatted like any number.
    const value = stats?.[field];
    return (
      <StatListItem
        key={name}
        isLoading={!stats}
        leftPrimaryLabel={title}
        popoverProps={{ title, body: t(`ASSET_DETAIL.STATS.${name}_INFO`) }}
        rightPrimaryLabel={value === undefined ? '' : formats[format](value)}
      />
    );
  });
}

/**
 * The skeleton is the same list without stats, so labels and row count stay put when the figures
 * arrive.
 */
function Figures(props: Props) {
  const { t } = useTranslation();
  return (
    <QueryState
      failure={{ title: t('ASSET_DETAIL.STATS.ERROR') }}
      name="Stats"
      query={usePageStats(props.asset)}
      skeleton={<Rows {...props} />}
    >
      {(stats) => <Rows {...props} stats={stats} />}
    </QueryState>
  );
}

/**
 * `kind` may be missing here, and then only the ranges remain.
 */
function Stats({ asset, kind }: Pick<Props, 'asset'> & Partial<Props>) {
  const { t } = useTranslation();
  // An asset pegged to the dollar gets neither of the two ranges.
  const hasRange = !useUSDGRepresentationDetails(asset).isPeggedToUSD;
  return (
    <Section testID="AssetStats" title={t('ASSET_DETAIL.STATS.TITLE')}>
      {hasRange && <RangeRow asset={asset} span="24H" />}
      {hasRange && <RangeRow asset={asset} span="52W" />}
      {kind && <Figures asset={asset} kind={kind} />}
    </Section>
  );
}

/** Money has a range, but no size. */
export const CurrencyStats = ({ asset }: { asset: PageAsset }) => (
  <Stats asset={asset} kind={asset.subclass === 'fiat' ? undefined : 'coin'} />
);

export function EquityStats({ symbol, assetClass }: { symbol: string; assetClass: string }) {
  const asset = { asset: symbol, asset_class: assetClass };
  // Looks up the details of the underlying share, while ranges and figures are still asked for
  // with the asset itself.
  const details = useShareDetails(underlyingAsset(asset));
  // Counts as a stock until the details say otherwise, so the rows of an ETF can change once they
  // arrive.
  return <Stats asset={asset} kind={details?.subclass === 'etf' ? 'etf' : 'stock'} />;
}
