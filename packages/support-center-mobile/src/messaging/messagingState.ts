import { observable } from '@legendapp/state';
import { useSelector } from '@legendapp/state/react';

export const messagingState$ = observable({ loading: false, unreadMessageCount: 0 });

export function handleUnreadMessageCountChanged(count: number): void {
  messagingState$.unreadMessageCount.set(count);
}

export const useZendeskMessagingState = () => ({
  loading: useSelector(messagingState$.loading),
  unreadMessageCount: useSelector(messagingState$.unreadMessageCount),
});
