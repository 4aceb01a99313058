import type { ReactNode } from 'react';

export interface OverlayProps {
  /** Of the circle, in points. */
  cropSize: { width: number; height: number };
  /** Leaves out what lies outside the circle, instead of dimming it. */
  isFinal?: boolean;
  children: ReactNode;
}
