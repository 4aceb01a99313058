/*
 * Stacks the notices that apply at the moment, and renders nothing when there are none.
 */
import { Layout, type LayoutProps, Notification } from '@frontend/design-system-ui-kit-mobile';
import { type Notice, useServicesLimitedNotification } from './notices';

interface GlobalNotificationsProps extends LayoutProps {
  additionalNotifications?: readonly (Notice | undefined)[];
}

/** What concerns the whole app comes first, then what the screen adds. */
export function GlobalNotifications({
  additionalNotifications = [],
  ...layoutProps
}: GlobalNotificationsProps) {
  // An undefined notice becomes an empty list and drops out, so callers can pass on what a notice
  // hook returns without checking it.
  const notices = [useServicesLimitedNotification(), ...additionalNotifications].flatMap(
    (notice) => notice ?? [],
  );
  // Otherwise an empty Layout with the caller's layout props would remain in the tree.
  if (notices.length === 0) return null;
  return (
    <Layout gap={3} {...layoutProps}>
      {notices.map((notice) => (
        <Notification key={notice.title} {...notice} />
      ))}
    </Layout>
  );
}
