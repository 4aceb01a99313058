import { keyframes } from './keyframes';

/** For a `KeyframesView` that fades in as it appears. */
export const fadingIn = (milliseconds: number) =>
  keyframes({ animationName: { from: { opacity: 0 } }, animationDuration: milliseconds });
