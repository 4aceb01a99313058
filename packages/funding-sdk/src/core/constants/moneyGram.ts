export const MoneyGramServiceOptionCode = { WILL_CALL: 'WILL_CALL' } as const;
export type MoneyGramServiceOptionCode =
  (typeof MoneyGramServiceOptionCode)[keyof typeof MoneyGramServiceOptionCode];

export const MoneyGramFundingMethod = { CASH_PICKUP_USD: 'CASH_PICKUP_USD' } as const;
export type MoneyGramFundingMethod =
  (typeof MoneyGramFundingMethod)[keyof typeof MoneyGramFundingMethod];

export const MoneyGramTransferDirection = { SEND: 'SEND' } as const;
export type MoneyGramTransferDirection =
  (typeof MoneyGramTransferDirection)[keyof typeof MoneyGramTransferDirection];

/** How long a quote can be used. */
export const MONEYGRAM_QUOTE_EXPIRY_TIME_MS = 1_800_000;
/** Of a rate that comes without an expiry. */
export const MONEYGRAM_FX_RATE_STALE_TIME_MS = 300_000;

/** The countries in which its agents hand out cash from an account here, by MoneyGram's codes. */
export const MONEYGRAM_COUNTRY_CODES: Readonly<Record<string, string>> = {
  AR: 'ARG',
  BR: 'BRA',
  CO: 'COL',
  MX: 'MEX',
  US: 'USA',
};
