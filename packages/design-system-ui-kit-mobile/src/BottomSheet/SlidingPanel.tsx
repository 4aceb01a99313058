/*
 * Slides a sheet in from the lower edge on mount and out again on dismissal, whether that comes
 * from the ref, the surrounding ModalFrame, a drag or the content through FloatingPanelContext.
 * All of these end in one dismiss function, which calls onDismissed only after the slide. Two
 * shared values place the sheet: hidden, as a share of its height, and dragged, as the finger's
 * distance. The owner is expected to unmount the panel in onDismissed, or to return false to get
 * it back.
 */
import { Foundation } from '@frontend/design-system-core';
import { type ReactNode, type Ref, useEffect, useImperativeHandle, useRef } from 'react';
import { StyleSheet, useWindowDimensions, View } from 'react-native';
import { Gesture } from 'react-native-gesture-handler';
import Animated, {
  Easing,
  useAnimatedStyle,
  useSharedValue,
  withTiming,
} from 'react-native-reanimated';
import { scheduleOnRN } from 'react-native-worklets';
import { BACKDROP_COLOR, ModalFrame } from '../Overlay';
import { useKeyboardController } from '../Screen/keyboard';
import { AboveKeyboard } from '../Screen/keyboardRoom';
import { useInsets } from '../Screen/safeArea';
import { useTakesBottom } from '../Screen/takenBottom';
import { useBottomSheetBackgroundColor } from '../Screen/useScreenBackgroundColor';
import { FloatingPanelContext } from './FloatingPanelContext';
import { BottomSheetContext } from './sheetContext';

export interface PanelHandle {
  /** Settles once the sheet is gone. */
  dismiss: () => Promise<void>;
}

export interface SlidingPanelProps {
  accessibilityLabel?: string;
  /** False: only `dismiss` of the ref closes the sheet. */
  dismissible?: boolean;
  /** Stands free of the screen's edges. */
  floating?: boolean;
  /** After the sheet has slid away. It comes back on `false`, which says that it has to stay. */
  onDismissed?: () => unknown;
  ref?: Ref<PanelHandle>;
  children?: ReactNode;
}

const SLIDE = { duration: 260, easing: Easing.out(Easing.cubic) };
/**
 * Either limit is enough: a drag of 40 at a velocity of 900 closes the sheet, one of 60 at 300
 * slides back.
 */
const ENOUGH_DISTANCE = 96;
const ENOUGH_VELOCITY = 800;

/** A sheet that slides in from below, and out again when it is dismissed or dragged down. */
export function SlidingPanel({
  accessibilityLabel,
  dismissible = true,
  floating = false,
  onDismissed,
  ref,
  children,
}: SlidingPanelProps) {
  const window = useWindowDimensions();
  const insets = useInsets();
  const keyboard = useKeyboardController();
  const backgroundColor = useBottomSheetBackgroundColor();
  const onLayout = useTakesBottom();
  // Shrinks as the keyboard rises, so that the sheet's upper end stays below the top inset with
  // some room to spare.
  const maxHeight = window.height - insets.top - keyboard.keyboardHeight - Foundation.spacing[8];
  /** The share of the sheet's height that is below the screen's edge. */
  const hidden = useSharedValue(1);
  const dragged = useSharedValue(0);
  // The dismissal under way. Further calls get the same promise, so a second press during the
  // slide doesn't call onDismissed twice.
  const closing = useRef<Promise<void>>(undefined);

  // hidden starts at 1, so the sheet is first laid out below the edge and then slides up.
  useEffect(() => {
    hidden.set(withTiming(0, SLIDE));
  }, [hidden]);

  const dismiss = () => {
    closing.current ??= new Promise<void>((resolve) => {
      const finish = () => {
        // Only a strict false brings the sheet back; a handler that returns nothing lets it go.
        if (onDismissed?.() === false) {
          // Without this, each later dismissal would get the settled promise and the sheet could
          // not be closed any more.
          closing.current = undefined;
          dragged.set(0);
          hidden.set(withTiming(0, SLIDE));
        }
        // Also reached when the sheet has to stay, so nobody who awaits dismiss is left hanging.
        resolve();
      };
      // The animation's callback runs on the UI thread, so finish is sent back to the JavaScript
      // thread, where onDismissed and the ref live.
      hidden.set(withTiming(1, SLIDE, () => scheduleOnRN(finish)));
    });
    return closing.current;
  };
  // Renewed on each render, so the ref's dismiss calls the current onDismissed.
  useImperativeHandle(ref, () => ({ dismiss }));

  const gesture = Gesture.Pan()
    .enabled(dismissible)
    .activeOffsetY(4)
    .onUpdate(({ translationY }) => dragged.set(Math.max(0, translationY)))
    .onEnd(({ translationY, velocityY }, isLifted) => {
      const isEnough = translationY > ENOUGH_DISTANCE || velocityY > ENOUGH_VELOCITY;
      // A drag that the system takes away, as for a call, closes nothing.
      if (isLifted && isEnough) scheduleOnRN(dismiss);
      else dragged.set(withTiming(0, SLIDE));
    });

  // The two shifts add up: a sheet let go at 120 slides out from there instead of jumping back
  // first.
  const sheetMotion = useAnimatedStyle(() => ({
    transform: [{ translateY: dragged.get() }, { translateY: `${hidden.get() * 100}%` }],
  }));
  // Follows hidden alone, so the backdrop keeps its strength during a drag and fades only with the
  // slide.
  const backdropMotion = useAnimatedStyle(() => ({ opacity: 1 - hidden.get() }));

  // When the customer may not dismiss the sheet, the frame gets a handler that does nothing and
  // the gesture is off, but the ref still closes it.
  return (
    <ModalFrame
      accessibilityLabel={accessibilityLabel}
      hasBackdrop={false}
      onDismiss={dismissible ? dismiss : () => undefined}
    >
      <Animated.View style={[StyleSheet.absoluteFill, styles.backdrop, backdropMotion]} />
      <View style={[styles.lowerEnd, floating && floatingMargins(insets.bottom)]}>
        <AboveKeyboard keyboard={keyboard}>
          <Animated.View
            onLayout={onLayout}
            style={[
              styles.sheet,
              { backgroundColor, maxHeight },
              floating && styles.rounded,
              sheetMotion,
            ]}
          >
            <FloatingPanelContext value={{ dismiss, gesture }}>
              <BottomSheetContext value={true}>{children}</BottomSheetContext>
            </FloatingPanelContext>
          </Animated.View>
        </AboveKeyboard>
      </View>
    </ModalFrame>
  );
}

const floatingMargins = (bottomInset: number) => ({
  paddingHorizontal: Foundation.spacing[3],
  paddingBottom: bottomInset + Foundation.spacing[3],
});

const radius = Foundation.borderRadius[7];

/**
 * The pointerEvents of backdrop and lowerEnd let presses beside the sheet through to what lies
 * beneath them.
 */
const styles = StyleSheet.create({
  backdrop: { backgroundColor: BACKDROP_COLOR, pointerEvents: 'none' },
  lowerEnd: {
    position: 'absolute',
    right: 0,
    bottom: 0,
    left: 0,
    pointerEvents: 'box-none',
  },
  sheet: {
    alignSelf: 'center',
    overflow: 'hidden',
    width: '100%',
    maxWidth: 560,
    borderTopLeftRadius: radius,
    borderTopRightRadius: radius,
    borderCurve: 'continuous',
  },
  rounded: { borderBottomLeftRadius: radius, borderBottomRightRadius: radius },
});
