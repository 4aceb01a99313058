import {
  Layout,
  type LayoutProps,
  Notification,
  type NotificationProps,
} from '@frontend/design-system-ui-kit-mobile';
import { type Dismissible, useDismissibles } from '../dismissals';

/** Only an entry with an `id` can be dismissed through the stack. */
export type NotificationSpec = Omit<NotificationProps, 'id'> & Partial<Dismissible>;

export interface NotificationsStackProps extends Omit<LayoutProps, 'children' | 'gap'> {
  /** A hook that has nothing to say yields an absent entry. */
  notifications: readonly (NotificationSpec | null | undefined | false)[];
}

export function NotificationsStack({ notifications, ...layoutProps }: NotificationsStackProps) {
  const { dismissedMap, dismiss } = useDismissibles();
  const shown = notifications.flatMap((entry) =>
    entry && !(entry.id && dismissedMap[entry.id]) ? [entry] : [],
  );
  if (shown.length === 0) return null;
  return (
    <Layout {...layoutProps} gap={3}>
      {shown.map(({ id, dismissDurationMs, onDismiss, ...props }, position) => {
        const recordDismissal = (dismissedId: string) => () => {
          onDismiss?.();
          dismiss(dismissedId, dismissDurationMs);
        };
        return (
          <Notification
            key={id || position}
            {...props}
            onDismiss={id ? recordDismissal(id) : onDismiss}
          />
        );
      })}
    </Layout>
  );
}
