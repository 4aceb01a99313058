import type { ScannedAddress } from '../kit';

const ASSET_OF_SCHEME: Record<string, string> = {
  bitcoin: 'BTC',
  lightning: 'BTC',
  bitcoincash: 'BCH',
  litecoin: 'LTC',
  dogecoin: 'DOGE',
  ripple: 'XRP',
  xrpl: 'XRP',
  cardano: 'ADA',
  ethereum: 'ETH',
  solana: 'SOL',
  tron: 'TRX',
  stellar: 'XLM',
  'web+stellar': 'XLM',
  algorand: 'ALGO',
  'web+cardano': 'ADA',
  monero: 'XMR',
  dash: 'DASH',
  zcash: 'ZEC',
};
const COINS = Object.values(ASSET_OF_SCHEME);
/** Their chains carry tokens too, which are sent to the same addresses. */
const TOKEN_HOSTS = ['ETH', 'SOL', 'TRX', 'XLM', 'ALGO'];

const URI = /^(?:([a-z][a-z\d+.-]*):(\/\/)?)?([^?]*)(?:\?(.*))?$/is;
/** QR codes hold these in capitals, which take less room. */
const CAPITAL_BECH32 = /^(BC1|TB1|LTC1|LNBC|LNTB)[A-Z\d]+$/;

export interface ParsedCryptoUri extends ScannedAddress {
  /** The text is a request for another asset, or no payment request at all. */
  isSchemeMismatch: boolean;
}

const fits = (coin: string, asset: string | undefined) =>
  !asset || coin === asset || (TOKEN_HOSTS.includes(coin) && !COINS.includes(asset));

function readRecipient(path: string, params: URLSearchParams): string {
  // The path of a token's transfer names the token's contract: what is sent there is lost.
  if (path.includes('/')) return path.endsWith('/transfer') ? (params.get('address') ?? '') : '';
  if (path === 'pay') return params.get('destination') ?? '';
  return path.replace(/^pay-|@\d+$/g, '');
}

/** Codes in capitals name what they hold in capitals too. */
function readParams(query: string | undefined): URLSearchParams {
  const entries = [...new URLSearchParams(query)];
  return new URLSearchParams(entries.map(([name, value]) => [name.toLowerCase(), value]));
}

/**
 * Reads a bare address, or a payment request such as "bitcoin:bc1q…?amount=1". Without an expected
 * asset, it reads the Lightning request that may stand beside the address.
 */
export function parseCryptoUri(text: string, expectedAsset?: string): ParsedCryptoUri {
  const [, scheme, slashes, path = '', query] = URI.exec(text.trim()) ?? [];
  const params = readParams(query);
  const lightning = expectedAsset ? null : params.get('lightning');
  const tagOrMemo = params.get('dt') ?? params.get('tag') ?? params.get('memo') ?? undefined;
  const name = scheme?.toLowerCase() ?? '';
  const coin = Object.hasOwn(ASSET_OF_SCHEME, name) ? ASSET_OF_SCHEME[name] : undefined;

  // On some chains the prefix is a part of the address.
  const named = coin ? readRecipient(path, params) : (scheme ? `${scheme}:` : '') + path;
  const recipient = lightning ?? named;
  const address = CAPITAL_BECH32.test(recipient) ? recipient.toLowerCase() : recipient;
  const isSchemeMismatch = !address || (coin ? !fits(coin, expectedAsset) : Boolean(slashes));
  return { address, tagOrMemo, isSchemeMismatch };
}
