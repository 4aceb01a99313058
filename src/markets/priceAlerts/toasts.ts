/*
 * Tells the customer in a toast how saving or deleting an alert went.
 */
import { CheckCircle } from '@frontend/design-system-icons';
import { ToastService } from '@frontend/design-system-ui-kit-mobile';
import { failureText } from '@frontend/monorepo-intl-legacy';
import { t } from './texts';

export const showDone = (what: 'CREATED' | 'UPDATED' | 'DELETED'): void =>
  void ToastService.show({
    icon: CheckCircle,
    text: t(`NOTIFICATIONS.PRICE_ALERTS.${what}`),
    direction: 'inline',
    tone: 'positive',
  });

/**
 * LIMIT has its own text because trying again can't help until another alert is deleted.
 */
export const showFailure = (what: 'SAVE' | 'LIMIT' | 'DELETE', error?: Error): void =>
  void ToastService.show({
    text: failureText(error, t(`NOTIFICATIONS.PRICE_ALERTS.ERROR.${what}`)),
    tone: 'warning',
  });
