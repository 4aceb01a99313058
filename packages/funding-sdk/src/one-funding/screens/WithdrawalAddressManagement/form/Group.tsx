/*
 * Gives each element of a block its place in it: `Group` flattens its children, counts the members
 * among them and clones each member with a `position`. Elements that aren't members keep their
 * place in the output but aren't counted, and a disabled group returns its children untouched.
 */
import {
  Children,
  cloneElement,
  isValidElement,
  type JSXElementConstructor,
  type ReactElement,
  type ReactNode,
} from 'react';

export type GroupPosition = 'top' | 'middle' | 'bottom' | 'single';

interface GroupProps {
  /** Without it, every element is a member. */
  allowedComponents?: readonly JSXElementConstructor<never>[];
  children: ReactNode;
  enabled: boolean;
  wrapper?: ReactElement;
}

function getPosition(index: number, count: number): GroupPosition {
  if (index === 0) return count === 1 ? 'single' : 'top';
  return index === count - 1 ? 'bottom' : 'middle';
}

/** Tells each member its `position`, so that they can be drawn as one block. */
export function Group({ allowedComponents, children, enabled, wrapper }: GroupProps): ReactNode {
  if (!enabled) return children;
  const isMember = (child: ReactNode): child is ReactElement<{ position: GroupPosition }> =>
    isValidElement(child) && (allowedComponents?.some((kind) => kind === child.type) ?? true);
  // `toArray` drops `null` and booleans, which would upset the count, and gives each element a key
  // of its own.
  const all = Children.toArray(children);
  const members = all.filter(isMember);
  const placed = all.map((child) =>
    isMember(child)
      ? cloneElement(child, { position: getPosition(members.indexOf(child), members.length) })
      : child,
  );
  return wrapper ? cloneElement(wrapper, undefined, placed) : placed;
}
