/*
 * Shows the next payout, the days until it and the total of rewards. The next amount and the
 * payout interval come from the parent, while the total is fetched here, so either can be present
 * before the other.
 */
import { Badge, Container, Layout, Text } from '@frontend/design-system-ui-kit-mobile';
import { useAssetFormatter } from '@frontend/formatting-core';
import { useNow } from '@frontend/hooks';
import { getNextPayoutDays, REVSHARE_DISPLAY_CURRENCY } from '@frontend/rewards-core';
import { useTranslation } from '../texts';
import { AnimatedReward } from './AnimatedReward';
import { useRevShareRewardsTotal } from './transactions';

interface RevShareRewardsSummaryProps {
  /** Missing while it is loading; a referee's comes with the plan, or never. */
  nextPayoutAmount: number | undefined;
  payoutInterval: string | undefined;
  payoutIntervalStart: string | undefined;
  isMaxedOut: boolean;
  isRefereeSide?: boolean;
}

export function RevShareRewardsSummary({
  nextPayoutAmount,
  payoutInterval = '',
  payoutIntervalStart = '',
  isMaxedOut,
  isRefereeSide = false,
}: RevShareRewardsSummaryProps) {
  const { t } = useTranslation();
  const format = useAssetFormatter(REVSHARE_DISPLAY_CURRENCY, { isOwn: true });
  // This loading flag covers the total alone; the next amount shows that it is missing by being
  // undefined.
  const { data, isLoading } = useRevShareRewardsTotal(REVSHARE_DISPLAY_CURRENCY);
  // Only undefined hides the day count, so a result of 0 is still shown.
  const days = getNextPayoutDays(payoutIntervalStart, payoutInterval, useNow());
  // A missing amount gets a skeleton on the referrer's side, where it is still on its way. The
  // referee's side draws none, since its amount may never come and the skeleton would then stay.
  return (
    <Container paddingSize="lg">
      <Text tone="neutral" type="body2">
        {t('referrer.revShare.summary.next')}
        {days !== undefined && ` ${t('referrer.revShare.summary.days', { count: days })}`}
      </Text>
      {nextPayoutAmount === undefined ? (
        <Text skeleton={!isRefereeSide} skeletonWidth={120} type="heading2">
          {format(undefined)}
        </Text>
      ) : (
        <AnimatedReward
          formatter={format}
          id={isRefereeSide ? 'revShareReferee' : 'revShareReferrer'}
          type="heading2"
          value={nextPayoutAmount}
        />
      )}
      {isMaxedOut && <Badge spacingTop={3} text={t('referrerLimitReached.title')} />}
      <Layout horizontal justify="between" spacingTop={4}>
        <Text tone="neutral" type="body2">
          {t('referrer.revShare.summary.total')}
        </Text>
        <Text skeleton={isLoading} skeletonWidth={70} type="label2">
          {format(data?.totalRewards)}
        </Text>
      </Layout>
    </Container>
  );
}
