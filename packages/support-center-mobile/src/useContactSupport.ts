import { openSupportService } from '@frontend/linking';
import { isAuthenticatedSelector } from '@frontend/monorepo-auth-native-legacy';
import { trackingPlan } from '@frontend/monorepo-tracking-legacy';
import { useSelector } from 'react-redux';
import { useZendeskMessagingState } from './messaging/messagingState';

interface Origin {
  screenName: string;
  articleTitle?: string;
  articleUrl?: string;
}

/** The way to support from any screen. The desk shows no conversations, so it is the web form. */
export function useContactSupport({ screenName, articleTitle = screenName, articleUrl }: Origin) {
  return {
    ...useZendeskMessagingState(),
    isAvailable: useSelector(isAuthenticatedSelector),
    openMessaging(_subject?: string): void {
      const title = `Consumer - ${articleTitle}`;
      const page = { url: articleUrl ?? '', path: '', referrer: '' };
      void trackingPlan.chatSupportLaunched({ ...page, label: articleTitle, title });
      void openSupportService.openForm();
    },
  };
}
