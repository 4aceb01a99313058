/*
 * Shows the reward earned so far on a card, formatted as the customer's own amount, together with
 * a check for whether there is anything to show.
 */
import { Gift } from '@frontend/design-system-icons';
import { Card, CircleIcon, Layout, Text } from '@frontend/design-system-ui-kit-mobile';
import { type PlanRewardAmount, useRewardAmountFormatted } from '@frontend/rewards-core';
import { useTranslation } from './texts';

interface PlanProgressBannerProps {
  currentReward: Partial<PlanRewardAmount>;
}

/**
 * A missing amount counts as zero, so `{}` gives false and an amount of 5 gives true. The banner
 * doesn't check this itself and would draw a zero, so ask here before rendering it.
 */
export const shouldRenderPlanProgressBanner = ({ currentReward }: PlanProgressBannerProps) =>
  (currentReward.amount ?? 0) > 0;

/** What the steps of a plan have paid until now. */
export function PlanProgressBanner({ currentReward }: PlanProgressBannerProps) {
  const { t } = useTranslation();
  const { asset, payoutAsset, amount = 0 } = currentReward;
  const amountText = useRewardAmountFormatted(asset, payoutAsset, amount, { isOwn: true });
  return (
    <Card>
      <Layout align="center" gap={4} horizontal>
        <CircleIcon emphasis="low" icon={Gift} size="md" tone="positive" />
        <Text flex={1} type="body1">
          {t('rewardsHub.incentivesDetails.progress.earned')}
        </Text>
        <Text tone="positive" type="heading5">
          {amountText}
        </Text>
      </Layout>
    </Card>
  );
}
