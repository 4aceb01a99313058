export type PushSubscriptionState = 'subscribed' | 'unsubscribed';

/** The service that sends campaigns to customers. */
export interface CustomerMessaging {
  setPushSubscriptionState(state: PushSubscriptionState): void;
}

let localState: PushSubscriptionState | undefined;

/** The local adapter: what the service would be told stays in memory. */
export const customerMessaging: CustomerMessaging = {
  setPushSubscriptionState(state) {
    localState = state;
  },
};

export const getLocalPushSubscriptionState = () => localState;
