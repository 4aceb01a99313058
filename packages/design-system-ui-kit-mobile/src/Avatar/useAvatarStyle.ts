/*
 * Works out an avatar's box and the type style of its initials. Both follow from one diameter,
 * taken from the size name or from a valid override, so the letters grow and shrink with the
 * circle.
 */
import { readColor, useTheme } from '@frontend/design-system-core';
import type { TextStyle, ViewStyle } from 'react-native';

/** Diameters, in layout points. */
export const AVATAR_SIZE_MAP = { xxl: 116, xl: 72, lg: 56, md: 48, sm: 32, xs: 16 };

export type AvatarSize = keyof typeof AVATAR_SIZE_MAP;

/**
 * Matches the diameters in `AVATAR_SIZE_MAP`; with an override these values are scaled.
 */
const INITIALS: Record<AvatarSize, { fontSize: number; lineHeight: number }> = {
  xxl: { fontSize: 50, lineHeight: 65 },
  xl: { fontSize: 30, lineHeight: 39 },
  lg: { fontSize: 30, lineHeight: 39 },
  md: { fontSize: 24, lineHeight: 31.2 },
  sm: { fontSize: 14, lineHeight: 18.2 },
  xs: { fontSize: 12, lineHeight: 16 },
};

export function useAvatarStyle(size: AvatarSize, sizeOverride?: number) {
  const theme = useTheme();
  const baseDiameter = AVATAR_SIZE_MAP[size];
  // The first check drops undefined, 0 and NaN, the second infinity, the third negative numbers.
  // Any of them would otherwise reach the layout as a width.
  const hasOverride = sizeOverride && Number.isFinite(sizeOverride) && sizeOverride > 0;
  const diameter = hasOverride ? sizeOverride : baseDiameter;
  // 1 without an override; `md` with an override of 72 gives 1.5, so initials of 24 are drawn at
  // 36.
  const scale = diameter / baseDiameter;
  const { fontSize, lineHeight } = INITIALS[size];
  const avatarStyle = {
    width: diameter,
    height: diameter,
    borderRadius: diameter / 2,
    backgroundColor: readColor('avatar', theme, 'background'),
    alignItems: 'center',
    justifyContent: 'center',
  } satisfies ViewStyle;
  const textStyle = {
    color: readColor('avatar', theme, 'foreground'),
    // The family is the bold cut already: with a weight, browsers would embolden it again.
    fontFamily: 'Vorlan Brand',
    letterSpacing: 0,
    textAlign: 'center',
    fontSize: fontSize * scale,
    lineHeight: lineHeight * scale,
  } satisfies TextStyle;
  return { avatarStyle, textStyle };
}
