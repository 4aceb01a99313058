/*
 * Shows a sheet whose height follows its content and which slides in from below on mounting. Three
 * shared values place it: one holds the height, one the share hidden below the edge, one the
 * distance dragged. Measured content drives the height, a pan gesture drives the drag, and closing
 * runs the hidden share back to 1. The close button, the gesture, the modal frame and the ref
 * handle all end in the same dismissal, which tells the owner only after the slide. Expanding for
 * a following page takes the height away from the content and fades the sheet out.
 */
import { Foundation } from '@frontend/design-system-core';
import { Close } from '@frontend/design-system-icons';
import {
  BACKDROP_COLOR,
  BottomSheetContext,
  FloatingPanelContext,
  FloatingPanelPanHandle,
  IconButton,
  ModalFrame,
  type PanelHandle,
  useBottomSheetBackgroundColor,
  usePanelDismissal,
} from '@frontend/design-system-ui-kit-mobile';
import { type ReactNode, type Ref, useEffect, useImperativeHandle, useRef, useState } from 'react';
import { ScrollView, StyleSheet, useWindowDimensions, View } from 'react-native';
import { Gesture } from 'react-native-gesture-handler';
import Animated, {
  FadeIn,
  useAnimatedStyle,
  useSharedValue,
  withSpring,
  withTiming,
} from 'react-native-reanimated';
import { useSafeAreaFrame, useSafeAreaInsets } from 'react-native-safe-area-context';
import { scheduleOnRN } from 'react-native-worklets';
import {
  CONTENT_EASING,
  getHeightDuration,
  HEIGHT_EASING,
  MAX_DURATION,
  OPACITY_SPRING_CONFIG,
  SPRING_CONFIG,
} from './motion';

export interface AnimatedSheetHandle extends PanelHandle {
  /** Fills the screen and fades, for a page that takes the sheet's place. */
  expand: () => void;
}

export interface AnimatedSheetProps {
  /** What a screen reader calls the sheet. */
  accessibilityLabel?: string;
  closeButtonAccessibilityLabel: string;
  /** The customer closed the sheet, which has slid away. */
  onDismiss?: () => void;
  isVisible?: boolean;
  /** Dims what lies below. */
  showOverlay?: boolean;
  /** How far the sheet stands above the screen's lower edge. */
  bottom?: number;
  backgroundColor?: string;
  ref?: Ref<AnimatedSheetHandle>;
  children?: ReactNode;
}

const SLIDE = { duration: MAX_DURATION, easing: HEIGHT_EASING };
/**
 * In points, and the next one in points per second. Passing either is enough to close.
 */
const ENOUGH_DISTANCE = 96;
const ENOUGH_VELOCITY = 800;
const CONTENT_ENTERING = FadeIn.duration(MAX_DURATION).easing(CONTENT_EASING);

/** The content of a see-through route that moves by itself: a sheet that follows its content's height. */
export function AnimatedSheet({ isVisible = true, ...props }: AnimatedSheetProps) {
  // Turning this false unmounts the sheet at once, without the slide. Showing it again mounts a
  // fresh one that starts hidden, with a height of 0 and no closing under way.
  return isVisible ? <VisibleSheet {...props} /> : null;
}

