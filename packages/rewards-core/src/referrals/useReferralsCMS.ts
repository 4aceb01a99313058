/*
 * Finds the CMS entry for one referral plan. The three filter hooks supply predicates, and
 * `select` applies them to the loaded entries together with the plan name.
 */
import type { Wrapped } from '@frontend/content-sdk';
import { useAppVersionCmsFilter, useDraftCmsFilter, useProductCmsFilter } from '../cms/filters';
import { useRewardsCms } from '../cms/useRewardsCms';

const ONE_HOUR_MS = 3_600_000;

export interface ReferralContent {
  planName?: Wrapped<string>;
  appVersion?: Wrapped<string>;
  product?: Wrapped<string>;
  draft?: Wrapped<boolean>;
  discoverabilityBanner?: Wrapped<{ title?: Wrapped<string>; body?: Wrapped<string> }>;
}

/** What editors have written about a referral plan. */
export function useReferralsCMS({
  blockQueries,
  planName,
}: {
  blockQueries: boolean;
  planName: string | undefined;
}) {
  // Hooks can't be called inside `select`, so the predicates are fetched here and used there.
  const passesVersion = useAppVersionCmsFilter();
  const passesProduct = useProductCmsFilter();
  const passesDraft = useDraftCmsFilter();
  return useRewardsCms({
    params: { datasetName: 'referrals', blockQueries },
    options: {
      staleTime: ONE_HOUR_MS,
      // The first entry that passes wins, so order matters where several carry the same plan name.
      // If none passes, the selection is undefined.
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
