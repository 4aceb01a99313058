import { AppSchemes } from '@frontend/linking';
import { observable } from '@legendapp/state';
import { getLaunchLink } from './platformLinks';

const { urlScheme } = AppSchemes['vorlan-consumer'];

export const isAttributionLink = (link: string): boolean => link.startsWith(`${urlScheme}af?`);

/** "vorlan://af?deep_link_value=referral%2Fabc" stands for "vorlan://referral/abc". */
export function getAttributionTarget(link: string): string | undefined {
  if (!isAttributionLink(link)) return undefined;
  const value = new URLSearchParams(link.slice(link.indexOf('?') + 1)).get('deep_link_value');
  return value ? urlScheme + value : undefined;
}

/** Where the campaign or invitation that started the app leads, until the router has taken it. */
export const pendingAttributionLink$ = observable<string | undefined>();

/** Reads the link on the device, so one that was followed before the installation is not known. */
export async function startAttribution(): Promise<void> {
  const link = await getLaunchLink().catch(() => null);
  if (link) pendingAttributionLink$.set(getAttributionTarget(link));
}
