import { Trash } from '@frontend/design-system-icons';
import type { ReactNode } from 'react';
import { SwipeRow } from './SwipeRow';

interface SwipeToDeleteProps {
  /** The row slides back by itself: it stays until its list drops it. */
  onDelete: () => void;
  enabled?: boolean;
  onPress?: () => void;
  children: ReactNode;
}

export function SwipeToDelete({ onDelete, enabled = true, ...row }: SwipeToDeleteProps) {
  const end = { content: <Trash size="lg" tone="negative" />, onOpen: onDelete };
  return <SwipeRow {...row} end={enabled ? end : undefined} />;
}
