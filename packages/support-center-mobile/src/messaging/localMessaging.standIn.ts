import { Subject } from 'rxjs';
import { callDesk, signInToDesk } from './localDesk.standIn';
import { shownConversations$ } from './shownConversations';
import type { ZendeskMessagingModule } from './types';

const WATCH_MS = 2000;

const counts$ = new Subject<number>();

let desk: { isSignedIn?: boolean; isSubscribed?: boolean } | undefined;
let watch: ReturnType<typeof setTimeout> | undefined;

async function readCount(): Promise<{ unreadCount: number; isAnswerDue: boolean }> {
  if (!desk?.isSignedIn) return { unreadCount: 0, isAnswerDue: false };
  return callDesk('/unread');
}

/** Follows the count for as long as the desk owes an answer. */
export async function watchForAnswer(): Promise<void> {
  clearTimeout(watch);
  const { unreadCount, isAnswerDue } = await readCount();
  if (desk?.isSubscribed) counts$.next(unreadCount);
  if (isAnswerDue) watch = setTimeout(() => void watchForAnswer().catch(() => {}), WATCH_MS);
}

/** The support desk of a build without a channel key. It sends no push notifications. */
export const localMessaging: ZendeskMessagingModule = {
  getInitialUrl: async () => null,
  isInitialized: async () => desk !== undefined,
  async initZendesk() {
    desk ??= {};
    return true;
  },
  async resetInstance() {
    clearTimeout(watch);
    signInToDesk(undefined);
    desk = undefined;
    return true;
  },
  async loginUser(jwt) {
    signInToDesk(jwt);
    if (desk) desk.isSignedIn = true;
  },
  async logoutUser() {
    signInToDesk(undefined);
    if (desk) desk.isSignedIn = false;
  },
  openLastActiveConversation: () => shownConversations$.next('last'),
  openConversation: (id) => shownConversations$.next(id),
  openNewConversation: () => shownConversations$.next('new'),
  getUnreadMessageCount: async () => (await readCount()).unreadCount,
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
export async function receiveLocalSupportMessage(): Promise<boolean> {
  if (!desk?.isSignedIn) return false;
  await callDesk('/write-to-customer', {});
  await watchForAnswer();
  return true;
}
