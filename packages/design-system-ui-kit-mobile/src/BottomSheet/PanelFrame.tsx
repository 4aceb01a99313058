import type { ReactNode } from 'react';

/** Phones present the panel's route as a sheet by themselves. */
export const PanelFrame = ({ children }: { accessibilityLabel?: string; children: ReactNode }) =>
  children;
