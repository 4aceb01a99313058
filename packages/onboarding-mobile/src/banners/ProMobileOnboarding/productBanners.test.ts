/*
 * Pins which MiFID banner kind is chosen from a set of facts, and which text the bundles banner
 * shows. The MiFID cases call the chooser directly and compare kinds, while the bundles cases
 * build the whole config with the real texts and mocked callbacks.
 */
import { makeCryptoBundlesBannerConfig } from './cryptoBundlesBanner';
import { chooseMifidBanner, type MifidFacts } from './mifidBannerConfig';
import { productBannerTexts } from './texts';

type Fact = Exclude<keyof MifidFacts, 'product'>;

/**
 * Facts that aren't listed stay absent rather than false, and the cast hides that from the type
 * checker.
 */
const factsOf = (facts: Fact[], product: MifidFacts['product'] = 'derivatives') =>
  ({ product, ...Object.fromEntries(facts.map((fact) => [fact, true])) }) as MifidFacts;

const USED = 'userHasUsedProduct';

// A row with two rival facts shows which one wins: documents to send again beat documents pending,
// and those beat a liquidation. The last rows show how past use and the grace period split what
// remains.
test.each<[Fact[], string]>([
  [['isSubAccount', 'failedProVerification'], 'subAccountNewUser'],
  [['isSubAccount', USED], 'subAccountExistingUser'],
  [['failedProVerification', 'reuploadDocuments'], 'failedProVerification'],
  [['reuploadDocuments', 'documentsPending'], 'reuploadDocuments'],
  [['documentsPending', 'isPostLiquidation'], 'documentsPending'],
  [['isPostLiquidation', 'isInReduceOnlyPeriod'], 'postLiquidation'],
  [['isInReduceOnlyPeriod', 'canRetakeTestNow'], 'reduceOnlyPeriod'],
  [['canRetakeTestAfterCooldown', 'canRetakeTestNow'], 'afterGracePeriod24hBlock'],
  [['canRetakeTestNow'], 'afterGracePeriodRetakeNow'],
  [[USED, 'isPastGracePeriod', 'canRetakeTestNow'], 'afterGracePeriodRetakeNow'],
  [[USED, 'canRetakeTestNow'], 'gracePeriodAfter24hBlock'],
  [[], 'hasNotTraded'],
  [[USED, 'isPastGracePeriod'], 'tradedAfterGracePeriod'],
  [[USED, 'canRetakeTestAfterCooldown'], 'tradedDuringGracePeriod24hBlock'],
  [[USED], 'tradedDuringGracePeriod'],
])('%j gives %s', (facts, kind) => {
  expect(chooseMifidBanner(factsOf(facts))).toBe(kind);
});

test('this app has no banner for tokenized stocks that were never tried', () => {
  expect(chooseMifidBanner(factsOf([], 'tokenized_equities'))).toBeUndefined();
});

// A retake that opens later beats one that is open now. One day left reads as less than 24 hours,
// 3 days as a number of days, and with neither fact the text is undefined.
test.each([
  [true, true, 1, 'You can take the test again in less than 24 hours.'],
  [true, false, 3, 'You can take the test again in 3 days.'],
  [false, true, undefined, 'Pass the short test on how bundles work, and you can buy them.'],
  [false, false, undefined, undefined],
])('bundles: later %s, now %s, in %s days', (later, now, retryUnlockDays, text) => {
  const banner = makeCryptoBundlesBannerConfig({
    t: productBannerTexts.t,
    navigateToOnboardingFlow: jest.fn(),
    trackPress: jest.fn(),
    canRetakeTestAfterCooldown: later,
    canRetakeTestNow: now,
    retryUnlockDays,
  });
  expect(banner?.text).toBe(text);
});
