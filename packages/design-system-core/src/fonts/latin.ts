/**
 * The letters of the app's own languages, and the signs of its texts and figures, for which browsers
 * get a small file. After a change, run `scripts/prepareFonts.ts`, and change `public/fonts/latin.js`.
 */
export const LATIN =
  'U+0-17F,U+3A3,U+E3F,U+2000-206F,U+20A0-20C0,U+2122,U+2190-2199,U+2212,U+2248,U+2264-2265,U+FFFD';

/** What else the whole fonts are asked for. They have no emoji, and few of the other signs. */
export const OTHER_LETTERS = 'U+180-52F,U+1E00-1FFF';

const brand = '/fonts/Manrope_600SemiBold.latin.woff2';

/** Where a browser gets them, by family. The page itself asks for them, so it lists them too. */
export const LATIN_FONTS: Readonly<Record<string, string>> = {
  'Vorlan-Product-400': '/fonts/Inter_400Regular.latin.woff2',
  'Vorlan-Product-500': '/fonts/Inter_500Medium.latin.woff2',
  'Vorlan-Product-600': '/fonts/Inter_600SemiBold.latin.woff2',
  'Vorlan-Brand-600': brand,
  'Vorlan-Brand': brand,
  'Vorlan Brand': brand,
};
