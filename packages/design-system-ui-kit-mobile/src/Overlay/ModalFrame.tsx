import { NavigationContext } from '@react-navigation/native';
import { type ReactNode, use, useEffect, useEffectEvent, useLayoutEffect, useRef } from 'react';
import { Pressable, StyleSheet, View } from 'react-native';
import { holdPresses, PressShield } from '../Arrival';
import { fadingIn, KeyframesView } from '../primitives';
import { dismissals } from './overlayStore';
import { useDismissRequest } from './useDismissRequest';
import { useFocusTrap } from './useFocusTrap';

export const BACKDROP_COLOR = 'rgba(12, 13, 18, 0.48)';

export interface ModalFrameProps {
  /** What a screen reader calls the dialog. */
  accessibilityLabel?: string;
  /** A press beside the content, the back button or Escape. */
  onDismiss: () => void;
  /** Dims what lies below; a menu leaves it as it is. */
  hasBackdrop?: boolean;
  children: ReactNode;
  testID?: string;
}

/** What a sheet, a dialog or a menu stands in: nothing below it can be reached while it is open. */
export function ModalFrame({
  accessibilityLabel,
  onDismiss,
  hasBackdrop = true,
  children,
  testID,
}: ModalFrameProps) {
  const frame = useRef<View>(null);
  useDismissRequest(onDismiss);
  // A sheet that is a route stays below the next one.
  const isRoute = use(NavigationContext) !== undefined;
  const dismiss = useEffectEvent(onDismiss);
  useEffect(() => (isRoute ? undefined : dismissals.on(() => dismiss())), [isRoute]);
  useFocusTrap(frame);
  useLayoutEffect(() => {
    holdPresses();
    // What it uncovers arrives too.
    return holdPresses;
  }, []);
  return (
    <View
      ref={frame}
      accessibilityLabel={accessibilityLabel}
      accessibilityViewIsModal
      aria-modal
      role="dialog"
      style={StyleSheet.absoluteFill}
      tabIndex={-1}
      testID={testID}
    >
      <KeyframesView style={[StyleSheet.absoluteFill, appearing, hasBackdrop && styles.backdrop]}>
        <Pressable
          accessible={false}
          onPress={onDismiss}
          style={StyleSheet.absoluteFill}
          tabIndex={-1}
          testID="ModalBackdrop"
        />
      </KeyframesView>
      {children}
      <PressShield />
    </View>
  );
}

const appearing = fadingIn(200);

const styles = StyleSheet.create({ backdrop: { backgroundColor: BACKDROP_COLOR } });