function VisibleSheet({
  accessibilityLabel,
  closeButtonAccessibilityLabel,
  onDismiss,
  showOverlay = false,
  bottom = 0,
  backgroundColor,
  ref,
  children,
}: Omit<AnimatedSheetProps, 'isVisible'>) {
  const window = useWindowDimensions();
  // Older Androids leave the system's bars out of the window's height.
  const screenHeight = Math.max(window.height, useSafeAreaFrame().height);
  const insets = useSafeAreaInsets();
  const defaultColor = useBottomSheetBackgroundColor();
  const maxHeight = window.height - insets.top - bottom - Foundation.spacing[8];
  const [isExpanding, setIsExpanding] = useState(false);
  // The height last aimed at, already capped. 0 means nothing has been measured yet, which gives
  // the first change the shortest duration. It is a ref because nothing rendered depends on it.
  const contentHeight = useRef(0);
  // Set by the first dismissal and kept, so that a second press or drag during the slide gets the
  // same promise and onDismiss isn't called twice by it.
  const closing = useRef<Promise<void>>(undefined);
  const height = useSharedValue(0);
  /** The share of the sheet's height that is below the screen's edge. */
  const hidden = useSharedValue(1);
  const dragged = useSharedValue(0);

  useEffect(() => {
    hidden.set(withTiming(0, SLIDE));
  }, [hidden]);

  // Whoever leaves by the browser's or the phone's own way back gets no slide.
  usePanelDismissal(() => onDismiss?.());
  const dismiss = () => {
    closing.current ??= new Promise<void>((resolve) => {
      const finish = () => {
        onDismiss?.();
        resolve();
      };
      // The animation's callback runs on the UI thread, while onDismiss and resolve belong to the
      // JavaScript thread, hence the hop.
      hidden.set(withTiming(1, SLIDE, () => scheduleOnRN(finish)));
    });
    return closing.current;
  };
  // The state change starts the fade in sheetMotion and stops followContent from setting the
  // height.
  const expand = () => {
    setIsExpanding(true);
    height.set(withTiming(screenHeight, SLIDE));
  };
  useImperativeHandle(ref, () => ({ dismiss, expand }));

  // With a maxHeight of 700, content growing from 300 to 900 gives 700. Those 400 points would
  // take 800 ms, which is cut to 320. What goes beyond the cap is reached by scrolling.
  function followContent(_: number, measured: number) {
    const next = Math.min(measured, maxHeight);
    const duration = getHeightDuration(contentHeight.current, next);
    contentHeight.current = next;
    if (!isExpanding) height.set(withTiming(next, { duration, easing: HEIGHT_EASING }));
  }

  const gesture = Gesture.Pan()
    .activeOffsetY(4)
    .onUpdate(({ translationY }) => dragged.set(Math.max(0, translationY)))
    .onEnd(({ translationY, velocityY }, isLifted) => {
      // A slow drag of 100 points closes, and so does a flick of 40 points at 900 a second.
      // Exactly 96 points at low speed springs back.
      const isEnough = translationY > ENOUGH_DISTANCE || velocityY > ENOUGH_VELOCITY;
      // A drag that the system takes away, as for a call, closes nothing.
      if (isLifted && isEnough) scheduleOnRN(dismiss);
      else dragged.set(withSpring(0, SPRING_CONFIG));
    });

  // The two translations add up, and the percentage is of the sheet's own height. At 400 points
  // high, half hidden and dragged by 30, it stands 230 lower. A closing drag therefore leaves its
  // offset alone, and the slide goes on from where the finger let go.
  const sheetMotion = useAnimatedStyle(() => ({
    height: height.get(),
    opacity: isExpanding ? withSpring(0, OPACITY_SPRING_CONFIG) : 1,
    transform: [{ translateY: dragged.get() }, { translateY: `${hidden.get() * 100}%` }],
  }));
  // Reads only the hidden share, so the backdrop keeps its strength during a drag and fades with
  // the slide.
  const overlayMotion = useAnimatedStyle(() => ({ opacity: 1 - hidden.get() }));

  return (
    <ModalFrame accessibilityLabel={accessibilityLabel} hasBackdrop={false} onDismiss={dismiss}>
      {showOverlay && (
        <Animated.View style={[StyleSheet.absoluteFill, styles.overlay, overlayMotion]} />
      )}
      <Animated.View
        style={[
          styles.sheet,
          { bottom, backgroundColor: backgroundColor ?? defaultColor },
          sheetMotion,
        ]}
      >
        <FloatingPanelContext value={{ dismiss, gesture }}>
          <BottomSheetContext value={true}>
            <ScrollView
              bounces={false}
              contentContainerStyle={{ paddingBottom: insets.bottom + Foundation.spacing[3] }}
              keyboardShouldPersistTaps="handled"
              onContentSizeChange={followContent}
            >
              <FloatingPanelPanHandle />
              <Animated.View entering={CONTENT_ENTERING}>{children}</Animated.View>
            </ScrollView>
            <View style={styles.close}>
              <IconButton
                accessibilityLabel={closeButtonAccessibilityLabel}
                emphasis="none"
                icon={Close}
                onPress={() => void dismiss()}
              />
            </View>
          </BottomSheetContext>
        </FloatingPanelContext>
      </Animated.View>
    </ModalFrame>
  );
}

const radius = Foundation.borderRadius[7];

const styles = StyleSheet.create({
  overlay: { backgroundColor: BACKDROP_COLOR, pointerEvents: 'none' },
  sheet: {
    position: 'absolute',
    right: 0,
    left: 0,
    overflow: 'hidden',
    width: '100%',
    maxWidth: 560,
    marginHorizontal: 'auto',
    borderTopLeftRadius: radius,
    borderTopRightRadius: radius,
    borderCurve: 'continuous',
  },
  close: { position: 'absolute', top: Foundation.spacing[3], right: Foundation.spacing[3] },
});
