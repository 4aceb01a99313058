/*
 * Renders what a member reads before cancelling: a title, the renewal date and the benefits.
 * `FeesSavedSection` loads the saved fees and passes them to `FeesSavedSectionData`, which names
 * the amount in the title or falls back to `BenefitsBeforeCancelSection`. Both ways end in the
 * same `Reminder`, which differs only by its title.
 */
import { useIsDarkTheme } from '@frontend/design-system-core';
import { Layout, Text } from '@frontend/design-system-ui-kit-mobile';
import { useFormattedAsset, useFormattedDateTime } from '@frontend/formatting-core';
import { Decimal } from 'decimal.js';
import type { ReactElement, ReactNode } from 'react';
import {
  GoldenText,
  GoldPlusText,
  toDate,
  type UserSubscription,
  VorlanPlusSvgIcon,
} from '../../../customer/membershipStatus';

import { SubscriptionPlansBenefitList } from '../perks/SubscriptionPlansBenefitList';
import { Trans, useTranslation } from '../texts';
import { useSubscriptionFeesSaved } from './useSubscriptionFeesSaved';

/**
 * Shared by the heading and the parts set into it, so that the golden words keep the size of the
 * rest.
 */
const TITLE = 'editorial3';

interface ReminderProps {
  userSubscription: UserSubscription;
}

/** Gold reads badly on white. */
export const useGoldenParts = (): { PlusText: ReactElement; Amount: ReactElement } =>
  useIsDarkTheme()
    ? { PlusText: <GoldPlusText textType={TITLE} />, Amount: <GoldenText type={TITLE} /> }
    : { PlusText: <Text type={TITLE} />, Amount: <Text type={TITLE} /> };

function Reminder({ title, userSubscription }: ReminderProps & { title: ReactNode }) {
  const { t } = useTranslation();
  const { next_renewal_date: renewal, benefits, price } = userSubscription;
  // Formatted even without a renewal date, as a hook can't be skipped; the undated text below then
  // leaves the result out.
  const formattedDate = useFormattedDateTime(toDate(renewal), 'medium', 'date');
  return (
    <Layout gap={5}>
      <VorlanPlusSvgIcon size="custom" />
      <Layout gap={3}>
        <Text accessibilityRole="header" type={TITLE}>
          {title}
        </Text>
        <Text tone="neutral">
          {renewal
            ? t('SUBSCRIPTIONS.BENEFITS_BEFORE_CANCEL.BODY', { formattedDate })
            : t('SUBSCRIPTIONS.BENEFITS_BEFORE_CANCEL.BODY_undated')}
        </Text>
      </Layout>
      <SubscriptionPlansBenefitList
        benefits={benefits}
        isRevamped
        preferCurrency={price.currency_code}
      />
    </Layout>
  );
}

export const BenefitsBeforeCancelSection = ({ userSubscription }: ReminderProps) => (
  <Reminder
    title={
      <Trans components={useGoldenParts()} i18nKey="SUBSCRIPTIONS.BENEFITS_BEFORE_CANCEL.TITLE" />
    }
    userSubscription={userSubscription}
  />
);

export function FeesSavedSectionData({
  amount,
  currency = 'USD',
  userSubscription,
}: ReminderProps & { amount: string; currency?: string }) {
  const formatted = useFormattedAsset(amount, currency, { decimals: 'display', isOwn: true });
  const components = useGoldenParts();
  // Too small a sum is no argument for staying: '0.99' gives the title about benefits, '1' the one
  // with the amount. The hooks stand above this return because they have to run on every render.
  if (new Decimal(amount).lt(1)) {
    return <BenefitsBeforeCancelSection userSubscription={userSubscription} />;
  }
  return (
    <Reminder
      title={
        <Trans
          components={components}
          i18nKey="SUBSCRIPTIONS.BENEFITS_BEFORE_CANCEL.HAS_SAVED_YOU"
          values={{ amount: formatted }}
        />
      }
      userSubscription={userSubscription}
    />
  );
}

export function FeesSavedSection({ userSubscription }: ReminderProps) {
  const { feesSavedAmount, feesSavedCurrency, isLoading } = useSubscriptionFeesSaved({
    userSubscription,
  });
  // Waiting keeps the title from changing under the reader. If loading fails, the amount becomes
  // '0' and the benefits are shown; an empty currency becomes undefined, so that the default 'USD'
  // applies.
  if (isLoading) return null;
  return (
    <FeesSavedSectionData
      amount={feesSavedAmount ?? '0'}
      currency={feesSavedCurrency || undefined}
      userSubscription={userSubscription}
    />
  );
}
