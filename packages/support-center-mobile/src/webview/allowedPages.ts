import { ALLOWED_DOMAINS } from '@frontend/linking';
import { REQUEST_URL } from '../environment';

/** The maker's own sites, by https, and the web host that this build talks to. */
export function isAllowedPage(address: string): boolean {
  try {
    const { hostname, origin, protocol, username } = new URL(address);
    if (username) return false;
    if (origin === new URL(REQUEST_URL).origin) return true;
    return protocol === 'https:' && ALLOWED_DOMAINS.includes(hostname.replace(/^www\./, ''));
  } catch {
    return false;
  }
}

export const isSameSite = (address: string, start: string): boolean => {
  try {
    return new URL(address).origin === new URL(start).origin;
  } catch {
    return false;
  }
};
