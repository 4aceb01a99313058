import { createContext, type ReactNode, use } from 'react';
import { View } from 'react-native';
import { GestureDetector, type PanGesture } from 'react-native-gesture-handler';
import { DragHandle } from './DragHandle';

export interface FloatingPanel {
  /** Slides the panel away; settles once it is gone. */
  dismiss: () => Promise<void>;
  /** Moves the panel with the finger. */
  gesture: PanGesture;
}

/** The floating panel around a component; absent elsewhere. */
export const FloatingPanelContext = createContext<FloatingPanel | undefined>(undefined);
export const useFloatingPanel = (): FloatingPanel | undefined => use(FloatingPanelContext);

/** The part of a panel by which it can be dragged down: a bar, unless given something else. */
export function FloatingPanelPanHandle({ children = <DragHandle /> }: { children?: ReactNode }) {
  const panel = useFloatingPanel();
  const handle = <View>{children}</View>;
  if (!panel) return handle;
  return (
    <GestureDetector gesture={panel.gesture} touchAction="pan-x">
      {handle}
    </GestureDetector>
  );
}
