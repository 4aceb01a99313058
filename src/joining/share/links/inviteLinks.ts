/*
 * Builds the invite links for the app, an asset, a bundle and an IPO. They differ only in campaign
 * name and in the path that the link carries for the app to open.
 */
import { createInviteLink, INVITE_LINK_DOMAIN, PUBLIC_WEB_HOST } from '@frontend/linking';

const CHANNEL = 'user_shareable';

const createLink = (subject: string, path: string) =>
  createInviteLink({
    brandDomain: INVITE_LINK_DOMAIN,
    campaign: `share_consumerapp_${subject}`,
    channel: CHANNEL,
    userParams: { af_web_dp: PUBLIC_WEB_HOST, deep_link_value: path, pid: CHANNEL },
  });

/**
 * Keeps a symbol within its segment: "a/b" becomes "a%2Fb".
 */
const inPath = encodeURIComponent;

export const getAppInviteLink = () => createLink('app', 'home');

export const getAssetInviteLink = (shortName: string) =>
  createLink('asset', `asset/${inPath(shortName)}`);

export const getBundleInviteLink = (symbol: string) =>
  createLink('bundle', `bundle/${inPath(symbol)}`);

export const getIpoInviteLink = (asset: string, assetClass: string) =>
  createLink('ipo', `ipo/${inPath(assetClass)}/${inPath(asset)}`);
