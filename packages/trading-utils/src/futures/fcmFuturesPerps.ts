import { fromFcmFuturesSymbol } from '../symbols/symbolWrapper';

const PERPS_EXCHANGE = 'BTNL';
const BASES: Readonly<Record<string, string>> = { B: 'BTC', E: 'ETH' };
const QUOTES: Readonly<Record<string, string>> = { U: 'USD' };

export interface ParsedFcmFuturesPerpsSymbol {
  contractName: string;
  exchange: string;
  base: string;
  quote: string;
  sizeCode: string;
}

function splitPerpsSymbol(symbol: string | undefined) {
  const [contractName, exchange] =
    (fromFcmFuturesSymbol(symbol ?? '') ?? symbol)?.toUpperCase().split('.') ?? [];
  return contractName?.startsWith('P') && exchange === PERPS_EXCHANGE
    ? { contractName, exchange }
    : undefined;
}

export const isFcmFuturesPerpsSymbol = (symbol: string | undefined): boolean =>
  splitPerpsSymbol(symbol) !== undefined;

/** "PBUS.BTNL": perpetual, bitcoin, in US dollars, size S; an expiry may follow. */
export function parseFcmFuturesPerpsSymbol(
  symbol: string | undefined,
): ParsedFcmFuturesPerpsSymbol | undefined {
  const names = splitPerpsSymbol(symbol);
  const codes = names?.contractName.slice(1).replace(/[A-Z]\d+$/, '') ?? '';
  const base = BASES[codes.charAt(0)];
  const quote = QUOTES[codes.slice(1, -1)];
  return names && base && quote ? { ...names, base, quote, sizeCode: codes.slice(-1) } : undefined;
}

export function fcmFuturesAssetIconName(asset: string): string {
  const name = asset.replace(/^fcm_/, '');
  const perps = parseFcmFuturesPerpsSymbol(name);
  if (perps) return `s_${perps.base.toLowerCase()}`;
  return `c_${name.replace(/\..*$/, '').replace(/[A-Za-z]\d{1,2}$/, '')}`;
}
