import { getLeavingSheet } from '@frontend/hooks';
import { getLogger } from '@frontend/logger';
import {
  openBrowserAsync,
  type WebBrowserOpenOptions,
  WebBrowserPresentationStyle,
  type WebBrowserResult,
  WebBrowserResultType,
} from 'expo-web-browser';
import { Linking } from 'react-native';
import { type LinkKey, NAMED_LINKS, PUBLIC_WEB_HOST } from './addresses';
import { isAllowedDomain } from './linkRules';
import { toPageAddress } from './pageAddress';
import { findHelp } from './supportLinks';

export type LinkParameters = Readonly<Record<string, string>>;

const withScheme = (address: string) =>
  /^https?:\/\//.test(address) ? address : `https://${address}`;

function withParameters(address: string, parameters?: LinkParameters): string {
  const url = new URL(withScheme(address));
  for (const [name, value] of Object.entries({ utm_source: 'app', ...parameters })) {
    url.searchParams.set(name, value);
  }
  return url.href;
}

/** A page in a new tab must not lead the app's own tab elsewhere. */
const NEW_TAB = { windowFeatures: { noopener: true } };

function openPage(url: string, options?: WebBrowserOpenOptions): Promise<WebBrowserResult> {
  const address = toPageAddress(url);
  const leaving = getLeavingSheet();
  const open = () => openBrowserAsync(address, { ...options, ...NEW_TAB });
  return leaving ? leaving.then(open) : open();
}

async function openInSystemBrowser(url: string): Promise<WebBrowserResult> {
  await Linking.openURL(toPageAddress(url));
  return { type: WebBrowserResultType.OPENED };
}

/** Opens the page of any address, exactly as it is. Rejects what is no page. */
export async function directOpenInAppBrowser(
  url: string,
  options?: WebBrowserOpenOptions,
): Promise<WebBrowserResult> {
  try {
    return await openPage(url, options);
  } catch {
    return openInSystemBrowser(url);
  }
}

/** Opens one of the app's own pages by name. The app shows an article of the help centre itself. */
export async function openInAppBrowser(
  key: LinkKey,
  parameters?: LinkParameters,
  options?: WebBrowserOpenOptions,
): Promise<WebBrowserResult> {
  const address = NAMED_LINKS[key];
  const showHelp = findHelp(address);
  if (!showHelp) return directOpenInAppBrowser(withParameters(address, parameters), options);
  await showHelp();
  return { type: WebBrowserResultType.OPENED };
}

/** Opens an address that came from outside the app, such as a content record. */
export async function openInAppBrowserWithCustomLink(
  address: string,
  parameters?: LinkParameters,
  options?: WebBrowserOpenOptions,
): Promise<WebBrowserResult> {
  if (!isAllowedDomain(address)) throw new Error(`URL must start with ${PUBLIC_WEB_HOST}`);
  const url = withParameters(address, parameters);
  try {
    // Not awaited: a browser that was asked and failed later is the caller's to handle.
    return openPage(url, options);
  } catch {
    return openInSystemBrowser(url);
  }
}

/** Opens a host and path that a deep link carried; true once the browser has been asked. */
export function handleExternalDeeplinkUrl(address: string): boolean {
  if (!isAllowedDomain(address)) return false;
  const reportFailure = (error: unknown) =>
    getLogger('handleExternalDeeplinkUrl').error('Cannot open browser', { error });
  try {
    openPage(withScheme(address.replace(/^http:\/\//, '')), {
      presentationStyle: WebBrowserPresentationStyle.PAGE_SHEET,
      showInRecents: false,
    }).catch(reportFailure);
    return true;
  } catch (error) {
    reportFailure(error);
    return false;
  }
}
