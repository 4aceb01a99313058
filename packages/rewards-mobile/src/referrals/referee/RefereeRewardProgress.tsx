/*
 * Shows how much of the largest reward a referee has earned, as two amounts and a bar. Both
 * rewards are first split into asset and number: the formatted texts are for reading, the bare
 * numbers for the bar and for deciding whether to show anything.
 */
import { isPro } from '@frontend/design-system-core';
import { Container, Layout, ProgressBar, Text } from '@frontend/design-system-ui-kit-mobile';
import { getRewardAmount, type PlanReward, useRewardAmountFormatted } from '@frontend/rewards-core';
import { memo } from 'react';
import { useTranslation } from './texts';

/** Any progress at all has to be seen. */
const SMALLEST_SHARE = 0.02;

interface RefereeRewardProgressProps {
  currentReward: PlanReward;
  maxReward: PlanReward;
  hasMultipleRewards: boolean;
}

/** Of a plan that pays in several steps, once the first has paid. */
export const RefereeRewardProgress = memo(function RefereeRewardProgress({
  currentReward,
  maxReward,
  hasMultipleRewards,
}: RefereeRewardProgressProps) {
  const { t } = useTranslation();
  // Taken apart because the bar needs plain numbers, which the formatted text can't give.
  const current = getRewardAmount(currentReward);
  // Also sets the least filling of the bar: with a maximum of 500 it is 0.02 * 500 = 10, so a
  // reward of 3 is drawn as 10, while one of 50 stays 50.
  const max = getRewardAmount(maxReward);
  const currentAmount = useRewardAmountFormatted(current.asset, current.assetTo, current.amount, {
    isOwn: true,
  });
  const rewardMaxAmount = useRewardAmountFormatted(max.asset, max.assetTo, max.amount);
  // Stands after the hooks, whose order must not change between renders. Past it, both amounts are
  // other than zero.
  if (!hasMultipleRewards || current.amount === 0 || max.amount === 0) return null;
  const title = t('refereeScreen.milestones.progress.title');
  return (
    <Layout gap={4}>
      <Text accessibilityRole="header" type={isPro ? 'label1' : 'heading5'}>
        {title}
      </Text>
      <Container paddingSize="lg">
        <Layout gap={4}>
          <Text adjustsFontSizeToFit numberOfLines={1} type="editorial2">
            {currentAmount}/
            <Text tone="positive" type="editorial2">
              {rewardMaxAmount}
            </Text>
          </Text>
          <ProgressBar
            accessibilityLabel={title}
            max={max.amount}
            size="md"
            value={Math.max(SMALLEST_SHARE * max.amount, current.amount)}
          />
          <Text tone="neutral" type="body3">
            {t('refereeScreen.milestones.progress.body', {
              rewardMaxAmount,
              rewardAssetTo: max.assetTo,
            })}
          </Text>
        </Layout>
      </Container>
    </Layout>
  );
});
