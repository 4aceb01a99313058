import { Bell } from '@frontend/design-system-icons';
import { Notification } from '@frontend/design-system-ui-kit-mobile';
import { useDismissible } from '@frontend/messaging';
import { trackingPlan } from '@frontend/monorepo-tracking-legacy';
import { useEffect } from 'react';
import { useSelector } from 'react-redux';
import { isEEAUserSelector, useTokenizedAssetsConfig } from '../../markets';
import { useTranslation } from './texts';

const FOR_GOOD = { id: 'EEA_MORQA_REGULATORY_NOTIFICATION', dismissDurationMs: -1 };
const MESSAGE = { type: 'Notification', context: 'Trading', displayedIn: 'Home' };

export function useIsEEANoticeDue(): boolean {
  const { canShowRegulatoryNotification } = useTokenizedAssetsConfig();
  return useSelector(isEEAUserSelector) && canShowRegulatoryNotification;
}

export function EEARegulatoryNotification() {
  const { t } = useTranslation();
  const { dismissed, onDismiss } = useDismissible(FOR_GOOD);
  const isShown = useIsEEANoticeDue() && !dismissed;
  const title = t('EEA_REGULATORY_NOTIFICATION.TITLE');
  useEffect(() => {
    if (isShown) trackingPlan.messageComponentDisplayed({ ...MESSAGE, title });
  }, [isShown, title]);

  if (!isShown) return null;
  return (
    <Notification
      icon={Bell}
      onClose={() => {
        trackingPlan.messageComponentDismissed({ ...MESSAGE, title });
        onDismiss();
      }}
      size="sm"
      spacingHorizontal={5}
      spacingTop={5}
      text={t('EEA_REGULATORY_NOTIFICATION.TEXT')}
      title={title}
      tone="primary"
    />
  );
}
