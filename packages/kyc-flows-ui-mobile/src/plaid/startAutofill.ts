/*
 * Runs one try at Plaid by joining the state machine, the link and the caller's callbacks. Plaid's
 * callbacks become machine events, and the subscriber opens the link on VendorFlow or reports an
 * ending. A success goes through `onDone` and reports no ending.
 */
import { plaidLink } from '@frontend/plaid';
import { createActor, fromPromise } from 'xstate';
import type { VendorComponentProps } from '../schema-components/vendorProps';
import { isPlaidKycAutofillWhitelistEvent } from './autofillTracking';
import { closePlaidLink, createPlaidLink, isLayerPhoneSupported, openPlaidLink } from './link';
import {
  ErrorState,
  type PlaidKycAutofillContext,
  plaidKycAutofillMachine,
} from './plaidKycAutofillMachine';

const LAYER_PATIENCE_MS = 8000;

export type AutofillEnding = 'Canceled' | 'Error' | 'Fallback';

const ENDINGS: AutofillEnding[] = ['Canceled', 'Error', 'Fallback'];

interface AutofillSettings extends VendorComponentProps {
  mayUseLayer: boolean;
  /** Not called when all goes well, since the flow then moves on. */
  onEnd: (ending: AutofillEnding) => void;
}

/** Runs one try, and gives the function that abandons it. */
export function startAutofill(settings: AutofillSettings): () => void {
  const { linkToken, linkTokenLayer, phoneNumber } = settings;
  // Layer needs the setting, its own token and a "+1" number; with "+445550100" the ordinary token
  // is used. It's reassigned when Layer is given up, so that `submitFlow` leaves the public token
  // out.
  let isLayer = settings.mayUseLayer && !!linkTokenLayer && isLayerPhoneSupported(phoneNumber);

  async function submitFlow({ identityVerificationId, publicToken }: PlaidKycAutofillContext) {
    // Catches an empty id as well. The rejection moves the machine to Error, just as a rejected
    // `onDone` does.
    if (!identityVerificationId) throw new Error('Plaid IdentityVerificationId is null');
    await settings.onDone?.({
      plaid_identity_verification_id: identityVerificationId,
      ...(isLayer && publicToken && { plaid_public_token: publicToken }),
    });
  }
  const actor = createActor(
    plaidKycAutofillMachine.provide({
      actors: { submitFlow: fromPromise(({ input }): Promise<unknown> => submitFlow(input)) },
    }),
  );

  const open = () =>
    openPlaidLink(
      ({ publicToken, metadata: { linkSessionId: identityVerificationId } }) =>
        actor.send({ type: 'COMPLETE_VENDOR_FLOW', identityVerificationId, publicToken }),
      ({ error }) =>
        actor.send(error ? { type: 'ERROR', error: ErrorState.API } : { type: 'CANCEL_FLOW' }),
    );
  function takeOrdinaryPath() {
    isLayer = false;
    // Without a usable link, the try ends as "Fallback". Otherwise DATA_LOAD leads to VendorFlow
    // from both Loading and LayerAwaitAvailable.
    actor.send({ type: createPlaidLink(linkToken) ? 'FALLBACK' : 'DATA_LOAD' });
  }
  function giveUpOnLayer() {
    // The timer and LAYER_NOT_AVAILABLE can both arrive, in either order. The check lets just the
    // first act, and keeps a late timer from disturbing a link that's already open.
    if (actor.getSnapshot().matches('LayerAwaitAvailable')) takeOrdinaryPath();
  }

  // Can be told of VendorFlow more than once, for instance after a repeated LAYER_READY;
  // `openPlaidLink` ignores the repeats.
  actor.subscribe((state) => {
    const ending = ENDINGS.find((name) => state.matches(name));
    if (ending) settings.onEnd(ending);
    else if (state.matches('VendorFlow')) open();
  });
  const stopListening = plaidLink.onEvent(({ eventName, metadata }) => {
    if (isPlaidKycAutofillWhitelistEvent(eventName))
      void settings.trackingPlan?.vendorEventEmitted({ eventName, viewName: metadata.viewName });
    if (eventName === 'LAYER_READY') actor.send({ type: 'LAYER_READY' });
    if (eventName === 'LAYER_NOT_AVAILABLE') giveUpOnLayer();
  });
  const timer = setTimeout(giveUpOnLayer, LAYER_PATIENCE_MS);

  // Comes after subscribing, because a missing token leads to an ending at once, before this
  // function returns.
  actor.start();
  if (isLayer) {
    // Enters the waiting state before the link is created, so that a prompt LAYER_READY finds a
    // state that handles it.
    actor.send({ type: 'DATA_LOAD_LAYER' });
    createPlaidLink(linkTokenLayer, phoneNumber);
  } else takeOrdinaryPath();

  // Has to run for a finished try too: the timer and the listener outlast the ending.
  return () => {
    clearTimeout(timer);
    stopListening();
    actor.stop();
    closePlaidLink();
  };
}
