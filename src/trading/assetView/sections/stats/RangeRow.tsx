/*
 * Shows the range of an asset's price over one span, with a heading that explains it.
 * `usePageRange` supplies the numbers and the matching formatter; the numbers go to the bar as
 * they are and to its labels as text.
 */
import type { RangeIntervalKey } from '@frontend/asset-stats';
import { Layout } from '@frontend/design-system-ui-kit-mobile';
import { DEFAULT_FALLBACK } from '@frontend/formatting-core';
import { isUnifiedAssetClass } from '@frontend/trade-foundation';
import { useRootNavigation } from '../../../../base/navigation';
import { getRangeWords } from '../../infoSheets/texts';
import type { PageAsset } from '../../params';
import { ExplainedLabel } from '../StatListItem';
import { sectionTexts } from '../texts';
import { BaseAssetRangeBar } from './BaseAssetRangeBar';
import { usePageRange } from './usePageRange';

const { useTranslation } = sectionTexts;

export function RangeRow({ asset, span }: { asset: PageAsset; span: RangeIntervalKey }) {
  const { t } = useTranslation();
  const navigation = useRootNavigation();
  const { range, format } = usePageRange(asset, span);
  const { data, isLoading } = range;
  const words = getRangeWords(span, t);

  // The equity sheet is given its figures, so it needs loaded data; until then, and for other
  // asset classes, the tap opens a panel that gets only the asset. The span is part of that
  // panel's name: '24H' leads to `Asset24HRangePanel`.
  const explain = () =>
    data && isUnifiedAssetClass(asset.asset_class)
      ? navigation.navigate('EquityStatsRangeBottomSheet', {
          ...words,
          ...data,
          current: data.close,
        })
      : navigation.navigate(`Asset${span}RangePanel`, { asset });

  // Without data the spread adds nothing, so the bar stays empty and both labels show the
  // fallback.
  return (
    <Layout gap={3} spacingVertical={4}>
      <Layout horizontal>
        <ExplainedLabel label={words.title} onPress={explain} />
      </Layout>
      <BaseAssetRangeBar
        {...data}
        formattedHigh={data ? format(data.high) : DEFAULT_FALLBACK}
        formattedLow={data ? format(data.low) : DEFAULT_FALLBACK}
        isLoading={isLoading}
      />
    </Layout>
  );
}
