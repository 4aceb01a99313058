import type { ReactNode } from 'react';

/** A modal view keeps the screen reader inside by itself. */
export const BelowOverlays = ({ children }: { children: ReactNode }) => children;
