import { AppSchemes } from '@frontend/linking';

const { urlScheme } = AppSchemes['vorlan-consumer'];
/** A browser knows nothing of the app's scheme: there, "vorlan://asset/BTC" is "/#/asset/BTC". */
const MARK = '#/';

export const toLinkAddress = (words: readonly string[]): string =>
  `/${MARK}${words.map(encodeURIComponent).join('/')}`;

/** From the part of an address that begins with "#". */
export const readLinkAddress = (hash: string): string | null =>
  hash.startsWith(MARK) ? urlScheme + hash.slice(MARK.length) : null;
