/** European countries outside the EEA, whose customers go straight to a deposit of their currency. */
export const REST_OF_EUROPE_FIAT_FUNDING_METHOD_COUNTRIES: ReadonlySet<string> = new Set(
  'AD CH GG IM JE MC ME SM VA XK'.split(' '),
);

/** Countries with one usual way to pay in, which the funding flow picks by itself. */
export const AUTO_SELECT_FIAT_FUNDING_METHOD_COUNTRIES: ReadonlySet<string> = new Set(
  'AU CA GB US'.split(' '),
);

export const EU_COUNTRIES: ReadonlySet<string> = new Set(
  'AT BE BG HR CY CZ DK EE FI FR DE GR HU IE IT LV LT LU MT NL PL PT RO SK SI ES SE'.split(' '),
);

export const EEA_COUNTRIES: ReadonlySet<string> = new Set([...EU_COUNTRIES, 'IS', 'LI', 'NO']);
