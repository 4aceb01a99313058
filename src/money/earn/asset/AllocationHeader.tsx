/*
 * Shows the allocated amount in quote and asset units, then the bar that compares it with what is
 * still available, then a link to the split. Amounts and the allocated percentage come in as
 * finished strings, while the available percentage is worked out here from the ratio. Without a
 * percentage label the bar is left out and the amounts stand alone.
 */
import { Layout, Text, TextLink } from '@frontend/design-system-ui-kit-mobile';
import { usePercentFormatter } from '@frontend/formatting-core';
import { toShownPercent } from '../home/useAllocationPercentageLabel';
import { AllocationBar } from './AllocationBar';
import { useTranslation } from './texts';

interface AllocationHeaderProps {
  formattedQuote: string;
  formattedAllocated: string;
  /** Of what it is a part: missing until what is held is known. */
  formattedTotal?: string;
  allocationRatio?: number;
  allocationPercentLabel?: string;
  accentColor: string;
  isAutoEarnActive: boolean;
  isStakingAsset: boolean;
  /** Shows how it is split. */
  onPress: () => void;
}

/** How much of what is held earns. */
export function AllocationHeader({
  formattedQuote,
  formattedAllocated,
  formattedTotal,
  allocationRatio = 0,
  allocationPercentLabel: percent,
  accentColor,
  isAutoEarnActive,
  isStakingAsset,
  onPress,
}: AllocationHeaderProps) {
  const { t } = useTranslation();
  const formatPercent = usePercentFormatter({ decimals: 'none', smallNumber: 'lt' });
  // A missing ratio counts as 0, so the link stays hidden and the larger bottom spacing takes its
  // place until there is a split to open.
  const hasSplit = allocationRatio > 0;
  // Taken from the percentage as shown, not from the raw ratio, so that the two labels add up: if
  // 33 is shown as allocated, the rest is (100 - 33) / 100 = 0.67. The formatter is given a
  // fraction, hence the division, and the clamp keeps it from going below 0.
  const rest = Math.max(0, 100 - toShownPercent(allocationRatio)) / 100;
  return (
    <Layout spacingBottom={hasSplit ? 4 : 7} spacingHorizontal={5}>
      <Layout gap={5}>
        <Layout>
          <Text tone="neutral" type="body2">
            {t('EARN.ASSET_EARNING.ALLOCATED')}
          </Text>
          <Text adjustsFontSizeToFit numberOfLines={1} type="heading1">
            {formattedQuote}
          </Text>
          <Layout gap={2} horizontal wrap>
            <Text type="body2">{formattedAllocated}</Text>
            {formattedTotal !== undefined && (
              <Text tone="neutral" type="body2">
                {t('EARN.ASSET_EARNING.OF_YOUR', { total: formattedTotal })}
              </Text>
            )}
          </Layout>
        </Layout>
        {percent !== undefined && (
          <AllocationBar
            accentColor={accentColor}
            allocatedLabel={t(
              `EARN.ASSET_EARNING.${isStakingAsset ? 'STAKED_PERCENT' : 'ALLOCATED_PERCENT'}`,
              { percent },
            )}
            allocationRatio={allocationRatio}
            availableLabel={t(
              `EARN.ASSET_EARNING.${isAutoEarnActive ? 'AVAILABLE_AUTO_EARNING_PERCENT' : 'AVAILABLE_PERCENT'}`,
              { percent: formatPercent(rest) },
            )}
          />
        )}
      </Layout>
      {hasSplit && <TextLink onPress={onPress} text={t('EARN.ASSET_EARNING.SEE_SPLIT')} />}
    </Layout>
  );
}
