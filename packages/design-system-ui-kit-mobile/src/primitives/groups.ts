/** The place of a surface in a joined stack or row. */
export type GroupPosition = 'first' | 'middle' | 'last' | 'single';

export function assignGroupPositions(count: number): GroupPosition[] {
  if (count === 1) return ['single'];
  return Array.from({ length: count }, (_, index) => {
    if (index === 0) return 'first';
    return index === count - 1 ? 'last' : 'middle';
  });
}

export type CornerStyle =
  | { borderRadius: number }
  | {
      borderTopStartRadius: number;
      borderTopEndRadius: number;
      borderBottomStartRadius: number;
      borderBottomEndRadius: number;
    };

/**
 * The corners of a surface in a column (`vertical`), a row (`horizontal`) or a grid (both):
 * only the outer corners of the whole group take the `outer` radius.
 */
export function groupedCorners({
  vertical = 'single',
  horizontal = 'single',
  outer,
  inner,
}: {
  vertical?: GroupPosition;
  horizontal?: GroupPosition;
  outer: number;
  inner: number;
}): CornerStyle {
  if (vertical === 'single' && horizontal === 'single') return { borderRadius: outer };
  const isEdge = (position: GroupPosition, edge: 'first' | 'last') =>
    position === edge || position === 'single';
  const corner = (top: 'first' | 'last', start: 'first' | 'last') =>
    isEdge(vertical, top) && isEdge(horizontal, start) ? outer : inner;
  return {
    borderTopStartRadius: corner('first', 'first'),
    borderTopEndRadius: corner('first', 'last'),
    borderBottomStartRadius: corner('last', 'first'),
    borderBottomEndRadius: corner('last', 'last'),
  };
}
