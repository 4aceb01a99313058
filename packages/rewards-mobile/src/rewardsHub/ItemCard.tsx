import { ErrorBoundary } from '@frontend/design-system-ui-kit-mobile';
import type { HubKind } from './family';
import { getHubKind } from './hubFamilies';
import type { RewardsHubItem } from './items/types';

interface ItemCardProps {
  item: RewardsHubItem;
  place: keyof Pick<HubKind, 'Card' | 'Featured' | 'Tile'>;
}

/** Draws an item as its kind is drawn in that place. One that fails takes only itself away. */
export function ItemCard({ item, place }: ItemCardProps) {
  const Card = getHubKind(item)?.[place];
  if (!Card) return null;
  return (
    <ErrorBoundary fallback={null} name={`Hub card ${item.kind}`} resetKey={item}>
      <Card hubItem={item} />
    </ErrorBoundary>
  );
}
