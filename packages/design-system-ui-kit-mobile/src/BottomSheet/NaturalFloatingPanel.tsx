import type { ReactNode, Ref } from 'react';
import { ScrollView } from 'react-native';
import { FloatingPanelPanHandle } from './FloatingPanelContext';
import { type PanelHandle, SlidingPanel } from './SlidingPanel';

export interface NaturalFloatingPanelProps {
  /** For content that draws its own `FloatingPanelPanHandle`. */
  noHandle?: boolean;
  /** The content never needs to scroll. */
  nonScrolling?: boolean;
  onDismiss?: () => void;
  ref?: Ref<PanelHandle>;
  children?: ReactNode;
}

/** A panel as high as its content, free of the screen's edges. Its route has a see-through page. */
export const NaturalFloatingPanel = ({
  noHandle = false,
  nonScrolling = false,
  onDismiss,
  ref,
  children,
}: NaturalFloatingPanelProps) => (
  <SlidingPanel floating onDismissed={onDismiss} ref={ref}>
    {!noHandle && <FloatingPanelPanHandle />}
    {nonScrolling ? children : <ScrollView bounces={false}>{children}</ScrollView>}
  </SlidingPanel>
);
