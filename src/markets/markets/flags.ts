/*
 * Declares the feature flags of the markets code with their default and demo values, and adds
 * their types to the global `DeclaredFlags`.
 */
import { defineFlags, type FlagsOf } from '@frontend/monorepo-feature-flags-legacy/define';
import type { Delisting } from './delistings';

/**
 * The year is worked out once, as the module loads, and is the next one in UTC, so the date still
 * lies ahead then.
 */
const DEMO_DELISTING: Delisting = {
  assets: [{ code: 'XLM', assetClass: 'currency' }],
  isSellOnly: true,
  isDelisted: false,
  delistedAt: `${new Date().getUTCFullYear() + 1}-03-31T14:00:00Z`,
  supportArticleUrl: 'https://support.vorlan.example/articles/asset-delistings',
};

// Which product is offered in which country is the flag service's to say.
export const flags = defineFlags({
  assetDelistings: { defaultValue: [] as Delisting[], demo: [DEMO_DELISTING] },
  autoConvertInSell: false,
  bundlesEnabled: true,
  equitiesEnabled: true,
  equitiesQueueingWhenHalted: false,
  exploreCmsEditor: false,
  stockLendingEnrollment: { defaultValue: false, demo: true },
  tokenizedAssetsEnabled: { defaultValue: false, demo: true },
  usRiaEquitiesBundles: { defaultValue: false, demo: true },
});

/**
 * Interfaces of one name merge, so this extends `DeclaredFlags` and does not replace it.
 */
declare global {
  interface DeclaredFlags extends FlagsOf<typeof flags> {}
}
