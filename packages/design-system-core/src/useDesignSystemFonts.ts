import { Inter_400Regular } from '@expo-google-fonts/inter/400Regular';
import { Inter_500Medium } from '@expo-google-fonts/inter/500Medium';
import { Inter_600SemiBold } from '@expo-google-fonts/inter/600SemiBold';
import { JetBrainsMono_400Regular } from '@expo-google-fonts/jetbrains-mono/400Regular';
import { JetBrainsMono_600SemiBold } from '@expo-google-fonts/jetbrains-mono/600SemiBold';
import { Manrope_600SemiBold } from '@expo-google-fonts/manrope/600SemiBold';
import { useFonts } from 'expo-font';

// Named as `fontFamilyName` names them, beside the plain names that some screens write themselves.
const firstFonts = {
  'Vorlan-Product-400': Inter_400Regular,
  'Vorlan-Product-500': Inter_500Medium,
  'Vorlan-Product-600': Inter_600SemiBold,
  'Vorlan-Brand-600': Manrope_600SemiBold,
  'Vorlan-Brand': Manrope_600SemiBold,
  'Vorlan Brand': Manrope_600SemiBold,
};

const laterFonts = {
  'Vorlan-Mono-400': JetBrainsMono_400Regular,
  'Vorlan-Mono-600': JetBrainsMono_600SemiBold,
};

/** True once screens can be drawn: in the app's fonts, or the system's if loading failed. */
export function useDesignSystemFonts(): boolean {
  const [areLoaded, error] = useFonts(firstFonts);
  useFonts(laterFonts);
  return areLoaded || error !== null;
}
