/*
 * Puts together the fees saved, the USDG rewards and, where enabled, the drops of one membership.
 * The fees come first, as their hook also yields the moment from which the rewards are counted. A
 * skeleton stands in until both have loaded, and then the headline names the sum saved, greets a
 * member or advertises the membership. Sums that are unknown reach the formatters as `undefined`.
 */
import { Layout, Text } from '@frontend/design-system-ui-kit-mobile';
import { useAssetFormatter, useFormattedDateTime } from '@frontend/formatting-core';
import { useNow } from '@frontend/hooks';
import { isSameDay } from 'date-fns/isSameDay';
import {
  toDate,
  type UserSubscription,
  useIsAirdropBenefitEnabled,
  VorlanPlusSvgIcon,
} from '../../../customer/membershipStatus';

import { useGoldenParts } from '../cancel/reminders';
import { useSubscriptionFeesSaved } from '../cancel/useSubscriptionFeesSaved';
import {
  MemberSince,
  SavingsRow,
  SubscriptionSavingsSkeleton,
} from '../pieces/SubscriptionSavingsSkeleton';
import { Trans, useTranslation } from '../texts';
import { useMemberRewards } from './useMemberRewards';

/** What the membership has brought so far. A figure that can't be read is a dash, never a zero. */
export function SubscriptionSavings({ subscription }: { subscription: UserSubscription }) {
  const { t } = useTranslation();
  const { enabled: showAirdrops } = useIsAirdropBenefitEnabled();
  const now = useNow('day');
  const startedAt = toDate(subscription.start_date);
  // Worked out before the loading check because it calls a hook, and shared by the skeleton and
  // the finished heading. The greeting for the first day needs a known start on today's date and
  // no end date, so somebody who joins and cancels on the same day isn't welcomed.
  const memberSince = {
    memberSinceFormattedDate: useFormattedDateTime(startedAt, 'medium', 'date'),
    showMemberSinceToday:
      startedAt !== undefined && isSameDay(startedAt, now) && !subscription.end_date,
  };
  const fees = useSubscriptionFeesSaved({ userSubscription: subscription });
  // Without a `fromTime` neither list is asked for and both sums stay `undefined`.
  const rewards = useMemberRewards(fees.fromTime, { hasDrops: showAirdrops });
  // Fees are shown in the currency of the membership's price, rewards in the one their
  // transactions were quoted in, so each needs its own formatter.
  const formatFees = useAssetFormatter(subscription.price.currency_code, {
    decimals: 'display',
    isOwn: true,
  });
  const formatReward = useAssetFormatter(rewards.currency, { decimals: 'display', isOwn: true });
  const components = useGoldenParts();
  // Any new hook belongs above this return, or the number of hooks would change once loading ends.
  if (fees.isLoading || rewards.isLoading) {
    return <SubscriptionSavingsSkeleton {...memberSince} showAirdrops={showAirdrops} />;
  }

  const saved = fees.feesSavedAmount;
  const isMember = subscription.status === 'active';
  // An unknown sum becomes `NaN`, which is not >= 1, so the headline falls back to a text without
  // an amount. A saving of 0.99 does the same, while 25 is named.
  const hasSaved = Number(saved) >= 1;
  return (
    <Layout gap={5}>
      <VorlanPlusSvgIcon size="custom" />
      <Layout gap={2}>
        <Text accessibilityRole="header" type="editorial3">
          {hasSaved ? (
            <Trans
              components={components}
              i18nKey="SUBSCRIPTIONS.BENEFITS_BEFORE_CANCEL.HAS_SAVED_YOU"
              values={{ amount: formatFees(saved) }}
            />
          ) : (
            <Trans
              components={components}
              i18nKey={
                isMember ? 'SUBSCRIPTIONS.MANAGE.MEMBER' : 'SUBSCRIPTIONS.JOIN_VORLAN_PLUS.TITLE'
              }
            />
          )}
        </Text>
        {isMember && <MemberSince {...memberSince} />}
      </Layout>
      <Layout gap={3}>
        <SavingsRow
          label={t('SUBSCRIPTIONS.MANAGE.FEES_SAVED_SINCE_JOINING')}
          value={formatFees(saved)}
        />
        <SavingsRow
          label={t('SUBSCRIPTIONS.MANAGE.USDG_REWARDS')}
          value={formatReward(rewards.usdgRewards)}
        />
        {showAirdrops && (
          <SavingsRow
            label={t('SUBSCRIPTIONS.MANAGE.AIRDROPS_RECEIVED')}
            value={formatReward(rewards.drops)}
          />
        )}
      </Layout>
    </Layout>
  );
}
