import Decimal from 'decimal.js';
import { decode } from 'light-bolt11-decoder';
import { parseCryptoUri } from './parseCryptoUri';

export const SATS_IN_BTC = 100_000_000;

/** What a request that names no lifetime has. */
const DEFAULT_LIFETIME_SECONDS = 3600;

export const satsToBtc = (sats: number | string | undefined): number =>
  new Decimal(sats || 0).div(SATS_IN_BTC).toNumber();

export interface DecodedLightningRequest {
  /** 0 where the request leaves the amount open. */
  num_satoshis: number;
  /** In seconds since the epoch. */
  expiry: number;
}

/** Wallets hand a request over as a link, and in capitals for a smaller QR code. */
export const normalizeLightningRequest = (text: string): string =>
  parseCryptoUri(text).address.toLowerCase();

/** Nothing for what is no request on Bitcoin's main network. */
export function decodeLightningRequest(request: string): DecodedLightningRequest | undefined {
  if (!/^lnbc\d/.test(request)) return undefined;
  try {
    const { sections } = decode(request);
    const read = (wanted: string) => {
      const section = sections.find(({ name }) => name === wanted);
      return section && 'value' in section ? Number(section.value) : undefined;
    };
    return {
      num_satoshis: Math.ceil((read('amount') ?? 0) / 1000),
      expiry: (read('timestamp') ?? 0) + (read('expiry') ?? DEFAULT_LIFETIME_SECONDS),
    };
  } catch {
    return undefined;
  }
}
