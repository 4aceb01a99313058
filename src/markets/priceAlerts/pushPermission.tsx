import { Bell } from '@frontend/design-system-icons';
import { Banner, InfoSheet, ToastService } from '@frontend/design-system-ui-kit-mobile';
import { getLogger } from '@frontend/logger';
import {
  notificationsStatusSelector,
  shouldAskForNotificationPermissionSelector,
  useRequestNotificationPermission,
} from '@frontend/notifications';
import { useSelector } from 'react-redux';
import { useTranslation } from './texts';

const logger = getLogger('priceAlerts');

export function useAskForPush() {
  const { requestNotificationPermissionAsync } = useRequestNotificationPermission();
  return () =>
    requestNotificationPermissionAsync().catch((error: unknown) =>
      logger.warn('The push permission could not be asked for', { error }),
    );
}

/** Leaves no press unanswered where the permission isn't given, as in any browser. */
export function useTurnOnPush() {
  const { t } = useTranslation();
  const askForPush = useAskForPush();
  return async () => {
    if ((await askForPush()) === 'ALLOWED') return;
    ToastService.show({
      title: t('NOTIFICATIONS.PRICE_ALERTS.PUSH.OFF_TITLE'),
      text: t('NOTIFICATIONS.PRICE_ALERTS.PUSH.OFF_BODY'),
    });
  };
}

/** Says why before the system asks, since a phone shows its own prompt only once or twice. */
export function PriceAlertPushPrompt() {
  const { t } = useTranslation();
  const turnOnPush = useTurnOnPush();
  return (
    <InfoSheet
      actions={[
        { text: t('NOTIFICATIONS.PRICE_ALERTS.PUSH.ALLOW'), onPress: () => void turnOnPush() },
      ]}
      body={t('NOTIFICATIONS.PRICE_ALERTS.PUSH.BODY')}
      icon={Bell}
      title={t('NOTIFICATIONS.PRICE_ALERTS.PUSH.TITLE')}
    />
  );
}

/** Once the system no longer asks, the button leads to its settings. A browser has neither. */
export function PushOffBanner() {
  const { t } = useTranslation();
  const askForPush = useAskForPush();
  const isBlocked = useSelector(notificationsStatusSelector) === 'BLOCKED';
  const canAsk = useSelector(shouldAskForNotificationPermissionSelector);
  if (!isBlocked && !canAsk) return null;
  return (
    <Banner
      buttons={
        <Banner.Button
          text={t('NOTIFICATIONS.PRICE_ALERTS.PUSH.ALLOW')}
          onPress={() => void askForPush()}
        />
      }
      spacingBottom={4}
    >
      <Banner.Title>{t('NOTIFICATIONS.PRICE_ALERTS.PUSH.OFF_TITLE')}</Banner.Title>
      <Banner.Description>{t('NOTIFICATIONS.PRICE_ALERTS.PUSH.OFF_BODY')}</Banner.Description>
    </Banner>
  );
}
