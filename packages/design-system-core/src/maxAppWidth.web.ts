/** As wide as the largest phones: in a wider window, the app stands in a column of this width. */
export const MAX_APP_WIDTH = 440;
