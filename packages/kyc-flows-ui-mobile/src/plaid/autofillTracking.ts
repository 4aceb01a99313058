/*
 * Decides by name which Plaid events get reported, and builds a tracker that adds the vendor and
 * the flow to an event.
 */
import { trackingPlan } from '@frontend/monorepo-tracking-legacy';

const TRACKED_EVENTS = [
  'IDENTITY_VERIFICATION_START_STEP',
  'IDENTITY_VERIFICATION_PASS_STEP',
  'IDENTITY_VERIFICATION_PASS_SESSION',
  'IDENTITY_VERIFICATION_FAIL_SESSION',
  'IDENTITY_VERIFICATION_CLOSE_UI',
  'LAYER_READY',
  'LAYER_NOT_AVAILABLE',
];

export const isPlaidKycAutofillWhitelistEvent = (eventName: string): boolean =>
  TRACKED_EVENTS.includes(eventName);

export const createPlaidKycAutofillTracking = ({
  flowName,
  flowTitle,
}: {
  flowName: string;
  flowTitle: string;
}) => ({
  // The event is spread first, so a `flowName` or `vendorName` of its own can't replace the ones
  // set here.
  vendorEventEmitted: (event: Record<string, unknown>) =>
    trackingPlan.vendorEventEmitted({
      ...event,
      vendorName: 'PlaidKycAutofill',
      flowName,
      flowTitle,
    }),
});
