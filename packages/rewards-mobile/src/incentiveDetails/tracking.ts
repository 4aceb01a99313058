/*
 * Reports to the tracking plan which messages were displayed and which buttons were pressed. Both
 * reports name the details screen unless the caller names another place.
 */
import { trackingPlan } from '@frontend/monorepo-tracking-legacy';
import { useEffect, useRef } from 'react';

export const DETAILS_SCREEN = 'Incentive Details Screen';

export interface DisplayedMessage {
  type: 'Banner' | 'Notification';
  title: string;
  displayedIn?: string;
}

/** Once for each title, however often the screen is drawn. */
export function useTrackDisplayed(message: DisplayedMessage | undefined): void {
  const { type, title, displayedIn = DETAILS_SCREEN } = message ?? {};
  // Kept in a ref because a change to it needs no redraw. It holds the last title reported.
  const tracked = useRef<string>(undefined);
  useEffect(() => {
    // Without a message, type and title are undefined, and nothing is sent.
    if (!type || !title || tracked.current === title) return;
    tracked.current = title;
    void trackingPlan.messageComponentDisplayed({ type, title, displayedIn, context: 'Growth' });
  }, [type, title, displayedIn]);
}

export interface PressedAction {
  title: string;
  displayedIn?: string;
  ctaName: string;
}

export const trackPressed = ({ displayedIn = DETAILS_SCREEN, ...action }: PressedAction): void =>
  void trackingPlan.messageComponentCtaClicked({
    type: 'FullscreenDialog',
    context: 'Growth',
    displayedIn,
    ...action,
  });

export const getTappedTitle = (incentiveName: string) =>
  `Incentive Details Screen CTA Tapped - ${incentiveName}`;
