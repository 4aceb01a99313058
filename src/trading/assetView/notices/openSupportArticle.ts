import { buildUrlWithParams, directOpenInAppBrowser, openAsHelpOr } from '@frontend/linking';

const openInBrowser = (url: string) =>
  directOpenInAppBrowser(buildUrlWithParams(url, { utm_source: 'app' }));

/** For the addresses of our own notices. What isn't a help article opens in the app's browser. */
export const openSupportArticle = (url: string) => openAsHelpOr(openInBrowser, url);
