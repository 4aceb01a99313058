export interface RowMeasures {
  count: number;
  rowWidth: number;
  gap: number;
  padding: number;
  pageWidth?: number;
}

/** How wide the pages are, and at which distance from the row's start each is in place. */
export function layOutPages({
  count,
  rowWidth,
  gap,
  padding,
  pageWidth = Math.max(0, rowWidth - 2 * padding),
}: RowMeasures) {
  const stride = pageWidth + gap;
  // Where two pages fit side by side, the last would never get a place of its own without more room.
  const areNarrow = stride + pageWidth + 2 * padding <= rowWidth;
  const endRoom = areNarrow ? rowWidth - 2 * padding - pageWidth : 0;
  const maxOffset = Math.max(0, 2 * padding + count * stride - gap + endRoom - rowWidth);
  const snapOffsets = Array.from({ length: count }, (_, page) =>
    Math.min(page * stride, maxOffset),
  );
  return { pageWidth, endRoom, maxOffset, snapOffsets };
}

/** The page in view, as a fraction between two pages while the row moves. */
export function pagePosition(offset: number, snapOffsets: readonly number[]): number {
  'worklet';
  // In a row that has no width yet, every page starts at 0.
  if (offset <= 0) return 0;
  const next = snapOffsets.findIndex((snapOffset) => snapOffset > offset);
  if (next === -1) return snapOffsets.length - 1;
  const [from, to] = [snapOffsets[next - 1], snapOffsets[next]];
  if (from === undefined || to === undefined) return 0;
  return next - 1 + (offset - from) / (to - from);
}
