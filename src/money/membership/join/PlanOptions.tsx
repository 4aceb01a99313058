/*
 * Lets the customer choose between paying by the year and by the month, with both prices shown for
 * each choice. `comparePlans` works the figures out as plain decimal strings, and the component
 * formats them in the plan's currency. The selection belongs to the parent.
 */
import { RadioCardGroup } from '@frontend/design-system-ui-kit-mobile';
import { useAssetFormatter, usePercentFormatter } from '@frontend/formatting-core';
import { Decimal } from 'decimal.js';
import { SubscriptionPlansIntervalListItem } from '../pieces/SubscriptionPlansIntervalListItem';
import type { SubscriptionPlan } from '../SubscriptionPlansContext';
import { useTranslation } from '../texts';
import type { Interval } from './useJoin';

interface PlanOptionsProps {
  plan: SubscriptionPlan;
  selected: Interval;
  onChange: (interval: Interval) => void;
  hasEverHadSubscriptionPlan: boolean;
}

/** What each interval costs by the month and by the year, and at least the share that a year spares. */
function comparePlans({ monthly, annual }: SubscriptionPlan) {
  // With 9.99 a month, 99.99 a year and savings of 19.89, twelve months cost 119.88, a month of
  // the annual plan 8.33, and the saving is 0.1659, cut to '0.16'. Rounding down keeps the promise
  // from exceeding the truth. A monthly price of zero gives '0' instead of a division by zero.
  const yearOfMonths = Decimal.mul(monthly.price, 12);
  return {
    annual: { monthly: Decimal.div(annual.price, 12).toFixed(2), annual: annual.price },
    monthly: { monthly: monthly.price, annual: yearOfMonths.toFixed() },
    saving: yearOfMonths.isZero()
      ? '0'
      : Decimal.div(annual.savings ?? 0, yearOfMonths).toFixed(2, Decimal.ROUND_DOWN),
  };
}

export function PlanOptions({
  plan,
  selected,
  onChange,
  hasEverHadSubscriptionPlan,
}: PlanOptionsProps) {
  const { t } = useTranslation();
  const format = useAssetFormatter(plan.currency, { decimals: 'display' });
  const formatPercent = usePercentFormatter({ decimals: 'flex' });
  const prices = comparePlans(plan);
  // The saving appears on the annual card only, and not when it is cut to '0.00', as anything
  // below one percent is.
  return (
    <RadioCardGroup
      accessibilityLabel={t('SUBSCRIPTIONS.JOIN_VORLAN_PLUS.PLANS.NAME')}
      onChange={(id) => onChange(id as Interval)}
      selected={selected}
      variant="border"
    >
      {(['annual', 'monthly'] as const).map((interval) => (
        <RadioCardGroup.Item cardVariant="on-background" id={interval} key={interval}>
          <SubscriptionPlansIntervalListItem
            annualAmount={format(prices[interval].annual)}
            hasEverHadSubscriptionPlan={hasEverHadSubscriptionPlan}
            isLoading={false}
            label={t(
              `SUBSCRIPTIONS.JOIN_VORLAN_PLUS.PLANS.${interval === 'annual' ? 'ANNUAL' : 'MONTHLY'}`,
            )}
            monthlyAmount={format(prices[interval].monthly)}
            savePercentage={
              interval === 'annual' && Number(prices.saving) > 0
                ? formatPercent(prices.saving)
                : undefined
            }
          />
        </RadioCardGroup.Item>
      ))}
    </RadioCardGroup>
  );
}
