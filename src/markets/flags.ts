import { defineFlags, type FlagsOf } from '@frontend/monorepo-feature-flags-legacy/define';
import type { Delisting } from './delistings';

// Which product is offered in which country is the flag service's to say.
export const flags = defineFlags({
  assetDelistings: { defaultValue: [] as Delisting[] },
  autoConvertInSell: false,
  bundlesEnabled: true,
  equitiesEnabled: true,
  equitiesQueueingWhenHalted: false,
  exploreCmsEditor: false,
  stockLendingEnrollment: false,
  tokenizedAssetsEnabled: { defaultValue: false, demo: true },
  usRiaEquitiesBundles: false,
});

declare global {
  interface DeclaredFlags extends FlagsOf<typeof flags> {}
}
