/*
 * Draws one suggestion as a pressable row, along with the placeholder that stands in while the
 * list is undecided. The row takes the plan's name and the list's readiness from the context, and
 * shows and tracks nothing until the list is ready. Being seen and being pressed are reported with
 * the same event data, so the two can be matched.
 */
import { Container, ListItem, Skeleton } from '@frontend/design-system-ui-kit-mobile';
import { trackingPlan } from '@frontend/monorepo-tracking-legacy';
import { memo, type ReactElement, useEffect, useRef } from 'react';
import { useNextBestActionList } from './NextBestActionListProvider';
import type { NextBestActionItemType } from './nextBestActions';

/**
 * Shared by the placeholder and by icons that are sized in numbers, so that they take up the same
 * room.
 */
export const ICON_SIZE = 24;

interface NextBestActionItemBaseProps {
  type: NextBestActionItemType;
  icon: ReactElement;
  title: string;
  description: string;
  onPress: () => void;
}

/** One suggestion. It is counted as seen once, with the list's first showing. */
export const NextBestActionItemBase = memo(function NextBestActionItemBase({
  type,
  icon,
  title,
  description,
  onPress,
}: NextBestActionItemBaseProps) {
  const { incentiveName, isReady } = useNextBestActionList();
  // A ref and not state, since noting it must not cause another render. It lasts as long as the
  // row stays mounted.
  const wasSeen = useRef(false);
  const event = {
    context: 'Growth',
    displayedIn: incentiveName,
    title: `${type} - next best action card`,
    type: 'Card',
  } as const;

  // There is no dependency list: the event is a new object on each render, so listing it would
  // save nothing. The two checks keep the report to one.
  useEffect(() => {
    if (!isReady || wasSeen.current) return;
    wasSeen.current = true;
    void trackingPlan.messageComponentDisplayed(event);
  });

  // Stands after the hooks, which have to run in the same order on each render.
  if (!isReady) return null;
  return (
    <Container paddingSize="none">
      <ListItem
        icon={icon}
        onPress={() => {
          // Not awaited, so tracking does not hold up what the press leads to.
          void trackingPlan.messageComponentCtaClicked(event);
          onPress();
        }}
        showNavigationHint
        spacingHorizontal={5}
      >
        <ListItem.Left>
          <ListItem.LeftPrimaryLabel wrap>{title}</ListItem.LeftPrimaryLabel>
          <ListItem.SecondaryLabel wrap>{description}</ListItem.SecondaryLabel>
        </ListItem.Left>
      </ListItem>
    </Container>
  );
});

export const NextBestActionItemSkeleton = () => (
  <Container paddingSize="none">
    <ListItem
      icon={<Skeleton style={{ width: ICON_SIZE, height: ICON_SIZE, borderRadius: 8 }} />}
      showNavigationHint
      spacingHorizontal={5}
    >
      <ListItem.Left>
        <ListItem.LeftPrimaryLabel skeleton skeletonWidth={140} />
        <ListItem.SecondaryLabel skeleton skeletonWidth={200} />
      </ListItem.Left>
    </ListItem>
  </Container>
);
