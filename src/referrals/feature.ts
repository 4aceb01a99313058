/*
 * Registers the referral feature: its routes with their parameter types, its screens, its startup
 * component and its two links. A referral link has HomeTabs as its route and sends the code on as
 * an action through linkActions$, while a referrals link leads to the Referrals route.
 */
import { getBooleanFlag } from '@frontend/monorepo-feature-flags-legacy';
import type { RefereePlan, ReferrerPlan } from '@frontend/rewards-core';
import { linkActions$ } from '../deeplinks/destinations';
import { defineFeature, modal, screen, sheet, sheets } from '../registry';
import { handleReferralCodeDeeplink } from '../rewards/rewardsSlice';

interface HowItWorks {
  referrerPlan: ReferrerPlan;
  trackingDisplayedIn: string;
}

export const routes = {
  root: {
    Referrals: screen<
      { withinOnboardingEngageFlow?: boolean; isSpecialEventPlan?: boolean } | undefined
    >({ address: '/referrals', when: () => getBooleanFlag('isReferralFlowEnabled') }),
    ReferralsFeedbackView: modal<{ referralPlan: ReferrerPlan }>(),
    ReferrerHowItWorksScreen: screen<HowItWorks>(),
    ReferrerHowItWorksPanel: sheet<HowItWorks>(),
    ReferrerLimitReachedPanel: sheet<{ referrerPlan: ReferrerPlan }>(),
    /** Of the plan that `type` names. The referrer’s also says what to invite others under. */
    ReferralsPlanEarnedPanel: sheet<{
      /**
       * Says which plan the panel is about. Both plans are optional in the type, so a caller has
       * to pass the one that matches.
       */
      type: 'referrer' | 'referee';
      referrerPlan?: ReferrerPlan;
      refereePlan?: RefereePlan;
    }>(),
    ShareAgainPanel: sheet<{
      referrerPlan: ReferrerPlan;
      trackingShareSource: string;
      shareCount: number;
    }>(),
    RewardsFaqPanel: sheet<{ type: string; planName?: string; termsPageUrl?: string }>(),
    AvailableRegionsPanel: sheet<{
      eligibleRegions: readonly string[];
      trackingDisplayedIn: string;
    }>(),
    ...sheets('ReferralRevShareFeedbackPanel'),
  },
};

export const feature = defineFeature({
  routes,
  // The import runs only when the function is called, so registering the feature does not load its
  // screens.
  screens: () => import('./screens'),
  startup: () => import('./Startup'),
  promptRank: 25,
  links: {
    referral: {
      route: 'HomeTabs',
      // The code is the first segment of the link, and undefined if there is none.
      open: ({ segments: [code] }) => linkActions$.next(handleReferralCodeDeeplink(code)),
    },
    referrals: { route: 'Referrals' },
  },
});
