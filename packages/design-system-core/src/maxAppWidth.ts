/** On a phone, the app has the whole window. */
export const MAX_APP_WIDTH = Number.POSITIVE_INFINITY;
