/** European countries outside the EEA, whose customers go straight to a deposit of their currency. */
export const REST_OF_EUROPE_FIAT_FUNDING_METHOD_COUNTRIES: ReadonlySet<string> = new Set(
  'AD CH GG IM JE MC ME SM VA XK'.split(' '),
);

/** Countries with one usual way to pay in, which the funding flow picks by itself. */
export const AUTO_SELECT_FIAT_FUNDING_METHOD_COUNTRIES: ReadonlySet<string> = new Set(
  'AU CA GB US'.split(' '),
);
