import { fromAscendoSymbol, fromSyntheticsSymbol } from './symbolWrapper';

export const PAIR_JOINER = '/';
export const VENUE_JOINER = ':';

export interface ParsedSpotSymbol {
  original: string;
  /** False for the kinds of markets that only look like spot. */
  spot: boolean;
  collateral: string;
  traded: string;
  pair: string;
  parts: { currencies: { raw: string; base: string; quote: string; venue: string } };
}

/** Reads "BTC/USD", and "BTC/USD:V1" with a venue. */
export function parseSpotSymbol(symbol: string): ParsedSpotSymbol | undefined {
  const [traded, rest] = symbol.split(PAIR_JOINER);
  const [collateral, venue = ''] = rest?.split(VENUE_JOINER) ?? [];
  if (!traded || !collateral) return undefined;
  return {
    original: symbol,
    spot: true,
    collateral,
    traded,
    pair: traded + PAIR_JOINER + collateral + (venue && VENUE_JOINER + venue),
    parts: {
      currencies: { raw: traded + collateral + venue, base: traded, quote: collateral, venue },
    },
  };
}

const createSpotLikeParser =
  <Kind extends object>(fromSymbol: (symbol: string) => string | undefined, kind: Kind) =>
  (symbol: string): (ParsedSpotSymbol & Kind) | undefined => {
    const parsed = parseSpotSymbol(fromSymbol(symbol) ?? '');
    return parsed && { ...parsed, original: symbol, spot: false, ...kind };
  };

export const parseAscendoSymbol = createSpotLikeParser(fromAscendoSymbol, { ascendo: true });
export const parseSyntheticsSymbol = createSpotLikeParser(fromSyntheticsSymbol, {
  synthetics: true,
});
