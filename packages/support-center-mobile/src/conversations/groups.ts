import { Container, type GroupPosition } from '@frontend/design-system-ui-kit-mobile';

/** The most closed conversations that the list shows; the others have a screen of their own. */
export const MAX_CLOSED_CONVERSATIONS = 8;
export const CLOSED_SKELETON_COUNT = 6;

export function getGroupPosition(index: number, count: number): GroupPosition {
  if (count === 1) return 'single';
  if (index === 0) return 'first';
  return index === count - 1 ? 'last' : 'middle';
}

export const CLOSED_SKELETON_POSITIONS = Array.from({ length: CLOSED_SKELETON_COUNT }, (_, index) =>
  getGroupPosition(index, CLOSED_SKELETON_COUNT),
);

export const ContainerByPosition = {
  first: Container.Top,
  middle: Container.Mid,
  last: Container.Bottom,
  single: Container,
} as const;
