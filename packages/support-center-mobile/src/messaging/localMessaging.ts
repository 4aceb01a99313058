import { Subject } from 'rxjs';
import type { ZendeskMessagingModule } from './types';

const counts$ = new Subject<number>();
let desk: { isSignedIn?: boolean; isSubscribed?: boolean; unreadCount: number } | undefined;

/** A support desk in memory, for a build without a channel key. It sends no push notifications. */
export const localMessaging: ZendeskMessagingModule = {
  getInitialUrl: async () => null,
  isInitialized: async () => desk !== undefined,
  async initZendesk() {
    desk ??= { unreadCount: 0 };
    return true;
  },
  async resetInstance() {
    desk = undefined;
    return true;
  },
  async loginUser() {
    if (desk) desk.isSignedIn = true;
  },
  async logoutUser() {
    if (desk) desk.isSignedIn = false;
  },
  getUnreadMessageCount: async () => desk?.unreadCount ?? 0,
  subscribeToUnreadMessageCountChanged() {
    if (desk) desk.isSubscribed = true;
  },
  addListener(_event, handler) {
    const subscription = counts$.subscribe(handler);
    return { remove: () => subscription.unsubscribe() };
  },
  removeDeviceToken() {},
};

/** Lets the local desk write to the customer; false while nobody is signed in to it. */
export function receiveLocalSupportMessage(): boolean {
  if (!desk?.isSignedIn) return false;
  desk.unreadCount += 1;
  if (desk.isSubscribed) counts$.next(desk.unreadCount);
  return true;
}
