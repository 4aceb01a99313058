import type { PanelFrameProps } from './PanelFrame';

/** The phone presents the panel's route as a sheet by itself. */
export const PanelFrame = ({ children }: PanelFrameProps) => children;
