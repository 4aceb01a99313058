/** The letters and signs of the app's own languages, for which browsers get a small file. */
export const LATIN =
  'U+0-17F,U+2000-206F,U+20A0-20C0,U+2122,U+2190-2193,U+2212,U+2248,U+2264-2265,U+FFFD';

const brand = '/fonts/Manrope_600SemiBold.latin.woff2';

/** Where a browser gets them, by family. */
export const LATIN_FONTS: Readonly<Record<string, string>> = {
  'Vorlan-Product-400': '/fonts/Inter_400Regular.latin.woff2',
  'Vorlan-Product-500': '/fonts/Inter_500Medium.latin.woff2',
  'Vorlan-Product-600': '/fonts/Inter_600SemiBold.latin.woff2',
  'Vorlan-Brand-600': brand,
  'Vorlan-Brand': brand,
  'Vorlan Brand': brand,
};
