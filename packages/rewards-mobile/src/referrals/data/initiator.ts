/** By which the backend tells the requests of these screens from others. */
export const REWARDS_MOBILE_INITIATOR = '@vadurivi/vovozid-oduziz';

export const requestOptions = { headers: { 'x-initiated-through': REWARDS_MOBILE_INITIATOR } };
