import { loadAsync, useFonts } from 'expo-font';

// The files are written by scripts/prepareFonts.ts.
const brandFont = require('./fonts/Manrope_600SemiBold.ttf');

// Named as `fontFamilyName` names them, beside the plain names that some screens write themselves.
const firstFonts = {
  'Vorlan-Product-400': require('./fonts/Inter_400Regular.ttf'),
  'Vorlan-Product-500': require('./fonts/Inter_500Medium.ttf'),
  'Vorlan-Product-600': require('./fonts/Inter_600SemiBold.ttf'),
  'Vorlan-Brand-600': brandFont,
  'Vorlan-Brand': brandFont,
  'Vorlan Brand': brandFont,
};

const laterFonts = {
  'Vorlan-Mono-400': require('./fonts/JetBrainsMono_400Regular.ttf'),
  'Vorlan-Mono-600': require('./fonts/JetBrainsMono_600SemiBold.ttf'),
};

/** Lets the fonts arrive while the app starts. A failure is left to the hook, which tries again. */
export const preloadDesignSystemFonts = () => void loadAsync(firstFonts).catch(() => undefined);

/** True once screens can be drawn: in the app's fonts, or the system's if loading failed. */
export function useDesignSystemFonts(): boolean {
  const [areLoaded, error] = useFonts(firstFonts);
  useFonts(laterFonts);
  return areLoaded || error !== null;
}
