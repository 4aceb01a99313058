import { getCommonAssetName } from '@frontend/formatting-core/core';
import { Decimal } from 'decimal.js';

/** "f-xbt:usd" becomes "FI_XBTUSD". */
export const normalizeDerivativesWalletSymbol = (symbol: string): string =>
  symbol.toUpperCase().replace('F-', 'FI_').replace(':', '');

const DERIVATIVE = /^[FP][A-Z]_(.+?)(USDT|USDC|USD|EUR|GBP)(?:_\d{6})?$/;

/** Reads "FI_XBTUSD": the kind of contract, the pair, and a maturity where there is one. */
export function parseDerivativesSymbol(symbol: string) {
  const [, base, quote] = DERIVATIVE.exec(symbol) ?? [];
  return base && quote ? { original: symbol, parts: { currencies: { base, quote } } } : undefined;
}

export interface DerivativesWalletBalance {
  name?: string;
  /** The asset that the balance is counted in. */
  unit?: string;
  cash_value?: string | number;
}

/** Sums the wallets whose margin is held in the coin that they trade. */
export function getTotalCoinMDerivativesCashValue(
  balances: Readonly<Record<string, DerivativesWalletBalance>> = {},
): string {
  const isCoinMargined = ({ name = '', unit }: DerivativesWalletBalance) => {
    const base = parseDerivativesSymbol(normalizeDerivativesWalletSymbol(name))?.parts.currencies
      .base;
    return base !== undefined && getCommonAssetName(base) === getCommonAssetName(unit);
  };
  return Object.values(balances)
    .filter(isCoinMargined)
    .reduce((sum, { cash_value = 0 }) => sum.plus(cash_value), new Decimal(0))
    .toFixed();
}
