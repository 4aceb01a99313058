/*
 * Holds the two tab bodies of a referee's plan. The details tab turns the plan into a list of
 * sentences. The cashback tab gets commissions from useRevShareCommissions and hands the one
 * result to both the summary and the list by source, while the history below them loads its own
 * data.
 */
import { CheckSmall } from '@frontend/design-system-icons';
import { Container, Layout, Text } from '@frontend/design-system-ui-kit-mobile';
import { getDuration, getPlanRewardAmount, type RefereePlan } from '@frontend/rewards-core';
import { RevShareCommissions } from '../RevShareCommissions';
import { RevShareReferralHistory } from '../RevShareReferralHistory';
import { RevShareRewardsSummary } from '../RevShareRewardsSummary';
import { useRevShareCommissions } from '../useRevShareCommissions';
import { useTranslation } from './texts';

export function DetailTabContent({ plan }: { plan: RefereePlan }) {
  const { t } = useTranslation();
  const { payoutAsset } = getPlanRewardAmount(plan.currentReward);
  const duration = getDuration(plan, 'days');
  // Each condition yields a text or false, and the filter drops the false ones. A plan with an
  // expiry date and a duration of 90 gets the first text and not the noExpiry one. The texts
  // double as React keys, so no two may be equal.
  const items = [
    duration > 0 && t('refereeScreen.revShare.details.howItWorks.earn', { duration }),
    !plan.expiryDate && t('refereeScreen.revShare.details.howItWorks.earn.noExpiry'),
    payoutAsset !== '' &&
      t('refereeScreen.revShare.details.howItWorks.unlimitedEarnings', { asset: payoutAsset }),
    t('refereeScreen.revShare.details.howItWorks.higherRates'),
  ].filter((item) => item !== false);
  return (
    <Container paddingSize="lg">
      <Text spacingBottom={4} tone="neutral" type="label2">
        {t('refereeScreen.revShare.details.howItWorks.title')}
      </Text>
      <Layout gap={4}>
        {items.map((item) => (
          <Layout align="center" gap={3} horizontal key={item}>
            <CheckSmall size="sm" tone="positive" />
            <Text flex={1} type="body2">
              {item}
            </Text>
          </Layout>
        ))}
      </Layout>
    </Container>
  );
}

export function CashbackTabContent({ plan }: { plan: RefereePlan }) {
  // Only a revShare reward carries participant fees and a payout interval; for another type these
  // go on as undefined and the receivers use their defaults.
  const reward = plan.currentReward.type === 'revShare' ? plan.currentReward : undefined;
  // isRefereeSide turns off the hook's own request, so the commissions come from the plan.
  const { data: commissions } = useRevShareCommissions(plan.name, {
    commissionsSource: plan.revShareCommission,
    feesPercentages: reward?.participantFees,
    isRefereeSide: true,
  });
  // With isMaxedOut fixed to false, no limit badge appears and the highest share keeps its
  // highlight.
  return (
    <Layout gap={4}>
      <RevShareRewardsSummary
        isMaxedOut={false}
        isRefereeSide
        nextPayoutAmount={commissions?.upcoming.total}
        payoutInterval={reward?.payout.interval}
        payoutIntervalStart={reward?.payout.intervalStart}
      />
      <RevShareCommissions
        commissions={commissions}
        isMaxedOut={false}
        isRefereeSide
        revShareFees={reward?.participantFees}
      />
      <RevShareReferralHistory />
    </Layout>
  );
}
