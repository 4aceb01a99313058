export type PushSubscriptionState = 'subscribed' | 'unsubscribed';

/** A message of a campaign, shown inside the app. */
export interface ContentCard {
  id: string;
  title: string;
  url?: string;
  viewed: boolean;
  dismissed: boolean;
  pinned: boolean;
  /** In seconds since the epoch. */
  created: number;
  extras?: Record<string, string | undefined>;
}

/** The service that sends campaigns to customers. */
export interface CustomerMessaging {
  setPushSubscriptionState(state: PushSubscriptionState): void;
  getContentCards(): Promise<ContentCard[]>;
}

let localState: PushSubscriptionState | undefined;

/** The local adapter: what the service would be told stays in memory. */
export const customerMessaging: CustomerMessaging = {
  setPushSubscriptionState(state) {
    localState = state;
  },
  // Without the service, no campaign runs.
  getContentCards: async () => [],
};

export const getLocalPushSubscriptionState = () => localState;
