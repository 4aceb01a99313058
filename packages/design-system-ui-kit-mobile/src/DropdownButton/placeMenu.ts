import type { Box } from '../primitives';

export interface MenuPlace {
  /** From the frame's left edge, in every language. */
  x: number;
  width: number;
  /** Of the edge that faces the anchor. */
  vertical: { top: number } | { bottom: number };
  maxHeight: number;
}

const MIN_WIDTH = 232;
const EDGE_DISTANCE = 12;
const ANCHOR_DISTANCE = 6;

/**
 * Where a menu of the given height stands in its frame: under its anchor, or above if only there
 * is more room, flush with the anchor's outer edge, and never beyond the safe area.
 */
export function placeMenu({
  anchor,
  frame,
  height,
  insets,
}: {
  anchor: Box;
  frame: Box;
  height: number;
  insets: { top: number; bottom: number };
}): MenuPlace {
  const width = Math.min(Math.max(anchor.width, MIN_WIDTH), frame.width - 2 * EDGE_DISTANCE);
  const anchorX = anchor.x - frame.x;
  const isInRightHalf = anchorX + anchor.width / 2 > frame.width / 2;
  const flushX = isInRightHalf ? anchorX + anchor.width - width : anchorX;
  const x = Math.max(EDGE_DISTANCE, Math.min(flushX, frame.width - EDGE_DISTANCE - width));

  const top = anchor.y - frame.y + anchor.height + ANCHOR_DISTANCE;
  const bottom = frame.height - (anchor.y - frame.y) + ANCHOR_DISTANCE;
  const roomBelow = frame.height - top - insets.bottom - EDGE_DISTANCE;
  const roomAbove = frame.height - bottom - insets.top - EDGE_DISTANCE;
  return roomBelow >= height || roomBelow >= roomAbove
    ? { x, width, vertical: { top }, maxHeight: roomBelow }
    : { x, width, vertical: { bottom }, maxHeight: roomAbove };
}
