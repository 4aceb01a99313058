import { AccessibilityInfo } from 'react-native';
import type { NotificationProps } from '../Notification';
import { type OverlayHandle, showOverlay } from '../Overlay';
import { LEAVING_TIME, Toast } from './Toast';
import { CLOSABLE_TIMEOUT, DEFAULT_ICON, DEFAULT_TIMEOUT } from './toastDefaults';

export type ToastOptions = Omit<NotificationProps, 'elevation'>;

interface ShownToast {
  handle: OverlayHandle;
  options: ToastOptions;
  timer: ReturnType<typeof setTimeout>;
}

let shown: ShownToast | undefined;

function remove(): void {
  if (!shown) return;
  const { handle, options, timer } = shown;
  shown = undefined;
  clearTimeout(timer);
  handle.update(<Toast {...options} isLeaving />);
  setTimeout(handle.remove, LEAVING_TIME);
}

/** Closing is up to the customer when somebody wants to hear of it. */
function closable({ onClose, onDismiss }: ToastOptions) {
  const report = onClose ?? onDismiss;
  if (!report) return undefined;
  return () => {
    report();
    remove();
  };
}

function show(given: ToastOptions): void {
  remove();
  const { tone = 'neutral', icon = DEFAULT_ICON[tone], title, text } = given;
  const onClose = closable(given);
  const options = { ...given, icon, onClose };
  shown = {
    handle: showOverlay('toast', <Toast {...options} isLeaving={false} />),
    options,
    timer: setTimeout(remove, onClose ? CLOSABLE_TIMEOUT : DEFAULT_TIMEOUT),
  };
  const words = [title, text].filter((word) => typeof word === 'string');
  AccessibilityInfo.announceForAccessibility(words.join('. '));
}

/** Short messages over whatever screen is showing, from any code. A new one replaces the last. */
export const ToastService = { show, remove };
