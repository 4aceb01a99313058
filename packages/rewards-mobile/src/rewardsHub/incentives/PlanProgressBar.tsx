import { Layout, ProgressBar, Text } from '@frontend/design-system-ui-kit-mobile';
import { useAssetFormatter } from '@frontend/formatting-core';
import type { MappedIncentivePlan } from '@frontend/rewards-core';
import { getPlanProgress } from './planProgress';
import { useTranslation } from './texts';

/** How far somebody who has joined is, as long as there is something left to do. */
export function PlanProgressBar({ plan }: { plan: MappedIncentivePlan }) {
  const { t } = useTranslation();
  const { share, current } = getPlanProgress(plan.conditions);
  const { asset = '', amount = 0, progress = 0 } = current ?? {};
  const formatTotal = useAssetFormatter(asset, { decimals: 'exact' });
  // Rounded up, it could read as if nothing were left to do.
  const formatReached = useAssetFormatter(asset, {
    decimals: 'exact',
    rounding: 'down',
    isOwn: true,
  });
  // Without a word of the backend's, it isn't known how far that is.
  const isUnknown = current && current.progress === undefined;
  if (plan.planStatus !== 'enrolled' || share === 1 || isUnknown) return null;

  const label =
    current &&
    t('rewardsHub.incentives.card.progress', {
      reached: formatReached(progress),
      total: formatTotal(amount),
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
