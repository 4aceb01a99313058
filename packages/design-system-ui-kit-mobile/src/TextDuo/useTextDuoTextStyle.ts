/*
 * Works out the two colours of an amount and its currency, and how far the space between them is
 * narrowed.
 */
import {
  getFoundationType,
  readColor,
  type TextType,
  type Tone,
  useTextStyle,
  useTextThemeRaw,
  useTheme,
} from '@frontend/design-system-core';

/** A space in a large type would tear an amount and its currency apart. Other types keep it. */
const SPACE_NARROWING: Partial<Record<TextType, number>> = {
  heroNumber: -7,
  heading1: -6,
  editorial1: -6,
  heading2: -4,
  editorial2: -4,
  labelMono1: -4,
  heading3: -3,
  editorial3: -3,
  labelMono2: -3,
  heading4: -2,
  editorial4: -2,
  labelMono3: -2,
  heading5: -1,
  heading6: -1,
  editorial5: -1,
  label1: -1,
  value1: -1,
};

export function useTextDuoTextStyle({
  tone,
  type,
  secondaryType,
}: {
  tone: Tone;
  type: TextType;
  secondaryType?: TextType;
}) {
  const theme = useTheme();
  const textTheme = useTextThemeRaw();
  const { color, foundationType } = useTextStyle({ tone, type });
  // Only these two tones have a main and a duo shade; any other gives both parts its one text
  // colour.
  const hasShades = tone === 'primary' || tone === 'neutral';
  // The second part's type decides the spacing when given: heading1 alone narrows by 6, but with
  // body2 as secondaryType the result is 0.
  return {
    foundationType,
    letterSpacing: SPACE_NARROWING[secondaryType ?? type] ?? 0,
    primaryTextColor: hasShades ? readColor('text-duo', theme, `content-${tone}-main`) : color,
    secondaryTextColor: hasShades ? readColor('text-duo', theme, `content-${tone}-duo`) : color,
    foundationSecondaryType: secondaryType && getFoundationType(secondaryType, textTheme),
  };
}
