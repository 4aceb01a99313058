/*
 * Registers the referral screens and sheets, what each route takes as params, and the deeplinks
 * that lead to them. The params declared here are what the panels read back through
 * useRouteParams, so a change to one has to be made on both sides. Screens and startup code are
 * loaded through dynamic imports.
 */
import { getBooleanFlag } from '@frontend/monorepo-feature-flags-legacy';
import type { PlanReward, RefereePlan, ReferrerPlan } from '@frontend/rewards-core';
import { linkActions$ } from '../../base/deeplinks';
import { defineFeature, modal, screen, sheet, sheets } from '../../base/registry';
import { AnimatedSheetLayout } from '../../trading/trade';
import { handleReferralCodeDeeplink } from '../rewards';

/**
 * A function, so that the flag is read when `when` is called and not once while this module loads.
 */
const isProgrammeOn = () => getBooleanFlag('isReferralFlowEnabled');

/**
 * `type` tells whose plan was earned. Both plans are optional, so the compiler won't notice when
 * the one that `type` points to is left out.
 */
interface PlanEarned {
  type: 'referrer' | 'referee';
  referrerPlan?: ReferrerPlan;
  refereePlan?: RefereePlan;
}

interface HowItWorks {
  referrerPlan: ReferrerPlan;
  trackingDisplayedIn: string;
}

/**
 * The two sheets with visitor access are the welcome bonus and the details it opens, both for
 * people without an account. Referrals may be opened with no params at all, which is why its
 * screen falls back to an empty object.
 */
export const routes = {
  root: {
    Referrals: screen<
      { withinOnboardingEngageFlow?: boolean; isSpecialEventPlan?: boolean } | undefined
    >({ address: '/referrals', when: isProgrammeOn }),
    Referee: screen({ address: '/welcome-reward', when: isProgrammeOn }),
    ReferralWelcomeBonusPanel: sheet<{ referrerPlan: ReferrerPlan }>({ access: 'visitor' }),
    ReferralsDetailsView: sheet({ access: 'visitor' }),
    ReferralsFeedbackView: modal<{ referralPlan: ReferrerPlan }>(),
    ReferrerHowItWorksScreen: screen<HowItWorks>(),
    ReferrerHowItWorksPanel: sheet<HowItWorks>(),
    ReferrerLimitReachedPanel: sheet<{ referrerPlan: ReferrerPlan }>(),
    /** Of the plan that `type` names. The referrer’s also says what to invite others under. */
    ReferralsPlanEarnedPanel: sheet<PlanEarned & { earned: PlanReward }>(),
    /** Of rewards that were drawn. */
    ReferralsDynamicPlanEarnedPanel: screen<PlanEarned>({ options: AnimatedSheetLayout }),
    RefereePlanExpiredPanel: sheet<{ refereePlan: RefereePlan; referrerPlan?: ReferrerPlan }>(),
    ReferralConditionsPanel: sheet<{ referrerPlan: ReferrerPlan }>(),
    RefereePlanEligibleFundingMethodsPanel: sheet<{ fundingMethods: readonly string[] }>(),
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
    ...sheets('ReferralRevShareFeedbackPanel', 'RefereeStepNotAvailablePanel'),
  },
};

export const feature = defineFeature({
  routes,
  screens: () => import('./screens'),
  startup: () => import('./Startup'),
  promptRank: 25,
  links: {
    referral: {
      route: 'HomeTabs',
      // The first segment after the link's name is the code: segments of ['abc'] give 'abc', and
      // no segment gives undefined. The customer lands on HomeTabs while the code is handled
      // through linkActions$.
      open: ({ segments: [code] }) => linkActions$.next(handleReferralCodeDeeplink(code)),
    },
    referrals: { route: 'Referrals' },
    referee: { route: 'Referee' },
  },
});
