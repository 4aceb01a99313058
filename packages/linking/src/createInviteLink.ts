import { buildUrlWithParams } from './buildUrlWithParams';
import { toOwnAddress } from './ownAddress';

export interface InviteLinkRequest {
  /** Of the attribution service; without one, the link leads straight into the app. */
  brandDomain: string | undefined;
  campaign: string;
  channel: string;
  userParams: {
    /** Where a browser goes that has no app to open. */
    af_web_dp: string;
    /** What follows the scheme in a link of the app's own. */
    deep_link_value: string;
    incentiveCode?: string;
    pid: string;
  };
}

export const INVITE_LINK_DOMAIN = process.env.EXPO_PUBLIC_INVITE_LINK_DOMAIN || undefined;

/** A link that others can follow, from wherever it is posted, to a place in the app. */
export async function createInviteLink({
  brandDomain,
  campaign,
  channel,
  userParams,
}: InviteLinkRequest): Promise<string> {
  if (!brandDomain) return toOwnAddress(userParams.deep_link_value);
  return buildUrlWithParams(`https://${brandDomain}/`, { c: campaign, channel, ...userParams });
}
