/** European countries whose customers go straight to a deposit of their own currency. */
export const REST_OF_EUROPE_FIAT_FUNDING_METHOD_COUNTRIES: ReadonlySet<string> = new Set([
  ...'AD AT BE BG CY DE EE ES FI FR GR HR IE IT LT LU LV MC ME MT NL PT SI SK SM VA XK'.split(' '),
  ...'CH GG IM JE LI PL'.split(' '),
]);

/** Countries in which the funding flow picks the currency and the usual way to pay in by itself. */
export const AUTO_SELECT_FIAT_FUNDING_METHOD_COUNTRIES: ReadonlySet<string> = new Set(
  'AR AU BR CA CO GB JP MX US'.split(' '),
);

export const EU_COUNTRIES: ReadonlySet<string> = new Set(
  'AT BE BG HR CY CZ DK EE FI FR DE GR HU IE IT LV LT LU MT NL PL PT RO SK SI ES SE'.split(' '),
);

export const EEA_COUNTRIES: ReadonlySet<string> = new Set([...EU_COUNTRIES, 'IS', 'LI', 'NO']);
