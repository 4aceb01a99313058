import { truncateToDesiredDecimals } from '../spotFunding';

const AMOUNTS = [100, 50, 20];

/** The largest first. */
export const KEYBOARD_OPTIONS: Readonly<Record<string, readonly number[]>> = {
  USD: AMOUNTS,
  EUR: AMOUNTS,
  CHF: AMOUNTS,
  USDT: AMOUNTS,
  USDC: AMOUNTS,
};

export const getOptionsAmounts = (currency: string): readonly number[] | undefined =>
  Object.hasOwn(KEYBOARD_OPTIONS, currency) ? KEYBOARD_OPTIONS[currency] : undefined;

export interface QuickAmount {
  label: string;
  value: number;
}

interface QuickAmountSource {
  currency: string;
  /** Missing while no way to pay is chosen. */
  method?: { available?: number };
  displayDecimals: number;
  maxLabel: string;
  format: (amount: number) => string;
}

/** Round sums, after all there is; nothing for a currency that has none. */
export function buildQuickAmounts(source: QuickAmountSource): QuickAmount[] | undefined {
  const amounts = getOptionsAmounts(source.currency);
  if (!amounts) return undefined;
  const { method, displayDecimals, maxLabel, format } = source;
  const options = amounts.map((value) => ({ label: format(value), value }));
  if (!method) return options;
  const all = truncateToDesiredDecimals(method.available, displayDecimals) || 0;
  return [{ label: maxLabel, value: all }, ...options];
}
