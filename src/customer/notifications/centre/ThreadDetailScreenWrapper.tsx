/*
 * Shows the one notification thread that the route's threadId names, inside the provider that
 * gives the screen its config. createNotificationThreadsConfig is no hook, so the navigation and
 * the censor are fetched by hooks here and handed in.
 */
import { NotificationThreadsProvider, ThreadDetailScreen } from '@frontend/notifications-threaded';
import { useRootNavigation, useRouteParams } from '../../../base/navigation';
import { createNotificationThreadsConfig } from './createNotificationThreadsConfig';
import { useAmountCensor } from './useAmountCensor';

export function ThreadDetailScreenWrapper() {
  const { threadId } = useRouteParams<'NotificationThreadDetail'>();
  // Without includeThreadListHandlers, onThreadPress does nothing on this screen.
  const config = createNotificationThreadsConfig({
    navigation: useRootNavigation(),
    censor: useAmountCensor(),
  });
  return (
    <NotificationThreadsProvider config={config}>
      <ThreadDetailScreen threadId={threadId} />
    </NotificationThreadsProvider>
  );
}
