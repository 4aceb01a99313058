/** The currency in which customers of a country see values at first; elsewhere US dollars. */
export type QuotesByCountry = Record<string, string>;

const COUNTRIES_BY_QUOTE = {
  AUD: ['AU'],
  CAD: ['CA'],
  CHF: ['CH', 'LI'],
  EUR: [
    ...['AD', 'AT', 'BE', 'BG', 'CY', 'DE', 'EE', 'ES', 'FI', 'FR', 'GR', 'HR', 'IE', 'IT', 'LT'],
    ...['LU', 'LV', 'MC', 'ME', 'MT', 'NL', 'PT', 'SI', 'SK', 'SM', 'VA', 'XK'],
  ],
  GBP: ['GB', 'GG', 'IM', 'JE'],
  JPY: ['JP'],
  USD: ['US'],
};

export const DEFAULT_QUOTES: QuotesByCountry = Object.fromEntries(
  Object.entries(COUNTRIES_BY_QUOTE).flatMap(([quote, countries]) =>
    countries.map((country) => [country, quote]),
  ),
);
