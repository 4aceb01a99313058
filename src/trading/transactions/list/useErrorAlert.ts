import { showAlert } from '@frontend/design-system-ui-kit-mobile';
import { useEffect, useEffectEvent, useRef } from 'react';
import { t } from '../texts';

const DELAY_MS = 100;

/** Interrupts only once for each list; the list itself goes on saying what is wrong. */
export function useErrorAlert(isError: boolean, onPress: () => void, onDismiss?: () => void): void {
  const wasShown = useRef(false);
  const show = useEffectEvent(() => {
    wasShown.current = true;
    showAlert({
      title: t('TRANSACTIONS.ALERTS.ERROR.TITLE'),
      body: t('TRANSACTIONS.ALERTS.ERROR.BODY'),
      // The dialog draws one "cancel" button only.
      buttons: [
        { text: t('COMMON.CANCEL'), style: 'cancel', onPress: onDismiss },
        { text: t('COMMON.RETRY'), onPress },
      ],
    });
  });
  useEffect(() => {
    if (!isError || wasShown.current) return;
    const timer = setTimeout(() => show(), DELAY_MS);
    return () => clearTimeout(timer);
  }, [isError]);
}
