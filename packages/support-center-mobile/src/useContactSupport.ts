import { openSupportService } from '@frontend/linking';
import { isAuthenticatedSelector } from '@frontend/monorepo-auth-native-legacy';
import { useSelector } from 'react-redux';
import { useHasChat } from './features/useSupportFeatures';
import { useZendeskMessagingState } from './messaging/messagingState';
import { openLastActiveZendeskConversation } from './messaging/openConversations';
import { showConversation } from './showConversation';
import { useTrackChatSupportLaunched } from './tracking';

export interface ContactSupportParams {
  /** The screen that offers support. */
  screenName: string;
  articleTitle?: string;
  articleUrl?: string;
}

/** The way to support from any screen: a conversation for who may chat, the web form for others. */
export function useContactSupport({ screenName, articleTitle, articleUrl }: ContactSupportParams) {
  const isAvailable = useSelector(isAuthenticatedSelector);
  const messaging = useZendeskMessagingState();
  const hasChat = useHasChat();
  // What the desk has written can be read whatever the account is granted.
  const opensChat = isAvailable && (hasChat || messaging.unreadMessageCount > 0);
  const trackLaunch = useTrackChatSupportLaunched({
    articleTitle: articleTitle ?? screenName,
    articleUrl,
  });
  return {
    ...messaging,
    isAvailable,
    openMessaging(label?: string): void {
      // Some buttons hand the press over.
      void trackLaunch(typeof label === 'string' ? label : screenName);
      if (opensChat) void showConversation(openLastActiveZendeskConversation);
      else void openSupportService.openForm();
    },
  };
}
