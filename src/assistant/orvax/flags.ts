import { defineFlags, type FlagsOf } from '@frontend/monorepo-feature-flags-legacy/define';

export const flags = defineFlags({
  /** Keeps the customer's answers to the assistant until they are confirmed, over a restart too. */
  persistedDeliveryQueue: false,
});

declare global {
  interface DeclaredFlags extends FlagsOf<typeof flags> {}
}
