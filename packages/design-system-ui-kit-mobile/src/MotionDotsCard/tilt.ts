import type { DotsConfiguration } from './dotBands';

const GRAVITY = 9.81;
const CLAMP = 1;
const SMOOTHING = 0.12;
const STATIC_FALLBACK_OPACITY_MULTIPLIER = 0.7;
const PERSPECTIVE = 800;
/** In degrees, at a tilt of 1. */
const maxTiltTransform = 6;

/** How far the phone leans along each axis, from -1 to 1. */
export interface Tilt {
  smoothedX: number;
  smoothedY: number;
}

/** Moves a tilt a little towards a reading of the gravity sensor, so that no tremor shows. */
export function smoothTilt(previous: number, reading: number): number {
  'worklet';
  const clamped = Math.min(Math.max(reading / GRAVITY, -CLAMP), CLAMP);
  return previous + (clamped - previous) * SMOOTHING;
}

export function dotOpacity(
  { smoothedX, smoothedY }: Tilt,
  { ambientOpacity, maxOpacity }: DotsConfiguration,
  shouldUseStaticFallback: boolean,
): number {
  'worklet';
  if (shouldUseStaticFallback) {
    return Math.max(ambientOpacity, Math.min(1, maxOpacity * STATIC_FALLBACK_OPACITY_MULTIPLIER));
  }
  return (
    ambientOpacity +
    Math.min(1, Math.hypot(smoothedX, smoothedY) / CLAMP) * (maxOpacity - ambientOpacity)
  );
}

export function cardTransform({ smoothedX, smoothedY }: Tilt) {
  'worklet';
  return [
    { perspective: PERSPECTIVE },
    { rotateX: `${-smoothedY * maxTiltTransform}deg` },
    { rotateY: `${smoothedX * maxTiltTransform}deg` },
  ];
}
