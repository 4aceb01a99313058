import { Foundation } from '@frontend/design-system-core';
import { StyleSheet } from 'react-native';
import { NAV_BAR_MIN_HEIGHT } from '../NavBar';
import { Notification, type NotificationProps } from '../Notification';
import { KeyframesView, keyframes } from '../primitives';
import { useInsets } from '../Screen/safeArea';
import { DEFAULT_OFFSET } from './toastDefaults';

/** How long a toast takes to fade away, in milliseconds. */
export const LEAVING_TIME = 160;

/** A notification that floats over the screen. */
export function Toast({ isLeaving, ...props }: NotificationProps & { isLeaving: boolean }) {
  const { top } = useInsets();
  return (
    <KeyframesView
      role="alert"
      style={[
        styles.toast,
        // Below the bar, whose title and way back stay in sight and in reach.
        { top: top + NAV_BAR_MIN_HEIGHT + Foundation.spacing[2] },
        arriving,
        isLeaving && styles.leaving,
      ]}
    >
      <Notification {...props} elevation="5" />
    </KeyframesView>
  );
}

const arriving = keyframes({
  animationName: { from: { opacity: 0, transform: [{ translateY: DEFAULT_OFFSET }] } },
  animationDuration: 220,
  animationTimingFunction: 'ease-out',
  transitionProperty: 'opacity',
  transitionDuration: LEAVING_TIME,
});

const styles = StyleSheet.create({
  toast: {
    position: 'absolute',
    right: Foundation.spacing[5],
    left: Foundation.spacing[5],
    alignSelf: 'center',
    maxWidth: 560,
    marginHorizontal: 'auto',
  },
  leaving: { opacity: 0, pointerEvents: 'none' },
});
