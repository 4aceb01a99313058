/*
 * Builds the inbox's config, the one in which pressing a thread opens its detail screen. It adds
 * the app update notice, present only while an update is available and installing it on press, and
 * the censor that follows the customer's formatting settings.
 */
import { SuggestedUpdateNotification } from '@frontend/ota-updates-manager';
import { useRootNavigation } from '../../../base/navigation';
import { useAppUpdateNotification } from '../../../base/updates';

import { createNotificationThreadsConfig } from './createNotificationThreadsConfig';
import { useAmountCensor } from './useAmountCensor';

export function useInboxConfig({ hideHeader }: { hideHeader: boolean }) {
  const update = useAppUpdateNotification();
  return createNotificationThreadsConfig({
    navigation: useRootNavigation(),
    includeThreadListHandlers: true,
    hideHeader,
    censor: useAmountCensor(),
    appUpdateNotification: update.isAvailable ? (
      <SuggestedUpdateNotification spacingBottom={3} onPress={update.install} />
    ) : undefined,
  });
}
