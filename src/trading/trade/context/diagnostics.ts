/*
 * Tags monitoring with the journey and the asset class of a trade while the components that use
 * these hooks are mounted. The journey's name is also kept in a module variable, which all users
 * of the hook share.
 */
import { monitoring } from '@frontend/monitoring';
import { useCallback, useEffect } from 'react';

const addField = (name: string, value: string | undefined) => monitoring.setTags({ [name]: value });
const removeField = (name: string) => monitoring.setTags({ [name]: undefined });

export const USER_JOURNEY_NAMES = { Trading: 'trading' } as const;

type UserJourneyName = keyof typeof USER_JOURNEY_NAMES;

let trackedJourney: UserJourneyName | undefined;

export const startTrackingUserJourney = (name: UserJourneyName) =>
  addField('user_journey', USER_JOURNEY_NAMES[name]);

export const stopTrackingUserJourney = () => removeField('user_journey');

function startUnlessTracking(name: UserJourneyName) {
  // A second start leaves both the variable and the tag as they are, even if it names another
  // journey.
  if (trackedJourney) return;
  trackedJourney = name;
  startTrackingUserJourney(name);
}

function stopTracking() {
  // Cleared together with the tag: a name left here would make `startUnlessTracking` ignore every
  // later journey.
  trackedJourney = undefined;
  stopTrackingUserJourney();
}

/** Error reports name the journey while the screen is there. Of two journeys the first counts. */
export function useTrackUserJourney(name: UserJourneyName, active = true) {
  const startTracking = useCallback(() => startUnlessTracking(name), [name]);
  useEffect(() => {
    if (!active) return;
    startTracking();
    return stopTracking;
  }, [active, startTracking]);
  return { startTracking, stopTracking };
}

export function useTradeFlowSentryTagging({ assetClass }: { assetClass: string | undefined }) {
  useEffect(() => {
    // When the class changes, the cleanup removes the old tag before this sets the new one.
    addField('tradeFlowAssetClass', assetClass);
    return () => removeField('tradeFlowAssetClass');
  }, [assetClass]);
}
