/** Whether a scroll view holds what is in view in its place when rows come in above. */
export const keepsPlaceByItself = true;
