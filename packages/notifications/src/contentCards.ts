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
