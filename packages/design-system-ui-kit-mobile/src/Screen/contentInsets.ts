import { Foundation, type SpacingStyle } from '@frontend/design-system-core';
import type { Insets } from 'react-native';
import type { EdgeInsets } from 'react-native-safe-area-context';

/** Below the last line of scrolling content. */
const END_SPACING = Foundation.spacing[7];

interface Surroundings {
  hasFooter: boolean;
  hasHeader: boolean;
  hasSafeArea?: boolean;
  bottomPadding: boolean;
  navBarHeight: number;
  safeArea: EdgeInsets;
  scrollable: boolean;
  /** The screen's own spacing properties, as paddings. */
  spacing: SpacingStyle;
}

/** A footer keeps clear of the lower safe area by itself. */
export const keepsClearOfBottom = ({
  hasFooter,
  hasSafeArea,
  bottomPadding,
}: Pick<Surroundings, 'bottomPadding' | 'hasFooter' | 'hasSafeArea'>): boolean =>
  bottomPadding && !hasFooter && hasSafeArea !== false;

/** What stays free around a screen's content, in points. */
export function contentInsets(surroundings: Surroundings): Required<Insets> {
  const { hasHeader, hasSafeArea, bottomPadding, navBarHeight, safeArea, scrollable, spacing } =
    surroundings;
  const { paddingTop = 0, paddingBottom = 0, paddingLeft = 0, paddingRight = 0 } = spacing;
  const statusBar = hasSafeArea ? safeArea.top : 0;
  const homeBar = keepsClearOfBottom(surroundings) ? safeArea.bottom : 0;
  return {
    top: paddingTop + (hasHeader ? navBarHeight : statusBar),
    bottom: paddingBottom + homeBar + (scrollable && bottomPadding ? END_SPACING : 0),
    left: paddingLeft,
    right: paddingRight,
  };
}
