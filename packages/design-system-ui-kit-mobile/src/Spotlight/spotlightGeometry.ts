import type { Insets } from 'react-native';
import type { Box } from '../primitives';

const MARGIN = 4;
const RADIUS = 16;
const TOOLTIP_DISTANCE = 12;

/** The part of the frame that stays bright: the anchor, and a little around it. */
export const cutOut = (anchor: Box, frame: Box): Box => ({
  x: anchor.x - frame.x - MARGIN,
  y: anchor.y - frame.y - MARGIN,
  width: anchor.width + 2 * MARGIN,
  height: anchor.height + 2 * MARGIN,
});

export function cutOutPath({ x, y, width, height }: Box): string {
  const radius = Math.min(RADIUS, width / 2, height / 2);
  const corner = (across: number, down: number) =>
    `a${radius},${radius} 0 0 1 ${across * radius},${down * radius}`;
  return (
    `M${x + radius},${y}H${x + width - radius}${corner(1, 1)}V${y + height - radius}` +
    `${corner(-1, 1)}H${x + radius}${corner(-1, -1)}V${y + radius}${corner(1, -1)}Z`
  );
}

/** The frame without the cut-out, to be filled by the even-odd rule. */
export const shadePath = (frame: Box, hole: Box): string =>
  `M0,0H${frame.width}V${frame.height}H0Z${cutOutPath(hole)}`;

/** Below the cut-out, else above it, and inside the safe area even if it has to cover the cut-out. */
export function tooltipTop(
  hole: Box,
  height: number,
  frameHeight: number,
  insets: Required<Pick<Insets, 'bottom' | 'top'>>,
): number {
  const lowest = frameHeight - insets.bottom - TOOLTIP_DISTANCE - height;
  const below = hole.y + hole.height + TOOLTIP_DISTANCE;
  const top = below <= lowest ? below : hole.y - TOOLTIP_DISTANCE - height;
  return Math.max(insets.top + TOOLTIP_DISTANCE, Math.min(top, lowest));
}
