/*
 * Looks up a badge's colours by tone, emphasis and theme, and its measures by size alone.
 */
import {
  type Emphasis,
  readColor,
  readPoints,
  type TextType,
  type Tone,
  toneColorKey,
  useTheme,
} from '@frontend/design-system-core';

export type BadgeSize = 'sm' | 'md' | 'lg';
/** "new" announces something and has colours of its own. */
export type BadgeTone = Tone | 'new';

/**
 * Sets the text style for each size; `Badge` also derives its skeleton's height from it.
 */
const TEXT_TYPES: Record<BadgeSize, TextType> = { sm: 'body4', md: 'body3', lg: 'body2' };

interface BadgeLook {
  emphasis: Emphasis;
  tone: BadgeTone;
  size: BadgeSize;
}

export function useBadgeStyle({ emphasis, tone, size }: BadgeLook) {
  const theme = useTheme();
  // One key names both tokens: the background uses it as it is, the text puts "content-" before
  // it. For "new" it is undefined, so both colours stay undefined and the badge brings its own.
  const key = tone === 'new' ? undefined : (`${toneColorKey(tone)}-${emphasis}` as const);
  return {
    backgroundColor: key && readColor('badge', theme, key),
    textColor: key && readColor('badge', theme, `content-${key}`),
    borderRadius: readPoints('badge', 'shape', size),
    gap: readPoints('badge', 'spacing', `${size}/gap`),
    iconSize: readPoints('badge', 'spacing', `${size}/icon-size`),
    paddingHorizontal: readPoints('badge', 'spacing', `${size}/horizontal`),
    paddingVertical: readPoints('badge', 'spacing', `${size}/vertical`),
    textType: TEXT_TYPES[size],
  };
}
