import { SnapRow } from '@frontend/design-system-ui-kit-mobile';
import type { ReactNode } from 'react';
import { DefaultDiscoverabilityCardWidth } from './card';

/** A card takes its own place in the row, so that one with nothing to show leaves no gap. */
export const CardSlot = ({ children }: { children: ReactNode }) => (
  <SnapRow.Item width={DefaultDiscoverabilityCardWidth}>{children}</SnapRow.Item>
);
