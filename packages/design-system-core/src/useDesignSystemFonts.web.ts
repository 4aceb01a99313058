import { LATIN, OTHER_LETTERS } from './fonts/latin';

// A browser fetches a font once a text needs it, and holds that text back meanwhile. The Latin
// letters come from small files that public/fonts/latin.js loads beside the app’s script. For a sign that no font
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
  const small = [...document.fonts];
  const unicodeRange = `${LATIN},${OTHER_LETTERS}`;
  for (const [family, whole] of Object.entries(FONTS)) {
    document.fonts.add(new FontFace(family, `url("${whole}")`, { display: 'block', unicodeRange }));
  }
  // Of two that have a letter, the later counts: the whole font only where the small file failed.
  for (const font of small) {
    document.fonts.delete(font);
    document.fonts.add(font);
  }
}

/** No screen waits for a font. */
export const useDesignSystemFonts = (): boolean => true;
