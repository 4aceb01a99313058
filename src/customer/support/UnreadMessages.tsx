import { Foundation } from '@frontend/design-system-core';
import {
  UnreadSupportNotification,
  useZendeskMessagingState,
} from '@frontend/support-center-mobile';
import { View } from 'react-native';

/** Among cards, which are wider than the notification with the margins that it brings. */
export function UnreadMessages({ screenName }: { screenName: string }) {
  const { unreadMessageCount } = useZendeskMessagingState();
  if (unreadMessageCount <= 0) return null;
  return (
    <View style={{ marginHorizontal: -Foundation.spacing[6] }}>
      <UnreadSupportNotification contactSupportParams={{ screenName }} />
    </View>
  );
}
