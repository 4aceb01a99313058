import { Foundation, useIsDense } from '@frontend/design-system-core';

/** Above and below a control's text. In a low window, under a mouse, 48 points are high enough. */
export const useControlPadding = (padding: number): number =>
  useIsDense() ? Math.min(padding, Foundation.spacing[4]) : padding;
