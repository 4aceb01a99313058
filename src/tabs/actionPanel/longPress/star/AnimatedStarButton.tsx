/*
 * Draws the watchlist star: an outline icon while inactive, a gradient star laid over the same
 * circle while active. A star that becomes active in view mounts `BouncingStar`, which plays the
 * bounce and the burst through its mount effect. Unstarring unmounts it, so the next star plays
 * them again.
 */
import { Star } from '@frontend/design-system-icons';
import { ListItem } from '@frontend/design-system-ui-kit-mobile';
import { useEffect, useState } from 'react';
import { StyleSheet, View } from 'react-native';
import Animated, {
  useAnimatedStyle,
  useSharedValue,
  withSequence,
  withSpring,
  withTiming,
} from 'react-native-reanimated';
import { BOUNCE, ICON_CONTAINER_SIZE } from './burst';
import { StarBurst } from './StarBurst';
import { GradientActiveStar } from './stars';

const START_SCALE = 0.6;
const PEAK_SCALE = 1.25;

/**
 * Leaves the circle in place but empty, so that the outline doesn't show behind the gradient star.
 */
const NoIcon = () => null;

function BouncingStar() {
  const scale = useSharedValue(START_SCALE);
  useEffect(() => {
    // Clamping stops the spring at 1.25 in place of letting it swing around that value, and the
    // short timing then settles the star at its normal size.
    scale.set(
      withSequence(
        withSpring(PEAK_SCALE, { ...BOUNCE.initialSpring, overshootClamping: true }),
        withTiming(1, BOUNCE.finalTiming),
      ),
    );
  }, [scale]);
  return (
    <>
      <StarBurst />
      <Animated.View style={useAnimatedStyle(() => ({ transform: [{ scale: scale.get() }] }))}>
        <GradientActiveStar />
      </Animated.View>
    </>
  );
}

/** Celebrates only a star that is set while it shows. */
export function AnimatedStarButton({ active }: { active: boolean }) {
  // False for an asset that is a favourite on first render, which therefore gets the still star.
  // Once true it stays true.
  const [wasInactive, setWasInactive] = useState(!active);
  // State is set while rendering, which React allows under a condition; `wasInactive` makes that
  // condition fail on the next pass and so prevents a loop.
  if (!active && !wasInactive) setWasInactive(true);
  return (
    <View style={styles.centred}>
      <ListItem.CircleIcon icon={active ? NoIcon : Star} tone="neutral" />
      {active && (
        <View style={[styles.centred, styles.star]}>
          {wasInactive ? <BouncingStar /> : <GradientActiveStar />}
        </View>
      )}
    </View>
  );
}

const styles = StyleSheet.create({
  centred: { alignItems: 'center', justifyContent: 'center' },
  star: { position: 'absolute', width: ICON_CONTAINER_SIZE, height: ICON_CONTAINER_SIZE },
});
