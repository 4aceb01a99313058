import { droplet$ } from '@frontend/app-core';
import { type ContentCard, customerMessaging } from './customerMessaging';

export const QUERY_CONTENT_CARDS = 'content-cards';

/** Pinned cards first, then the newest. */
export const contentCardsQueryFn = async (): Promise<ContentCard[]> =>
  [...(await customerMessaging.getContentCards())].sort(
    (one, other) => Number(other.pinned) - Number(one.pinned) || other.created - one.created,
  );

const PLATFORMS = ['all', 'all_exchange', 'both', 'consumer'];
const DEVICES = ['both', 'mobile'];

/** The service also sends the cards of other apps, devices and places. */
export const isNotificationCard = ({
  extras: { platform = '', device = '', location } = {},
}: ContentCard): boolean =>
  PLATFORMS.includes(platform) && DEVICES.includes(device) && location === 'notification';

// By card id, for this visit: the service's own marks come only with one of its later answers.
export const dismissedNotifications$ = droplet$<Record<string, boolean>>({});
export const viewedNotifications$ = droplet$<Record<string, boolean>>({});

export function markCardViewed(id: string): void {
  viewedNotifications$.set((marks) => ({ ...marks, [id]: true }));
  customerMessaging.logContentCardImpression(id);
}

export function markCardDismissed(id: string): void {
  dismissedNotifications$.set((marks) => ({ ...marks, [id]: true }));
  customerMessaging.logContentCardDismissed(id);
}

export function forgetCardMarks(): void {
  dismissedNotifications$.set({});
  viewedNotifications$.set({});
}
