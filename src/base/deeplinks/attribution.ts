import { AppSchemes } from '@frontend/linking';
import { getLaunchLink } from './platformLinks';

const { urlScheme } = AppSchemes['vorlan-consumer'];

export const isAttributionLink = (link: string): boolean => link.startsWith(`${urlScheme}af?`);

/** "vorlan://af?deep_link_value=referral%2Fabc" stands for "vorlan://referral/abc". */
export function getAttributionTarget(link: string): string | undefined {
  if (!isAttributionLink(link)) return undefined;
  const value = new URLSearchParams(link.slice(link.indexOf('?') + 1)).get('deep_link_value');
  return value ? urlScheme + value : undefined;
}

/**
 * Where the campaign or invitation that started the app leads. It is read on the device, so one that
 * was followed before the installation is not known.
 */
export const getCampaignLink = async (): Promise<string | undefined> =>
  getAttributionTarget((await getLaunchLink()) ?? '');
