/*
 * Turns a size, an emphasis and a tone into the colours and measures of a button by building token
 * names and reading them from the design system. Colours depend on the theme, the other values on
 * the size.
 */
import {
  type ButtonSize,
  buttonFonts,
  type ColorThemeName,
  type Emphasis,
  readColor,
  readPoints,
  type TextType,
  type Tone,
  toneColorKey,
  useTheme,
} from '@frontend/design-system-core';
import { useControlPadding } from '../primitives';

interface ButtonLook {
  size: ButtonSize;
  emphasis: Emphasis;
  tone: Tone;
}

export function useButtonStyle({ size, emphasis, tone }: ButtonLook) {
  const theme: ColorThemeName = useTheme();
  const key = toneColorKey(tone);
  const textType: TextType = buttonFonts[size].horizontal;
  // Surface and content share one key: for a key `k` and the emphasis `high` they read `k-high`
  // and `content-k-high`. Measures are read by size, such as `lg/gap`.
  return {
    backgroundColor: readColor('button', theme, `${key}-${emphasis}`),
    contentColor: readColor('button', theme, `content-${key}-${emphasis}`),
    borderRadius: readPoints('button', 'shape', size),
    gap: readPoints('button', 'spacing', `${size}/gap`),
    iconSize: readPoints('button', 'spacing', `${size}/icon-size`),
    paddingHorizontal: readPoints('button', 'spacing', `${size}/horizontal`),
    paddingVertical: useControlPadding(readPoints('button', 'spacing', `${size}/vertical`)),
    textType,
  };
}
