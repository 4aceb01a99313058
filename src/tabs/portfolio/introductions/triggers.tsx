/*
 * Decides when an introduction sheet opens over the home tabs. Each trigger is a component that
 * draws nothing: it combines the state of navigation, an offer condition and the stored seen mark,
 * and opens its route from an effect once all of them agree. Introductions mounts the triggers
 * together, while the single ones are exported as well.
 */
import { useIsUnifiedEquitiesHoldexEnabled } from '@frontend/trade-foundation';
import { useIsFocused } from '@react-navigation/native';
import { useEffect } from 'react';
import { useSelector } from 'react-redux';
import { openOverTabs, useIsSettledOnHomeTabs } from '../../../base/navigation';
import {
  hasSeenFuturesIntroPanelSelector,
  hasSeenIposIntroPanelSelector,
  hasSeenUnifiedEquitiesFeatureIntroPanelSelector,
} from '../../../base/preferences';
import { useIsFuturesEnabled, useIsFuturesUser } from '../../../markets/futures';
import { useFuturesFtue } from '../../../trading/futures';
import { useIsIposEnabled } from '../../../trading/trade';

/**
 * Typed keys: a trigger can only name a route that has a selector here.
 */
const SEEN_SELECTORS = {
  FuturesIntroPanel: hasSeenFuturesIntroPanelSelector,
  IposIntroPanel: hasSeenIposIntroPanelSelector,
  UnifiedEquitiesFeatureIntroPanel: hasSeenUnifiedEquitiesFeatureIntroPanelSelector,
};

interface TriggerProps {
  route: keyof typeof SEEN_SELECTORS;
  isOffered?: boolean;
}

/** Of several panels that are due, each opens when the one before has closed. */
function IntroPanelTrigger({ route, isOffered = true }: TriggerProps) {
  const isFocused = useIsFocused();
  const isSettled = useIsSettledOnHomeTabs();
  const hasSeen = useSelector(SEEN_SELECTORS[route]);
  // The effect depends on this one boolean, so it runs again when the answer turns, not at each
  // change of a part of it.
  const isDue = isFocused && isSettled && isOffered && !hasSeen;
  useEffect(() => {
    // The futures sheet is declared with a params object, whose asset may be left out; the other
    // two take none.
    if (isDue) openOverTabs(route, route === 'FuturesIntroPanel' ? {} : undefined);
  }, [isDue, route]);
  return null;
}

export const ShowFuturesIntroPanel = () => (
  <IntroPanelTrigger isOffered={!useFuturesFtue().hasSeenFtue} route="FuturesIntroPanel" />
);

export const ShowUnifiedEquitiesFeatureIntroPanel = () => (
  <IntroPanelTrigger
    isOffered={useIsUnifiedEquitiesHoldexEnabled()}
    route="UnifiedEquitiesFeatureIntroPanel"
  />
);

export const ShowIposIntroPanel = () => (
  <IntroPanelTrigger isOffered={useIsIposEnabled().enabled} route="IposIntroPanel" />
);

export function Introductions() {
  // Futures have two more conditions than the offer itself: they must be enabled, and the customer
  // must not use them yet.
  const hasFutures = useIsFuturesEnabled();
  const isFuturesUser = useIsFuturesUser();
  return (
    <>
      {hasFutures && !isFuturesUser && <ShowFuturesIntroPanel />}
      <ShowUnifiedEquitiesFeatureIntroPanel />
      <ShowIposIntroPanel />
    </>
  );
}
