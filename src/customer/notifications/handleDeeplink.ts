/*
 * Opens links that arrive with notifications and cards. A link must be a web page or an allowed
 * content link, and the system must be able to open it. Pages then go to the in-app browser unless
 * the caller declines; anything else is tried as an asset link first and left to followLink if
 * that fails.
 */
import { getCommonAssetName } from '@frontend/formatting-core';
import {
  AppSchemes,
  directOpenInAppBrowser,
  followLink,
  isAllowedContentLink,
} from '@frontend/linking';
import { getLogger } from '@frontend/logger';
import { Linking } from 'react-native';
import { assetSelector } from '../../base/appLoading';
import { canOpenRoute, openRoute } from '../../base/navigation';
import { store } from '../../base/store';

const logger = getLogger('deeplink-handler');
const ASSET_LINK = `${AppSchemes['vorlan-consumer'].urlScheme}asset/`;

/**
 * Returns true only once the route has been opened; false tells the caller to use followLink.
 */
function openAssetLink(url: string): boolean {
  const [code] = url.startsWith(ASSET_LINK) ? url.slice(ASSET_LINK.length).split('/') : [];
  if (!code || !canOpenRoute('AssetDeepLink')) return false;
  const assetName = getCommonAssetName(code.toUpperCase());
  // An asset that the store does not hold has no class, and the link falls through to followLink.
  const assetClass = assetSelector(store.getState(), { assetName })?.asset_class;
  if (!assetClass) return false;
  openRoute('AssetDeepLink', { assetName, assetClass });
  return true;
}

/** Opens the link of a notification or a card. Never rejects. */
export async function handleDeeplink(
  url: string | undefined,
  { openURLInWebView = true }: { openURLInWebView?: boolean } = {},
): Promise<void> {
  if (!url) return;
  // The link comes from outside: it may open a page, such as a survey, or one of the maker's apps.
  const isPage = /^https?:\/\//.test(url);
  try {
    // The system is asked only about links that pass the first check.
    if (!(isPage || isAllowedContentLink(url)) || !(await Linking.canOpenURL(url))) {
      logger.error('Cannot open deeplink URL', { extra: { url } });
    } else if (openURLInWebView && isPage) await directOpenInAppBrowser(url);
    else if (!openAssetLink(url)) await followLink(url);
  } catch (error) {
    // Catching here lets callers drop the promise without handling a rejection.
    logger.error('Cannot open deeplink URL', { error, extra: { url } });
  }
}
