/*
 * Lets the customer choose how often a bundle order repeats, through one of two controls.
 * ScheduleSelector reads the bundle form and renders either the first-buy dropdown, which opens
 * the interval panel, or the general selector, which also takes start dates. Both get the same
 * variant, interval and callback, and a chosen interval goes back through schedule.repeat, so the
 * form's schedule stays the owner of the choice.
 */
import { useIsScreenShort } from '@frontend/design-system-core';
import { Repeat } from '@frontend/design-system-icons';
import { BaseDropdownButton } from '@frontend/design-system-ui-kit-mobile';
import { trackingPlan } from '@frontend/monorepo-tracking-legacy';
import {
  defineViewTexts,
  intervalTextKey,
  type RecurringIntervalPanelParams,
  RecurringIntervalSelector,
  RecurringIntervalVariants,
  useOpenIntervalPanel,
} from '../../trade';

import { useIsBundleInPortfolio } from '../useIsBundleInPortfolio';
import type { BundleForm } from './useBundleForm';

const { useTranslation } = defineViewTexts;

interface FirstBuySelectorProps
  extends Partial<Pick<RecurringIntervalPanelParams, 'recurringInterval' | 'variant'>> {
  disabled?: boolean;
  onIntervalChanged: RecurringIntervalPanelParams['onSubmit'];
}

/** A first buy starts today, so that only how often is asked. */
export function BundleFirstBuyRecurringIntervalSelector({
  disabled = false,
  variant = RecurringIntervalVariants.crypto,
  recurringInterval,
  onIntervalChanged,
}: FirstBuySelectorProps) {
  const { t } = useTranslation();
  const openPanel = useOpenIntervalPanel();
  function open() {
    trackingPlan.firstBuyRecurringIntervalButtonClicked();
    openPanel({ variant, onIntervalChanged, recurringInterval });
  }
  return (
    <BaseDropdownButton
      accessibilityHint={t('ACCESSIBILITY.TRADE_DEFINE_VIEW.RECURRING_INTERVAL_SELECTOR_HINT')}
      disabled={disabled}
      emphasis="medium"
      icon={Repeat}
      onPress={open}
      size={useIsScreenShort() ? 'sm' : 'lg'}
      value={t(intervalTextKey(recurringInterval))}
    />
  );
}

/** Once, or again and again. */
export function ScheduleSelector({ form }: { form: BundleForm }) {
  const { schedule, params, bundle, isEquity } = form;
  const { editingScheduledOrderSession } = params;
  const isHeld = useIsBundleInPortfolio(bundle.asset);
  // Shared by both controls, so that switching from one to the other keeps the interval; as const
  // keeps the variant a literal instead of a plain string.
  const choice = {
    variant: isEquity ? 'equities' : 'bundle',
    recurringInterval: schedule.recurringInterval,
    onIntervalChanged: schedule.repeat,
  } as const;
  // A scheduled order under edit gets the full selector even if the bundle is not held, because
  // only that one takes the session and a start date.
  if (!isHeld && !editingScheduledOrderSession) {
    return <BundleFirstBuyRecurringIntervalSelector {...choice} />;
  }
  return (
    <RecurringIntervalSelector
      {...choice}
      defaultStartDate={schedule.defaultStartDate.toISOString()}
      editDetails={{ startDate: schedule.startDate?.toISOString() }}
      editingScheduledOrderSession={editingScheduledOrderSession}
      size="xs"
    />
  );
}
