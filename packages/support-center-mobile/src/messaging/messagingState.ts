import { useObserved } from '@frontend/hooks';
import { observable } from '@legendapp/state';

export const messagingState$ = observable({ loading: false, unreadMessageCount: 0 });

export function handleUnreadMessageCountChanged(count: number): void {
  messagingState$.unreadMessageCount.set(count);
}

export const useZendeskMessagingState = () => ({
  loading: useObserved(messagingState$.loading),
  unreadMessageCount: useObserved(messagingState$.unreadMessageCount),
});
