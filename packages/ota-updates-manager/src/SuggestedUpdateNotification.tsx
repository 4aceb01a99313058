/*
 * Tells the customer that an update is ready. The props are spread last, so a caller can replace
 * the icon, texts or tone given here.
 */
import { Vorlan } from '@frontend/design-system-icons';
import { Notification, type NotificationProps } from '@frontend/design-system-ui-kit-mobile';
import { useTranslation } from './texts';

export function SuggestedUpdateNotification(props: Partial<NotificationProps>) {
  const { t } = useTranslation();
  return (
    <Notification
      icon={Vorlan}
      text={t('suggestedUpdateNotification.body')}
      title={t('suggestedUpdateNotification.title')}
      tone="neutral"
      {...props}
    />
  );
}
