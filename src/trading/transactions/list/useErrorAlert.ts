import { closeAlert, showAlert } from '@frontend/design-system-ui-kit-mobile';
import { useEffect, useEffectEvent, useRef } from 'react';
import { t } from '../texts';

const DELAY_MS = 100;

/**
 * Interrupts only once for each list; the list itself goes on saying what is wrong. Once that is over,
 * nobody has to answer any more.
 */
export function useErrorAlert(
  isError: boolean,
  onPress: () => void,
  onDismiss?: () => void,
  isOver = false,
): void {
  const wasShown = useRef(false);
  const isOpen = useRef(false);
  const closing = (then?: () => void) => () => {
    isOpen.current = false;
    then?.();
  };
  const show = useEffectEvent(() => {
    wasShown.current = true;
    isOpen.current = true;
    showAlert({
      title: t('TRANSACTIONS.ALERTS.ERROR.TITLE'),
      body: t('TRANSACTIONS.ALERTS.ERROR.BODY'),
      // The dialog draws one "cancel" button only.
      buttons: [
        { text: t('COMMON.CANCEL'), style: 'cancel', onPress: closing(onDismiss) },
        { text: t('COMMON.RETRY'), onPress: closing(onPress) },
      ],
      onTakenAway: closing(),
    });
  });
  useEffect(() => {
    if (!isError || wasShown.current) return;
    const timer = setTimeout(() => show(), DELAY_MS);
    return () => clearTimeout(timer);
  }, [isError]);
  useEffect(() => {
    if (isOver && isOpen.current) closeAlert();
  }, [isOver]);
}
