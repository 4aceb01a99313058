/*
 * Asks before a deletion and reports one that failed. Both run from event handlers, outside
 * rendering, so they use the plain `t` instead of the hook. `action` selects the title and button
 * text; the body is shared.
 */
import { showAlert, ToastService } from '@frontend/design-system-ui-kit-mobile';
import { failureText } from '@frontend/monorepo-intl-legacy';
import { t } from '../texts';

export const confirmDeletion = (action: 'DELETE' | 'CLEAR_ALL', onPress: () => void) =>
  showAlert({
    title: t(`NOTIFICATIONS_THREADED.${action}.TITLE`),
    body: t('NOTIFICATIONS_THREADED.DELETE.BODY'),
    buttons: [
      { text: t('COMMON.CANCEL'), style: 'cancel' },
      { text: t(`NOTIFICATIONS_THREADED.${action}`), style: 'destructive', onPress },
    ],
  });

export const showDeletionFailure = (error: Error) =>
  ToastService.show({
    tone: 'negative',
    text: failureText(error, t('NOTIFICATIONS_THREADED.DELETE.FAILED')),
  });
