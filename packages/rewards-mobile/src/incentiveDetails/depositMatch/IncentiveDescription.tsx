/*
 * Renders the editors' text about a deposit match offer and lets that text place a small table of
 * the terms inside itself. The CMS entry is read into a description, whose parts go to
 * TextSection; the table is handed over as a custom component, already filled with the figures
 * from the props. The status decides both the spacing above and whether the text is treated as one
 * for somebody enrolled.
 */
import { Card, Layout, Text } from '@frontend/design-system-ui-kit-mobile';
import { useAssetFormatter, usePercentFormatter } from '@frontend/formatting-core';
import {
  BASE_PLAN_ASSET,
  type DepositMatchChannelType,
  type DepositMatchStatus,
  type IncentiveContent,
  readIncentiveDetails,
} from '@frontend/rewards-core';
import { Decimal } from 'decimal.js';
import { TextSection } from '../text';
import { isTopSectionBannerRendered } from './TopSection';
import { useTranslation } from './texts';

interface Prizes {
  /** A fraction: 0.01 is 1 %. */
  percentage: number;
  /** In US dollars; missing where everything is matched. */
  depositLimitMaximumBase: number | undefined;
}

/** The terms in figures, where editors have put them into the text. */
function PrizeTable({ percentage, depositLimitMaximumBase: limit }: Prizes) {
  const { t } = useTranslation();
  const format = useAssetFormatter(BASE_PLAN_ASSET, { decimals: 'exact' });
  const formatPercent = usePercentFormatter({ decimals: 'flex' });
  const PREFIX = 'rewardsHub.depositMatchIncentiveDetails.prizeTable';
  // The rate row is there in either case, the other two need a limit; undefined and 0 both leave
  // them out. The most one can get is limit times fraction: 5000 at 0.01 gives 50. Decimal does
  // the product, so that binary rounding, as in 0.1 * 3, does not reach the formatted figure.
  const rows = [
    [t(`${PREFIX}.rate`), formatPercent(percentage)],
    ...(limit
      ? [
          [t(`${PREFIX}.limit`), format(limit)],
          [t(`${PREFIX}.most`), format(Decimal.mul(limit, percentage).toNumber())],
        ]
      : []),
  ];
  return (
    <Card>
      <Layout gap={3}>
        {rows.map(([label, figure]) => (
          <Layout gap={3} horizontal justify="between" key={label}>
            <Text flexShrink={1} tone="neutral" type="body2">
              {label}
            </Text>
            <Text type="label2">{figure}</Text>
          </Layout>
        ))}
      </Layout>
    </Card>
  );
}

interface IncentiveDescriptionProps extends Prizes {
  channelType: DepositMatchChannelType;
  status: DepositMatchStatus;
  cms: IncentiveContent | undefined;
}

export function IncentiveDescription({
  channelType,
  status,
  cms,
  ...prizes
}: IncentiveDescriptionProps) {
  const { description } = readIncentiveDetails(cms);
  // Any status other than notEnrolled counts as enrolled here, ineligible too. When it flips, the
  // key below goes from "false" to "true", so React mounts TextSection anew and its local state
  // starts over.
  const isEnrolled = status !== 'notEnrolled';
  return (
    <Layout spacingTop={isTopSectionBannerRendered(status, channelType) ? 3 : 0}>
      <TextSection
        // Whoever joins has read it, and it makes room for their progress.
        key={String(isEnrolled)}
        cmsExpandedForNotEnrolled={description.expandedForNotEnrolled}
        cmsReadMore={description.readMore}
        cmsSubtitle={description.subtitle}
        cmsSubtitleRich={description.subtitleRich}
        cmsTruncation={description.truncation}
        customComponents={{ PrizeTable: <PrizeTable {...prizes} /> }}
        hideTitle
        isEnrolled={isEnrolled}
      />
    </Layout>
  );
}
