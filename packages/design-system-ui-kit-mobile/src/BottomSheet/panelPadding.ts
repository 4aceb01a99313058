import { Foundation } from '@frontend/design-system-core';

/** Below a panel's content, with or without the device's home bar. */
export const panelBottomPadding = (bottomInset: number): number =>
  bottomInset ? bottomInset + Foundation.spacing[5] : Foundation.spacing[8];
