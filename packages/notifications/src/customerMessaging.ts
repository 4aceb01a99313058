import { defineStoredValue } from '@frontend/storage';

export type PushSubscriptionState = 'subscribed' | 'unsubscribed';

/** A message of a campaign, shown inside the app. */
export interface ContentCard {
  id: string;
  title: string;
  cardDescription?: string;
  url?: string;
  openURLInWebView?: boolean;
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
  setCustomUserAttribute(name: string, value: string): void;
  getContentCards(): Promise<ContentCard[]>;
  logContentCardImpression(id: string): void;
  logContentCardClicked(id: string): void;
  logContentCardDismissed(id: string): void;
}

export type Campaign = Omit<ContentCard, 'viewed' | 'dismissed'>;

let localState: PushSubscriptionState | undefined;
let loadCampaigns = async (): Promise<Campaign[]> => [];
const localAttributes = new Map<string, string>();

const cardMarks = defineStoredValue<Record<string, 'viewed' | 'dismissed'>>(
  'customerMessaging.cardMarks',
  { default: {}, owner: 'customer' },
);

const markViewed = (id: string) => cardMarks.set((marks) => ({ [id]: 'viewed', ...marks }));

/** The local adapter: what the service would be told stays on the device. */
export const customerMessaging: CustomerMessaging = {
  setPushSubscriptionState(state) {
    localState = state;
  },
  setCustomUserAttribute: (name, value) => void localAttributes.set(name, value),
  getContentCards: async () =>
    (await loadCampaigns()).map((card) => {
      const mark = cardMarks.get()[card.id];
      return { ...card, viewed: mark !== undefined, dismissed: mark === 'dismissed' };
    }),
  logContentCardImpression: markViewed,
  logContentCardClicked: markViewed,
  logContentCardDismissed: (id) => cardMarks.set((marks) => ({ ...marks, [id]: 'dismissed' })),
};

/** Without the service, only the development backend runs campaigns. */
export function setLocalCampaigns(load: () => Promise<Campaign[]>): void {
  loadCampaigns = load;
}

export const getLocalPushSubscriptionState = () => localState;
export const getLocalUserAttribute = (name: string) => localAttributes.get(name);
