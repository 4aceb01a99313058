/*
 * Sizes and fade timing shared by the tooltip's bubble and the hook that places it.
 */
import { Foundation } from '@frontend/design-system-core';

export const TooltipConstants = {
  topSpacing: Foundation.spacing[3],
  paddingHorizontal: 6,
  padding: Foundation.spacing[2],
  minWidth: 70,
  borderRadius: Foundation.borderRadius[2],
  fadeAnimationConfig: { duration: 250 },
} as const;
