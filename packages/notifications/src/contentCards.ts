import { type ContentCard, customerMessaging } from './customerMessaging';

export const QUERY_CONTENT_CARDS = 'content-cards';

/** Pinned cards first, then the newest. */
export const contentCardsQueryFn = async (): Promise<ContentCard[]> =>
  [...(await customerMessaging.getContentCards())].sort(
    (one, other) => Number(other.pinned) - Number(one.pinned) || other.created - one.created,
  );
