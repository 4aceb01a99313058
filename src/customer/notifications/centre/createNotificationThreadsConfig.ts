/*
 * Turns the app's navigation and a few options into the config that the threaded notification
 * screens run on. The inbox and the thread screen both build theirs here and so share the handlers
 * for notifications, cards, back and settings; only thread presses depend on the caller.
 */
import { customerMessaging, getNotificationTarget } from '@frontend/notifications';
import type { NotificationThreadsConfig } from '@frontend/notifications-threaded';
import { canOpenRoute, openRoute, type useRootNavigation } from '../../../base/navigation';
import { handleDeeplink } from '../handleDeeplink';

interface Options extends Pick<NotificationThreadsConfig, 'appUpdateNotification' | 'censor'> {
  /**
   * Two methods are all that is asked for, so a test can pass a plain object with two mocks.
   */
  navigation: Pick<ReturnType<typeof useRootNavigation>, 'navigate' | 'goBack'>;
  includeThreadListHandlers?: boolean;
  hideHeader?: boolean;
}

export const createNotificationThreadsConfig = ({
  navigation,
  includeThreadListHandlers = false,
  hideHeader = false,
  appUpdateNotification,
  censor,
}: Options): NotificationThreadsConfig => ({
  product: 'consumer',
  isEnabled: true,
  useMockData: false,
  hideHeader,
  appUpdateNotification,
  censor,
  navigation: {
    onThreadPress({ threadId }) {
      if (includeThreadListHandlers) navigation.navigate('NotificationThreadDetail', { threadId });
    },
    onNotificationPress({ data }) {
      const { asset, link } = getNotificationTarget(data);
      // An asset wins over a link when the target has both.
      if (asset) openRoute('Asset', { assetName: asset, assetClass: 'crypto' });
      else void handleDeeplink(link);
    },
    onBackPress: () => navigation.goBack(),
    onSettingsPress: () =>
      openRoute(canOpenRoute('PreferenceCenter') ? 'PreferenceCenter' : 'NotificationsSettings'),
    async onBrazeCardPress({ id, openURLInWebView }, url) {
      // Logged before the link is tried, so the click counts even if nothing opens.
      customerMessaging.logContentCardClicked(id);
      await handleDeeplink(url, { openURLInWebView });
    },
  },
});
