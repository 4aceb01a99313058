/*
 * Shows a small dismissible notice about tokenized stocks to customers for whom both the EEA
 * selector and the tokenized assets config say yes. The condition is a hook of its own, and the
 * component renders nothing while it is false. Showing and dismissing are reported to the tracking
 * plan with the same message fields.
 */
import { Bell } from '@frontend/design-system-icons';
import { DismissibleNotification } from '@frontend/messaging';
import { trackingPlan } from '@frontend/monorepo-tracking-legacy';
import { useSelector } from 'react-redux';
import { isEEAUserSelector, useTokenizedAssetsConfig } from '../../../markets/markets';
import { useTranslation } from './texts';

const FOR_GOOD = { id: 'EEA_MORQA_REGULATORY_NOTIFICATION', dismissDurationMs: -1 };
const MESSAGE = { type: 'Notification', context: 'Trading', displayedIn: 'Home' };

export function useIsEEANoticeDue(): boolean {
  const { canShowRegulatoryNotification } = useTokenizedAssetsConfig();
  // The selector stands left of && so that it runs on each render. On the right it would be
  // skipped whenever the config says no, and the order of hooks would change.
  return useSelector(isEEAUserSelector) && canShowRegulatoryNotification;
}

export function EEARegulatoryNotification() {
  const { t } = useTranslation();
  const isDue = useIsEEANoticeDue();
  // The title is also the key of the notice, so a different title mounts it afresh.
  const title = t('EEA_REGULATORY_NOTIFICATION.TITLE');
  if (!isDue) return null;
  return (
    <DismissibleNotification
      key={title}
      {...FOR_GOOD}
      icon={Bell}
      onDismiss={() => trackingPlan.messageComponentDismissed({ ...MESSAGE, title })}
      onMount={() => trackingPlan.messageComponentDisplayed({ ...MESSAGE, title })}
      size="sm"
      spacingHorizontal={5}
      spacingTop={5}
      text={t('EEA_REGULATORY_NOTIFICATION.TEXT')}
      title={title}
      tone="primary"
    />
  );
}
