/*
 * The common look and behaviour of the cards in the More tab. Each one reports itself to the
 * section around it while mounted, and a press is told to analytics before it is carried out. A
 * card that decides to show nothing has to return before it renders `MoreCard`, or it would be
 * counted.
 */
import { ArrowTopRight } from '@frontend/design-system-icons';
import { Card, type CardProps, ListItem } from '@frontend/design-system-ui-kit-mobile';
import { trackingPlan } from '@frontend/monorepo-tracking-legacy';
import { createContext, type ReactNode, use, useLayoutEffect } from 'react';

export interface MoreCardProps {
  /** By which analytics know the card. */
  trackingId: string;
  icon: ReactNode;
  title: string;
  description?: string;
  /** An external card leaves the app. */
  actionType?: 'internal' | 'external';
  onPress: () => unknown;
  /** While it isn't known yet where the card leads. */
  disabled?: boolean;
  variant?: CardProps['variant'];
}

/** A section learns from its cards how many of them there are. */
export const CardCountContext = createContext<(change: 1 | -1) => void>(() => undefined);

export function MoreCard({
  trackingId,
  icon,
  title,
  description,
  actionType = 'internal',
  onPress,
  disabled,
  variant,
}: MoreCardProps) {
  const isExternal = actionType === 'external';
  // Without a section around it, this is the default that does nothing.
  const count = use(CardCountContext);
  // A layout effect, so the section can show or hide its frame before the screen is painted.
  useLayoutEffect(() => {
    count(1);
    return () => count(-1);
  }, [count]);
  // The result of `onPress` isn't waited for, even if it is a promise.
  function open() {
    trackingPlan.elementClicked({ displayedIn: 'More', elementId: trackingId, type: 'Card' });
    onPress();
  }
  return (
    <Card paddingSize="none" variant={variant}>
      <ListItem
        disabled={disabled}
        icon={icon}
        onPress={open}
        showNavigationHint={!isExternal}
        spacingHorizontal={5}
        testID={trackingId}
      >
        <ListItem.Left>
          <ListItem.LeftPrimaryLabel>{title}</ListItem.LeftPrimaryLabel>
          {description && <ListItem.SecondaryLabel wrap>{description}</ListItem.SecondaryLabel>}
        </ListItem.Left>
        {isExternal && <ArrowTopRight size="sm" tone="dimmed" />}
      </ListItem>
    </Card>
  );
}
