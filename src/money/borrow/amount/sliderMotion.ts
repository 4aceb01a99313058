/** Where a drag stands, and which ends it has just touched. */
export interface SliderMotion {
  /** The share of the track that is filled. */
  progress: number;
  startProgress: number;
  hasTriggeredMinHaptic: boolean;
  hasTriggeredMaxHaptic: boolean;
}

export function startMotion(progress: number): SliderMotion {
  'worklet';
  return {
    progress,
    startProgress: progress,
    hasTriggeredMinHaptic: progress <= 0,
    hasTriggeredMaxHaptic: progress >= 1,
  };
}

/** Upwards is negative, and fills the track. An end is felt once, until the other or the middle. */
export function moveBy(motion: SliderMotion, translationY: number, trackHeight: number) {
  'worklet';
  const moved = motion.startProgress - translationY / Math.max(1, trackHeight);
  const progress = Math.min(1, Math.max(0, moved));
  const next = {
    ...motion,
    progress,
    hasTriggeredMinHaptic: progress === 0,
    hasTriggeredMaxHaptic: progress === 1,
  };
  const hasReachedEnd =
    (next.hasTriggeredMinHaptic && !motion.hasTriggeredMinHaptic) ||
    (next.hasTriggeredMaxHaptic && !motion.hasTriggeredMaxHaptic);
  return { next, hasReachedEnd };
}
