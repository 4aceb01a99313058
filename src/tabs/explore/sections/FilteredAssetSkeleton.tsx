/*
 * Gives a number of loading cards, as wide as the real ones, as a bare list that the parent must
 * lay out in a row.
 */
import { SquareAssetCard, useSquareSize } from './SquareAssetCard';

const PLACEHOLDER = { asset: '', asset_class: 'currency', subclass: 'crypto' };

export function FilteredAssetSkeleton({ numItems = 4 }: { numItems?: number }) {
  const squareSize = useSquareSize();
  return Array.from({ length: numItems }, (_, index) => `skeleton-${index}`).map((key) => (
    <SquareAssetCard
      asset={PLACEHOLDER}
      isLoading
      key={key}
      spacingEnd={3}
      squareSize={squareSize}
    />
  ));
}
