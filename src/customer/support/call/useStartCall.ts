/*
 * Takes a press on the call button through permission, start and tracking, and reports a missing
 * microphone as state but a failed start as a toast.
 */
import { ToastService } from '@frontend/design-system-ui-kit-mobile';
import {
  startCall,
  useMicrophonePermission,
  useTrackCallInitiated,
} from '@frontend/support-center-mobile';
import { useState } from 'react';
import { t } from './texts';

/** Asks for the microphone at the moment when it is needed. */
export function useStartCall() {
  const { requestPermission, isLoading } = useMicrophonePermission();
  const trackCallInitiated = useTrackCallInitiated();
  const [isMicrophoneMissing, setIsMicrophoneMissing] = useState(false);

  async function start() {
    const isAllowed = (await requestPermission()) === 'granted';
    // Set before the early return and on every attempt, so that a permission granted later clears
    // the earlier refusal.
    setIsMicrophoneMissing(!isAllowed);
    if (!isAllowed) return;
    if (startCall()) void trackCallInitiated();
    else {
      const text = t('INAPP_SUPPORT_CENTER.VOIP_CALL_SCREEN.FAILED_TITLE');
      ToastService.show({ text, tone: 'negative' });
    }
  }

  return { start, isStarting: isLoading, isMicrophoneMissing };
}
