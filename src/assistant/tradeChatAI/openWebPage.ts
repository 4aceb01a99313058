import { directOpenInAppBrowser } from '@frontend/linking';
import { isWebAddress } from '../../components/markdown';

/** Opens what an answer links to: web pages only, since other addresses can run code, or an app. */
export function openWebPage(address: string | undefined): void {
  if (address && isWebAddress(address)) void directOpenInAppBrowser(address);
}
