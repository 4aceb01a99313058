import { AppSchemes } from '@frontend/linking';

const { urlScheme } = AppSchemes['vorlan-consumer'];

/**
 * A campaign's "vorlan://af?deep_link_value=referral%2Fabc" stands for "vorlan://referral/abc". It is
 * read on the device, so one that was followed before the installation is not known.
 */
export function resolveCampaignLink(link: string): string {
  if (!link.startsWith(`${urlScheme}af?`)) return link;
  const value = new URLSearchParams(link.slice(link.indexOf('?') + 1)).get('deep_link_value');
  return value ? urlScheme + value : link;
}
