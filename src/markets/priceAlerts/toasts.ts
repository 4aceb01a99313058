import { CheckCircle } from '@frontend/design-system-icons';
import { ToastService } from '@frontend/design-system-ui-kit-mobile';
import { t } from './texts';

export const showDone = (what: 'CREATED' | 'UPDATED' | 'DELETED'): void =>
  void ToastService.show({
    icon: CheckCircle,
    text: t(`NOTIFICATIONS.PRICE_ALERTS.${what}`),
    direction: 'inline',
    tone: 'positive',
  });

export const showFailure = (what: 'SAVE' | 'LIMIT' | 'DELETE' | 'UNKNOWN'): void =>
  void ToastService.show({
    text: t(
      what === 'UNKNOWN' ? 'COMMON.OUTCOME_UNKNOWN' : `NOTIFICATIONS.PRICE_ALERTS.ERROR.${what}`,
    ),
    tone: 'warning',
  });
