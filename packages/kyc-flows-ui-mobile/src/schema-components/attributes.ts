import type { SpacingProps } from '@frontend/design-system-core';
import type { GroupPosition } from '@frontend/design-system-ui-kit-mobile';

/** A node's other attributes are the server's, and must not reach a native view. */
export const pickSpacing = (props: SpacingProps): SpacingProps =>
  Object.fromEntries(Object.entries(props).filter(([name]) => name.startsWith('spacing')));

export function getGroupPosition(index: number, list: readonly unknown[]): GroupPosition {
  if (list.length === 1) return 'single';
  if (index === 0) return 'first';
  return index === list.length - 1 ? 'last' : 'middle';
}

/** Components are found by their roles and names, so they carry no identifier of their own. */
export const addTestID = (_id: string, ..._details: unknown[]): undefined => undefined;
