/*
 * Reads the colours and measures of a row of tabs from the design tokens, by variant and size.
 * Colours follow the theme, measures don't.
 */
import { readColor, readPoints, type TextType, useTheme } from '@frontend/design-system-core';

export type TabVariant = 'on-background' | 'on-container';
export type TabSize = 'sm' | 'md' | 'lg';

export function useTabStyles({ size, variant }: { size: TabSize; variant: TabVariant }) {
  const theme = useTheme();
  // On a background the row is transparent with a border; on a container it is filled, and the
  // undefined borderColor makes Tabs leave the border out.
  const isOnBackground = variant === 'on-background';
  // Medium and large share a font and differ in their measures.
  const textType: TextType = size === 'sm' ? 'label3' : 'label2';
  return {
    backgroundColor: isOnBackground ? 'transparent' : readColor('tabs', theme, 'on-container'),
    borderColor: isOnBackground ? readColor('tabs', theme, 'on-background-border-row') : undefined,
    borderRadius: readPoints('tabs', 'shape', size),
    contentColor: readColor('tabs', theme, `${variant}-content`),
    selectedBackgroundColor: readColor('tabs', theme, `${variant}-selected`),
    selectedContentColor: readColor('tabs', theme, `${variant}-content-selected`),
    gap: readPoints('tabs', 'spacing', `${variant}/${size}/icon-gap`),
    iconSize: readPoints('tabs', 'spacing', `${variant}/${size}/icon-size`),
    paddingHorizontal: readPoints('tabs', 'spacing', `${variant}/${size}/horizontal`),
    paddingVertical: readPoints('tabs', 'spacing', `${variant}/${size}/vertical`),
    textType,
  };
}
