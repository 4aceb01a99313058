/*
 * Chooses a banner's background and the type and colour of its two texts from the current theme.
 * The themes `light` and `dark` use general text colours, the others the banner's own tokens.
 */
import {
  type ColorThemeName,
  isPro,
  readColor,
  type TextType,
  useCoreColors,
  useTheme,
} from '@frontend/design-system-core';

/**
 * Names a key of `colors` in the hook below. A theme without an entry gets no background colour.
 */
const GROUNDS: Partial<Record<ColorThemeName, 'container' | 'grey' | 'purple' | 'white'>> = {
  light: 'white',
  dark: 'grey',
  'trade-light': 'purple',
  'trade-dark': 'container',
  'trade-fe-light': 'purple',
  'trade-fe-dark': 'container',
  'bixo-light': 'white',
  'bixo-dark': 'container',
  'ascendo-light': 'container',
  'ascendo-dark': 'container',
  'pro-fe-dark': 'container',
  'pro-fe-light': 'container',
};

export function useBannerBackgroundStyle(): { backgroundColor: string | undefined } {
  const theme = useTheme();
  const { grey, purple, white } = useCoreColors();
  const colors = {
    container: readColor('container', theme, 'DEFAULT'),
    grey: grey[1100],
    purple: purple['opacity-8'],
    white: white.pure,
  };
  const ground = GROUNDS[theme];
  return { backgroundColor: ground && colors[ground] };
}

interface BannerTextStyle {
  type: TextType;
  color: string;
}

/**
 * Decides for both text hooks, so title and description take their colours from the same source.
 */
const hasBannerTokens = (theme: ColorThemeName) => theme !== 'light' && theme !== 'dark';

/**
 * `isPro` changes the type only in `light` and `dark`; elsewhere the title is `label1`.
 */
export function useBannerTitleStyle(): BannerTextStyle {
  const theme = useTheme();
  return hasBannerTokens(theme)
    ? { type: 'label1', color: readColor('banner', theme, 'content-title') }
    : { type: isPro ? 'caption1' : 'label1', color: readColor('TYPE&ICONS', theme, 'primary') };
}

/**
 * One step smaller in `light` and `dark`, `body3` instead of `body2`, whatever `isPro` says.
 */
export function useBannerDescriptionStyle(): BannerTextStyle {
  const theme = useTheme();
  return hasBannerTokens(theme)
    ? { type: 'body2', color: readColor('banner', theme, 'content-description') }
    : { type: 'body3', color: readColor('TYPE&ICONS', theme, 'neutral') };
}
