/*
 * Reads two sets of editors' content, the texts about referral plans and their legal disclaimers,
 * and picks from each the entry for one plan name. Fields arrive wrapped, so their content sits
 * under value, at both levels where they are nested.
 */
import type { Wrapped } from '@frontend/content-sdk';
import {
  useAppVersionCmsFilter,
  useDraftCmsFilter,
  useProductCmsFilter,
  useRewardsCms,
} from '@frontend/rewards-core';

const ONE_HOUR_MS = 3_600_000;

export interface ReferralContent {
  planName?: Wrapped<string>;
  appVersion?: Wrapped<string>;
  product?: Wrapped<string>;
  draft?: Wrapped<boolean>;
  discoverabilityBanner?: Wrapped<{ title?: Wrapped<string>; body?: Wrapped<string> }>;
  /** ISO 8601: for a plan that is offered for a while. */
  promotionEndsAt?: Wrapped<string>;
}

interface PlanRequest {
  blockQueries?: boolean;
  planName: string | undefined;
}

/** What editors have written about a referral plan. */
export function useReferralsCMS({ blockQueries = false, planName }: PlanRequest) {
  // The filters come from hooks, so they are made here and only applied inside select, where hooks
  // may not be called.
  const passesVersion = useAppVersionCmsFilter();
  const passesProduct = useProductCmsFilter();
  const passesDraft = useDraftCmsFilter();
  return useRewardsCms({
    params: { datasetName: 'referrals', blockQueries },
    options: {
      staleTime: ONE_HOUR_MS,
      // The first entry to pass all four checks wins, so the order of entries matters if several
      // match. The result is undefined if none does.
      select: (entries: readonly ReferralContent[]) =>
        entries.find(
          (entry) =>
            entry.planName?.value === planName &&
            passesVersion(entry.appVersion?.value) &&
            passesProduct(entry.product?.value) &&
            passesDraft(entry.draft?.value),
        ),
    },
  });
}

/** Of a plan that an experiment chooses. */
export const useReferralsSpecialPlanCMS = ({ planName }: { planName: string | undefined }) =>
  useReferralsCMS({ blockQueries: !planName, planName });

interface LegalContent {
  planName?: Wrapped<string>;
  legals?: Wrapped<{ disclaimer?: Wrapped<string> }>;
}

export const useReferralsLegalsCms = ({ blockQueries = false, planName }: PlanRequest) =>
  useRewardsCms({
    params: { datasetName: 'referrals_legals', blockQueries },
    options: {
      // Matches by plan name alone, without the filters for version, product and draft. An entry
      // without a disclaimer still gives an object, with the disclaimer undefined.
      select(entries: readonly LegalContent[]) {
        const entry = entries.find((each) => each.planName?.value === planName);
        return entry && { legals: { disclaimer: entry.legals?.value?.disclaimer?.value } };
      },
    },
  });
