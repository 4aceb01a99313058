/*
 * Shows the watchlist as rows that can be dragged or moved step by step, and saves the new order
 * to the store. Both ways of moving end in the same `move`, and removing a row goes through a hook
 * of its own.
 */
import { Foundation } from '@frontend/design-system-core';
import { Text, useScreenListProps } from '@frontend/design-system-ui-kit-mobile';
import { type AssetEntry, getKey } from '@frontend/trade-foundation';
import type { ComponentProps } from 'react';
import ReorderableList, { useIsActive, useReorderableDrag } from 'react-native-reorderable-list';
import { useDispatch, useSelector } from 'react-redux';
import { favoritesSelector, setFavourites } from '../../../base/preferences';
import { useTriggerHapticFeedback } from '../../../markets/markets';
import { useRemoveFavourite } from '../../../markets/search';

import { moveFavourite } from './moveFavourite';
import { useTranslation } from './texts';
import { WatchlistDraggableItem } from './WatchlistDraggableItem';

const CONTENT_STYLE = { paddingHorizontal: Foundation.spacing[3] };
/** The row draws its own lifted look. */
const PLAIN_CELL = { opacity: 1, transform: [] };

type RowProps = Omit<ComponentProps<typeof WatchlistDraggableItem>, 'isDragging' | 'onLongPress'>;

/**
 * A component of its own because the drag hooks work only inside a cell of the reorderable list.
 * Calling them in ReorderList would put them outside any cell.
 */
function Row(props: RowProps) {
  const startDrag = useReorderableDrag();
  const playHaptic = useTriggerHapticFeedback();
  // The haptic plays as the row is lifted, before the drag begins.
  function lift() {
    playHaptic('selection');
    startDrag();
  }
  return <WatchlistDraggableItem {...props} isDragging={useIsActive()} onLongPress={lift} />;
}

/** Every move is stored as it is made. */
export function ReorderList({ assets }: { assets: AssetEntry[] }) {
  const { t } = useTranslation();
  const dispatch = useDispatch();
  const remove = useRemoveFavourite();
  const favourites = useSelector(favoritesSelector);
  const { contentContainerStyle } = useScreenListProps(CONTENT_STYLE);
  // `from` and `to` are positions in `assets`, which need not be those in `favourites`, so the
  // assets themselves are passed on. Dragging the third row to the top hands over `assets[2]` and
  // `assets[0]`.
  const move = (from: number, to: number) =>
    dispatch(setFavourites(moveFavourite(favourites, assets[from], assets[to])));

  // `shouldUpdateActiveItem` is what makes `useIsActive` in Row work; without it a dragged row
  // wouldn't get its lifted look. `position` starts at 1 for display, while `move` takes the index
  // from 0.
  return (
    <ReorderableList
      cellAnimations={PLAIN_CELL}
      contentContainerStyle={contentContainerStyle}
      data={assets}
      keyExtractor={getKey}
      ListFooterComponent={
        <Text spacingVertical={5} textAlign="center" tone="neutral" type="body2">
          {t('WATCHLIST.REORDER_HINT')}
        </Text>
      }
      onReorder={({ from, to }) => move(from, to)}
      renderItem={({ item, index }) => (
        <Row
          asset={item}
          onRemove={() => remove(item)}
          onStep={(step) => move(index, index + step)}
          position={index + 1}
          total={assets.length}
        />
      )}
      shouldUpdateActiveItem
    />
  );
}
