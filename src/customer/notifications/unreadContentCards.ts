/*
 * Loads the content cards and derives from them whether one is still unread.
 */
import { flow$ } from '@frontend/app-core';
import {
  type ContentCard,
  contentCardsQueryFn,
  dismissedNotifications$,
  isNotificationCard,
  QUERY_CONTENT_CARDS,
  viewedNotifications$,
} from '@frontend/notifications';
import { createAuthenticatedZwebQueryObservable } from '@frontend/trade-foundation';

export const contentCards$ = createAuthenticatedZwebQueryObservable<ContentCard[], ContentCard[]>(
  () => ({ queryKey: [QUERY_CONTENT_CARDS], queryFn: contentCardsQueryFn }),
);

/**
 * A card counts as read or gone by its own flags or by the local maps, so a view or a dismissal
 * shows before the cards are fetched again. With no cards loaded the answer is false.
 */
export const hasAnyUnreadContentCard$ = flow$(() => {
  const viewed = viewedNotifications$.get();
  const dismissed = dismissedNotifications$.get();
  return (contentCards$.get() ?? []).some(
    (card) =>
      !(card.viewed || viewed[card.id] || card.dismissed || dismissed[card.id]) &&
      isNotificationCard(card),
  );
});
