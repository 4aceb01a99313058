import { Bell } from '@frontend/design-system-icons';
import { InfoSheet, ToastService } from '@frontend/design-system-ui-kit-mobile';
import { useRequestNotificationPermission } from '@frontend/notifications';
import { t, useTranslation } from '../texts';

const showFailure = () =>
  ToastService.show({ tone: 'negative', text: t('notificationPermissionPromo.failed') });

/** The content of a sheet route: says what push notifications are good for, then has the system ask. */
export function NotificationPermissionPromoDialog() {
  const { t } = useTranslation();
  const { requestNotificationPermissionAsync } = useRequestNotificationPermission();
  return (
    <InfoSheet
      actions={[
        {
          text: t('notificationPermissionPromo.allow'),
          onPress: () => void requestNotificationPermissionAsync().catch(showFailure),
        },
      ]}
      body={t('notificationPermissionPromo.body')}
      icon={Bell}
      title={t('notificationPermissionPromo.title')}
    />
  );
}
