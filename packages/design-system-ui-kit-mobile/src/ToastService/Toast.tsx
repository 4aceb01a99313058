import { Foundation } from '@frontend/design-system-core';
import { StyleSheet, useWindowDimensions } from 'react-native';
import { Notification, type NotificationProps } from '../Notification';
import { KeyframesView, keyframes } from '../primitives';
import { useKeyboardHeight } from '../Screen/keyboardHeight';
import { useInsets } from '../Screen/safeArea';
import { useTakenBottom } from '../Screen/takenBottom';
import { DEFAULT_OFFSET } from './toastDefaults';

/** How long a toast takes to fade away, in milliseconds. */
export const LEAVING_TIME = 160;

/** Enough for three lines and their title. */
const ROOM_FOR_TOAST = 120;
const HEADER_HEIGHT = 56;

/** Above the main button, the tab bar or the open sheet; below the header where that is too high. */
function usePlace(): { top: number } | { bottom: number } {
  const { top, bottom } = useInsets();
  const { height } = useWindowDimensions();
  const keyboard = Math.max(0, useKeyboardHeight() - bottom);
  const taken = Math.max(bottom, useTakenBottom()) + keyboard + Foundation.spacing[3];
  return taken < height - top - ROOM_FOR_TOAST ? { bottom: taken } : { top: top + HEADER_HEIGHT };
}

/** A notification that floats over the screen. */
export function Toast({ isLeaving, ...props }: NotificationProps & { isLeaving: boolean }) {
  return (
    <KeyframesView
      role="alert"
      style={[styles.toast, usePlace(), arriving, isLeaving && styles.leaving]}
    >
      <Notification {...props} elevation="5" />
    </KeyframesView>
  );
}

const arriving = keyframes({
  animationName: { from: { opacity: 0, transform: [{ translateY: -DEFAULT_OFFSET }] } },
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
