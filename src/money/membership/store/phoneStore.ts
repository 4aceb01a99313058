export interface PhoneStore {
  /** What the backend calls it. */
  name: string;
  /** Where its customers see and cancel what they have subscribed to. */
  subscriptionPage: (product: string) => string;
}

/** A browser has no store. */
export const phoneStore: PhoneStore | undefined = undefined;
