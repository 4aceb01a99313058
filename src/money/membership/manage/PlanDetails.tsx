/*
 * Lists price, renewal and the way to cancel for one membership, with the survey's row among them.
 * What shows hangs on two facts: whether the status is 'active', and whether an end date is set.
 * Once the membership is over, only the heading and the survey's row remain.
 */
import { Container, Layout, ListItem, Text } from '@frontend/design-system-ui-kit-mobile';
import { useFormattedAsset, useFormattedDateTime } from '@frontend/formatting-core';
import { useRootNavigation } from '../../../base/navigation';
import { DetailItem } from '../../../components/DetailItem';
import { toDate, type UserSubscription } from '../../../customer/membershipStatus';

import { useTranslation } from '../texts';
import { Ending } from './Ending';
import { SubscriptionPlansFeedback } from './feedback';

export function PlanDetails({ subscription }: { subscription: UserSubscription }) {
  const { price, next_renewal_date: renewal, end_date: end, status, group_id } = subscription;
  const { t } = useTranslation();
  const { navigate } = useRootNavigation();
  // The bare amount is also the fallback text: a `group_id` of `vorlan_plus_annual` reads as a
  // yearly price, while plain `vorlan_plus` shows the amount with no interval.
  const amount = useFormattedAsset(price.value, price.currency_code, { decimals: 'display' });
  // Of a product that names neither, nobody can say for how long the price pays.
  const priceText = group_id?.includes('annual')
    ? t('SUBSCRIPTIONS.JOIN_VORLAN_PLUS.PLANS.ANNUAL_PRICING', { annualAmount: amount })
    : group_id?.includes('monthly')
      ? t('SUBSCRIPTIONS.MANAGE.MONTHLY_PRICE', { amount })
      : amount;
  // May be asked for without a renewal date; the row that would show the result is then left out.
  const date = useFormattedDateTime(toDate(renewal), 'medium', 'date');
  const isRunning = status === 'active';
  // The row to cancel depends on the missing end date and not on a renewal date, so a membership
  // whose renewal nobody tells can still be cancelled.
  return (
    <Layout gap={3}>
      <Text accessibilityRole="header" type="heading5">
        {t('SUBSCRIPTIONS.MANAGE.PLAN')}
      </Text>
      {isRunning && <Ending subscription={subscription} />}
      <Container horizontalPaddingSize="md" verticalPaddingSize="none">
        {isRunning && <DetailItem label={t('SUBSCRIPTIONS.MANAGE.PRICE')} value={priceText} />}
        {isRunning && renewal && (
          <DetailItem label={t('SUBSCRIPTIONS.MANAGE.RENEWS')} value={date} />
        )}
        <SubscriptionPlansFeedback />
        {isRunning && !end && (
          <ListItem onPress={() => navigate('SubscriptionPlansCancel')} showNavigationHint>
            <ListItem.Left>
              <ListItem.LeftPrimaryLabel tone="negative">
                {t('SUBSCRIPTIONS.MANAGE.CANCEL')}
              </ListItem.LeftPrimaryLabel>
            </ListItem.Left>
          </ListItem>
        )}
      </Container>
    </Layout>
  );
}
