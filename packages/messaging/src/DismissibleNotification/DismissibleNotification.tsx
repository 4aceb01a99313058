import { Notification, type NotificationProps } from '@frontend/design-system-ui-kit-mobile';
import { useEffect, useRef } from 'react';
import { type Dismissible, useDismissible } from '../dismissals';

export interface DismissibleNotificationProps extends Dismissible, Omit<NotificationProps, 'id'> {
  /** Called once, when the notification is first seen. */
  onMount?: () => void;
}

/** A notification that stays away once the customer has closed it. */
export function DismissibleNotification({
  id,
  dismissDurationMs,
  onMount,
  ...notificationProps
}: DismissibleNotificationProps) {
  const { dismissed, onDismiss } = useDismissible({ id, dismissDurationMs });
  const hasMounted = useRef(false);

  useEffect(() => {
    if (dismissed || !onMount || hasMounted.current) return;
    hasMounted.current = true;
    onMount();
  }, [dismissed, onMount]);

  if (dismissed) return null;
  const close = () => {
    notificationProps.onDismiss?.();
    onDismiss();
  };
  return <Notification {...notificationProps} onClose={close} />;
}
