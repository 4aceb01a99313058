import { PAIR_JOINER } from './spotSymbols';
import { fromTokenizedEquitiesSymbol, toTokenizedEquitiesSymbol } from './symbolWrapper';

const MARKERS = { tokenizedRebased: 'x', tokenizedBase: 'SPV' } as const;
type TokenizedMode = keyof typeof MARKERS;

const FORM = '^([A-Za-z0-9.]+)(?:x|SPV)/([A-Za-z0-9.]+)$';
const EXACT_FORM = new RegExp(FORM);
const LENIENT_FORM = new RegExp(FORM, 'i');

export interface ParsedTokenizedEquitiesSymbol {
  symbol: string;
  base: string;
  quote: string;
  /** The ticker of the stock. */
  underlyingAsset: string;
  /** Market data is subscribed to under this name. */
  wsSymbol: string;
}

/** An upper-case X at the end belongs to the ticker: NFLX becomes NFLXx. */
export const getTokenizedEquitiesAssetSymbol = ({
  asset,
  mode = 'tokenizedRebased',
}: {
  asset: string;
  mode?: TokenizedMode;
}): string => asset.replace(/x$/, '').replace(/spv$/i, '').toUpperCase() + MARKERS[mode];

export const createTokenizedEquitiesSymbol = ({
  base,
  quote,
  mode,
}: {
  base: string;
  quote: string;
  mode?: TokenizedMode;
}): string =>
  toTokenizedEquitiesSymbol(
    getTokenizedEquitiesAssetSymbol({ asset: base, mode }) + PAIR_JOINER + quote.toUpperCase(),
  );

/** Without the prefix only the exact markers tell a tokenized stock from a coin. */
export function parseTokenizedEquitiesSymbol(
  symbol: string,
): ParsedTokenizedEquitiesSymbol | undefined {
  const stripped = fromTokenizedEquitiesSymbol(symbol);
  const match = stripped === undefined ? EXACT_FORM.exec(symbol) : LENIENT_FORM.exec(stripped);
  const [ticker, quote] = match?.slice(1).map((part) => part.toUpperCase()) ?? [];
  if (!ticker || !quote) return undefined;
  return {
    symbol: createTokenizedEquitiesSymbol({ base: ticker, quote }),
    base: getTokenizedEquitiesAssetSymbol({ asset: ticker }),
    quote,
    underlyingAsset: ticker,
    wsSymbol: createTokenizedEquitiesSymbol({ base: ticker, quote, mode: 'tokenizedBase' }),
  };
}
