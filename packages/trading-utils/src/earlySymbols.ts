import * as current from './futures/fcmFutures';
import { PAIR_JOINER } from './symbols/spotSymbols';

/**
 * What the portfolio and the screens around it make of symbols. They were written before venues,
 * so a venue belongs to the collateral, and before contracts ran past their decade.
 */
export function parseSpotSymbol(symbol: string) {
  const [traded, collateral] = symbol.split(PAIR_JOINER);
  if (!traded || !collateral) return undefined;
  return {
    original: symbol,
    spot: true,
    collateral,
    traded,
    pair: traded + PAIR_JOINER + collateral,
    parts: { currencies: { raw: traded + collateral, base: traded, quote: collateral } },
  };
}

export function parseFcmFuturesSymbol(symbol: string) {
  const parsed = current.parseFcmFuturesSymbol(symbol);
  if (!parsed) return undefined;
  const { year: contractSize, ...contract } = parsed;
  return { ...contract, contractSize };
}
