import { Layout, ProgressBar, Text } from '@frontend/design-system-ui-kit-mobile';
import { useAssetFormatter } from '@frontend/formatting-core';
import type { MappedIncentivePlan } from '@frontend/rewards-core';
import { getPlanProgress } from './planProgress';
import { useTranslation } from './texts';

/** How far somebody who has joined is, as long as there is something left to do. */
export function PlanProgressBar({ plan }: { plan: MappedIncentivePlan }) {
  const { t } = useTranslation();
  const { share, current } = getPlanProgress(plan.conditions);
  const format = useAssetFormatter(current?.asset ?? '', { decimals: 'none' });
  if (plan.planStatus !== 'enrolled' || share === 1) return null;

  const label =
    current &&
    t('rewardsHub.incentives.card.progress', {
      reached: format(current.progress ?? 0),
      total: format(current.amount),
    });
  return (
    <Layout gap={2} spacingTop={3}>
      <ProgressBar accessibilityLabel={label} size="sm" value={share} />
      {label && (
        <Text tone="neutral" type="body3">
          {label}
        </Text>
      )}
    </Layout>
  );
}
