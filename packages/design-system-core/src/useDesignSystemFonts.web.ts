import { LATIN, LATIN_FONTS, OTHER_LETTERS } from './fonts/latin';

// A browser fetches a font once a text needs it, and holds that text back meanwhile. The Latin
// letters come from small files that public/index.html loads beside the script. For a sign that no font
// of ours may have, such as an emoji, the whole font would be fetched in vain.

const brand = require('./fonts/Manrope_600SemiBold.ttf');

const FONTS = {
  'Vorlan-Product-400': require('./fonts/Inter_400Regular.ttf'),
  'Vorlan-Product-500': require('./fonts/Inter_500Medium.ttf'),
  'Vorlan-Product-600': require('./fonts/Inter_600SemiBold.ttf'),
  'Vorlan-Brand-600': brand,
  'Vorlan-Brand': brand,
  'Vorlan Brand': brand,
  'Vorlan-Mono-400': require('./fonts/JetBrainsMono_400Regular.ttf'),
  'Vorlan-Mono-600': require('./fonts/JetBrainsMono_600SemiBold.ttf'),
};

export function preloadDesignSystemFonts(): void {
  if (typeof FontFace === 'undefined') return;
  for (const [family, whole] of Object.entries(FONTS)) {
    const unicodeRange = LATIN_FONTS[family] ? OTHER_LETTERS : `${LATIN},${OTHER_LETTERS}`;
    document.fonts.add(new FontFace(family, `url("${whole}")`, { display: 'block', unicodeRange }));
  }
}

/** No screen waits for a font. */
export const useDesignSystemFonts = (): boolean => true;
