/** The letters and signs of the app's own languages, for which browsers get a small file. */
export const LATIN =
  'U+0-17F,U+2000-206F,U+20A0-20C0,U+2122,U+2190-2193,U+2212,U+2248,U+2264-2265,U+FFFD';
