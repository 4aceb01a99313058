import { buildUrlWithParams, directOpenInAppBrowser } from '@frontend/linking';

/** For the addresses of our own notices; the system's browser stands in where the app's can't open. */
export const openSupportArticle = (url: string) =>
  directOpenInAppBrowser(buildUrlWithParams(url, { utm_source: 'app' }));
