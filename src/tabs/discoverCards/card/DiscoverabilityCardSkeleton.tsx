/*
 * Draws a loading card by putting `DiscoverabilityCard` into skeleton mode, so that both share one
 * layout. It takes no props, so `memo` spares it its parent's renders.
 */
import { Skeleton } from '@frontend/design-system-ui-kit-mobile';
import { memo } from 'react';
import { DISCOVERABILITY_CARD_ICON_SIZE as SIDE } from '../constants';
import { DiscoverabilityCard } from './DiscoverabilityCard';

export const DiscoverabilityCardSkeleton = memo(() => (
  <DiscoverabilityCard
    fullWidth
    icon={<Skeleton style={{ width: SIDE, height: SIDE, borderRadius: SIDE / 4 }} />}
    skeleton
    title=""
  />
));
// `memo` wraps an unnamed arrow function, so developer tools need the name from here.
DiscoverabilityCardSkeleton.displayName = 'DiscoverabilityCardSkeleton';
