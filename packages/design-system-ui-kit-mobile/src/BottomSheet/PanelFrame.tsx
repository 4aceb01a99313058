import type { SlidingPanelProps } from './SlidingPanel';

export type PanelFrameProps = Pick<
  SlidingPanelProps,
  'accessibilityLabel' | 'children' | 'dismissible'
>;

/** Phones present the panel's route as a sheet by themselves. */
export const PanelFrame = ({ children }: PanelFrameProps) => children;
