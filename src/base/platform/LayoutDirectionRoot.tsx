import type { ReactNode } from 'react';

/** Phones turn the whole layout by themselves. */
export const LayoutDirectionRoot = ({ children }: { children: ReactNode }) => children;
