/*
 * Shows the earnings of a revenue share plan: a summary with the next payout, the commissions, and
 * the history of payouts. The default plan supplies the fees and the payout rhythm, and one
 * commissions query feeds both the summary and the commissions list. The history stands outside
 * the failure check, so it stays on screen when that query fails.
 */
import { FailureMessage, Layout } from '@frontend/design-system-ui-kit-mobile';
import { RewardsScreen } from '../../components';
import { useReferrerData } from '../data';
import { RevShareCommissions } from '../revShare/RevShareCommissions';
import { RevShareReferralHistory } from '../revShare/RevShareReferralHistory';
import { RevShareRewardsSummary } from '../revShare/RevShareRewardsSummary';
import { useRevShareCommissions } from '../revShare/useRevShareCommissions';

/** What the friends’ trading has brought, and what was paid. */
export function ReferralsRewardsScreen() {
  const plan = useReferrerData().data?.defaultPlan;
  // Narrows the reward to a revenue share. With any other reward, or no plan yet, it is undefined,
  // and so are the fees and the payout interval below.
  const reward = plan?.rewardPerUser?.type === 'revShare' ? plan.rewardPerUser : undefined;
  const commissions = useRevShareCommissions(plan?.name ?? '', {
    feesPercentages: reward?.referrerFees,
  });
  const isMaxedOut = plan?.isMaxedOut ?? false;
  // The failure message appears only with no commissions to show; if a later refetch fails, the
  // earlier data stays visible.
  return (
    <RewardsScreen hasSafeArea={false} scrollable spacingHorizontal={5}>
      <RewardsScreen.ScrollView>
        <Layout gap={4} spacingTop={3}>
          {commissions.error && !commissions.data ? (
            <FailureMessage
              isRetrying={commissions.isRefetching}
              onRetry={() => void commissions.refetch()}
            />
          ) : (
            <>
              <RevShareRewardsSummary
                isMaxedOut={isMaxedOut}
                nextPayoutAmount={commissions.data?.upcoming.total}
                payoutInterval={reward?.payout.interval}
                payoutIntervalStart={reward?.payout.intervalStart}
              />
              <RevShareCommissions
                commissions={commissions.data}
                isMaxedOut={isMaxedOut}
                revShareFees={reward?.referrerFees}
              />
            </>
          )}
          <RevShareReferralHistory />
        </Layout>
      </RewardsScreen.ScrollView>
    </RewardsScreen>
  );
}

/** The payouts alone. */
export const ReferralsTransactions = RevShareReferralHistory;
