/*
 * Sends funding events to the tracking plan, each with the flow's current mode, asset, network and
 * method. A single interface of event names and payloads drives both the global analytics types
 * and the type of the returned object. At runtime there is no list of names: a proxy turns
 * whichever property is read into a function that tracks under that name.
 */
import { trackingPlan } from '@frontend/monorepo-tracking-legacy';
import { useMemo } from 'react';
import type { FundingSDKPublicState } from '../../../core/types';
import { useFundingSDKContext } from '../../context';

/** What each event says beyond the flow's selections. A new event is one line here. */
interface FundingEvents {
  depositAmountEntered: { amount: string };
  depositPlaidUsSdkSucceeded: {
    withdrawalHoldStatus: 'NOT_SHOWN' | 'CONFIRMED';
    withdrawalHoldDays: number;
  };
  depositPlaidUsSdkFailed: undefined;
  plaidLinkingInitialized: undefined;
  plaidLinkingSucceeded: undefined;
  plaidLinkingCancelled: undefined;
  plaidLinkingFailed: { errorDescription: string };
  idealInitiated: undefined;
  withdrawalAmountEntered: { amount: string };
  withdrawalConfirmationConfirmCtaSelected: undefined;
  withdrawalApiRequestAttempted: undefined;
  withdrawalApiRequestSucceeded: undefined;
  withdrawalApiRequestFailed: { message: unknown };
  withdrawalAddAddressFormSubmitCtaSelected: undefined;
  withdrawalAddAddressApiRequestAttempted: undefined;
  withdrawalAddAddressApiRequestSucceeded: undefined;
  withdrawalAddAddressApiRequestFailed: { message: unknown };
}

type DefaultProps = Pick<FundingSDKPublicState, 'mode' | 'asset' | 'network' | 'method'>;

/**
 * Events without a payload come out as the default props alone, since `NonNullable<undefined>` is
 * `never` and drops out of the union.
 */
type WithDefaultProps = {
  [Name in keyof FundingEvents]: DefaultProps & Partial<NonNullable<FundingEvents[Name]> | object>;
};

/**
 * Merges these events into the global interface by declaration, so their props are typed wherever
 * that interface is used.
 */
declare global {
  interface AnalyticsEvents extends WithDefaultProps {}
}

/**
 * An event declared `undefined` is called with no argument; the others require their payload.
 */
export type FundingTracking = {
  [Name in keyof FundingEvents]: FundingEvents[Name] extends undefined
    ? () => void
    : (props: FundingEvents[Name]) => void;
};

/** An error holds its request, and that may hold a code: only its words are sent. */
const withoutErrors = (props: object) =>
  Object.fromEntries(
    Object.entries(props).map(([name, value]) => [
      name,
      value instanceof Error ? value.message : value,
    ]),
  );

/** Keeps its identity, and reads the selections as each event is sent. */
export function useFundingTrackingWithDefaultProps(): FundingTracking {
  const { sdkPublicStoreRef } = useFundingSDKContext();
  return useMemo(() => {
    const track = (name: keyof FundingEvents, props: object = {}) => {
      // Read inside the call, not when the hook runs: a selection made after the last render is
      // still reported.
      const { mode, asset, network, method } = sdkPublicStoreRef.current;
      // The event's own props are spread last, so they win over a default of the same name.
      trackingPlan[name]({ mode, asset, network, method, ...withoutErrors(props) });
    };
    // The proxy keeps its identity, but each property read makes a new function. Put the tracking
    // object in dependency lists, not a method taken from it.
    return new Proxy({} as FundingTracking, {
      get: (_, name: keyof FundingEvents) => (props?: object) => track(name, props),
    });
  }, [sdkPublicStoreRef]);
}
