/*
 * Works out the colours and measures of a circle from its size, tone, emphasis and variant. The
 * diameter is not stored anywhere: it follows from the icon size and the padding.
 */
import {
  type ColorThemeName,
  type Emphasis,
  isPro,
  readColor,
  readPoints,
  type Tone,
  toneColorKey,
  useTheme,
} from '@frontend/design-system-core';

/**
 * The keys also define `CircleIconSize`, so a new size needs an entry in each record keyed by it.
 */
const BORDER_WIDTHS = { xxs: 1, xs: 1, sm: 1, md: 1.6, lg: 2, xl: 2.2, xxl: 2.5 };

export type CircleIconSize = keyof typeof BORDER_WIDTHS;
export type CircleIconVariant = 'filled' | 'border';

export interface CircleIconLook {
  size: CircleIconSize;
  tone: Tone;
  emphasis: Emphasis;
  variant: CircleIconVariant;
}

const paddingOf = (size: CircleIconSize) =>
  isPro && size === 'sm' ? 6 : readPoints('icon-circle', 'spacing', `${size}/vertical`);

export function useCircleIconStyles({ size, tone, emphasis, variant }: CircleIconLook) {
  const theme: ColorThemeName = useTheme();
  const key = toneColorKey(tone);
  const color = readColor('icon-circle', theme, `${emphasis}-${key}`);
  const isOutlined = variant === 'border';
  const iconSize = readPoints('icon-circle', 'spacing', `${size}/icon-size`);
  // An outlined circle has no fill, so at high emphasis its content takes the border's colour.
  // With a padding of 6, the height is the icon size plus 12, rounded.
  return {
    backgroundColor: isOutlined ? 'transparent' : color,
    borderColor: isOutlined ? color : undefined,
    borderWidth: isOutlined ? BORDER_WIDTHS[size] : 0,
    borderRadius: readPoints('icon-circle', 'shape', 'DEFAULT'),
    contentColor:
      isOutlined && emphasis === 'high'
        ? color
        : readColor('icon-circle', theme, `content-${emphasis}-${key}`),
    iconSize,
    height: Math.round(iconSize + 2 * paddingOf(size)),
  };
}
