import { ALLOWED_DOMAINS, AppSchemes } from './addresses';

/** The domain as it is written: anything before the first slash but the scheme and "www.". */
export const getDomain = (address: string): string =>
  /^(?:https?:\/\/)?(?:www\.)?([^/]*)/.exec(address)?.[1] ?? '';

export const isAllowedDomain = (address: string): boolean =>
  ALLOWED_DOMAINS.includes(getDomain(address));

/** What a link inside content may open: pages of the allowed domains, and the maker's own apps. */
export const isAllowedContentLink = (address: string): boolean =>
  /^https?:\/\//.test(address)
    ? isAllowedDomain(address)
    : Object.values(AppSchemes).some(({ urlScheme }) => address.startsWith(urlScheme));
