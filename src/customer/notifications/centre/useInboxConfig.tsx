import { SuggestedUpdateNotification } from '@frontend/ota-updates-manager';
import { useRootNavigation } from '../../../base/navigation';
import { useAppUpdateNotification } from '../../../base/updates';

import { createNotificationThreadsConfig } from './createNotificationThreadsConfig';

export function useInboxConfig({ hideHeader }: { hideHeader: boolean }) {
  const update = useAppUpdateNotification();
  return createNotificationThreadsConfig({
    navigation: useRootNavigation(),
    includeThreadListHandlers: true,
    hideHeader,
    appUpdateNotification: update.isAvailable ? (
      <SuggestedUpdateNotification spacingBottom={3} onPress={update.install} />
    ) : undefined,
  });
}
