import { DEFAULT_OBSCURE_MASK, useFormattingSettings } from '@frontend/formatting-core';

/** With a currency's sign or code. The "30 AM" of "10:30 AM" is none. */
const AMOUNTS =
  /([$€£¥]\s?)\d[\d.,]*|(?<![\d:])\d[\d.,]*(?=\s(?:(?![AP]M\b)[A-Z][A-Z0-9]{1,9}x?\b|[€£]))/g;

export const hideAmounts = (text: string): string =>
  text.replace(AMOUNTS, (_amount, sign = '') => `${sign}${DEFAULT_OBSCURE_MASK}`);

/** While balances are hidden, messages tell no amount either. The price of an alert is public. */
export function useAmountCensor() {
  if (!useFormattingSettings().hidesOwnAmounts) return undefined;
  return (text: string, scope: string | undefined) =>
    scope === 'price-alerts' ? text : hideAmounts(text);
}
