/*
 * Shows a waiting message while the chat status is 'loading' and renders nothing otherwise. The
 * status check sits outside the message component, so each wait mounts that component afresh, and
 * its entrance and message timers start over. Leaving 'loading' unmounts it, which clears the
 * pending timer.
 */
import { Foundation } from '@frontend/design-system-core';
import { useObserved } from '@frontend/hooks';
import { useEffect } from 'react';
import { StyleSheet } from 'react-native';
import Animated, {
  useAnimatedStyle,
  useSharedValue,
  withSpring,
  withTiming,
} from 'react-native-reanimated';
import { ThinkingText } from '../../../components/chat';
import { chatStatus$ } from '../store/chatStore';
import { useTranslation } from '../texts';
import { LOADING_MESSAGES } from './loadingMessages';
import { useLoadingMessages } from './useLoadingMessages';

const DISTANCE = 10;
const FADE = { duration: 300 };
/**
 * Damping 10 is below the critical 2·√(100·0.6) ≈ 15.5, so the row passes its resting place a
 * little before it settles; clamping the overshoot would cut that off.
 */
const RISE = { mass: 0.6, damping: 10, stiffness: 100, overshootClamping: false };

function useEntering() {
  const offset = useSharedValue(DISTANCE);
  const opacity = useSharedValue(0);
  useEffect(() => {
    offset.set(withSpring(0, RISE));
    opacity.set(withTiming(1, FADE));
  }, [offset, opacity]);
  return useAnimatedStyle(() => ({
    opacity: opacity.get(),
    transform: [{ translateY: offset.get() }],
  }));
}

function LoadingMessage() {
  const { t } = useTranslation();
  const entering = useEntering();
  // The hook can stay active, as this component exists only while loading. The fallback covers an
  // index without a message.
  const message = LOADING_MESSAGES[useLoadingMessages(true)] ?? LOADING_MESSAGES[0];
  return (
    <Animated.View style={[styles.row, entering]}>
      <ThinkingText>{t(message)}</ThinkingText>
    </Animated.View>
  );
}

/** Stands where the answer will, until its first words are there. */
export const ChatLoader = () =>
  useObserved(() => chatStatus$.get() === 'loading') ? <LoadingMessage /> : null;

const styles = StyleSheet.create({
  row: { paddingHorizontal: Foundation.spacing[5], paddingVertical: Foundation.spacing[4] },
});
