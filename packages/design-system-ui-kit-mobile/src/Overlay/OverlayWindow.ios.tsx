import { StyleSheet } from 'react-native';
import { GestureHandlerRootView } from 'react-native-gesture-handler';
import { FullWindowOverlay } from 'react-native-screens';
import type { OverlayWindowProps } from './OverlayWindow';
import { LEAVE_SCREENS_IN_REACH } from './overlayStore';

/** iOS presents modal screens and panels above the app's root view, which would hide an overlay. */
export const OverlayWindow = ({ layer, children }: OverlayWindowProps) => (
  <FullWindowOverlay
    unstable_accessibilityContainerViewIsModal={!LEAVE_SCREENS_IN_REACH.includes(layer)}
  >
    <GestureHandlerRootView pointerEvents="box-none" style={StyleSheet.absoluteFill}>
      {children}
    </GestureHandlerRootView>
  </FullWindowOverlay>
);
