import type { OverlayProps } from './types';

/** Browsers can mask by no element, but by a gradient with a hard edge. */
export function Overlay({ cropSize, isFinal = false, children }: OverlayProps) {
  const radii = `${cropSize.width / 2}px ${cropSize.height / 2}px`;
  const outside = isFinal ? 'transparent' : 'rgb(0 0 0 / 50%)';
  const maskImage = `radial-gradient(${radii} at center, black 100%, ${outside} 100%)`;
  return (
    <div style={{ position: 'absolute', inset: 0, display: 'flex', maskImage }}>{children}</div>
  );
}
