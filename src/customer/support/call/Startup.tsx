/*
 * Mounts the floating widget and tracks the end of a call from outside the call's own screen.
 */
import { isEndOfCall, useTrackCallEnded, zendeskVoipState$ } from '@frontend/support-center-mobile';
import { useEffect } from 'react';
import { Widget } from '../callWidget/Widget';

/** A call may end on any screen. */
export function Startup() {
  const trackCallEnded = useTrackCallEnded();
  // The listener's disposer is returned as the effect's cleanup, so a new trackCallEnded replaces
  // the old listener.
  useEffect(
    () =>
      zendeskVoipState$.callStatus.onChange(({ value }) => {
        if (isEndOfCall(value)) void trackCallEnded();
      }),
    [trackCallEnded],
  );
  return <Widget />;
}
