/*
 * Compares a bundle's risk rating with the customer's and words the difference as a notice.
 * `useRiskRatingNotification` gathers both ratings and drops unknown ones;
 * `getRiskRatingNotification` then ranks them and returns a text, or null when there is nothing to
 * compare.
 */
import type { Translate } from '@frontend/monorepo-intl-legacy';
import type { ReferenceBundle } from '@frontend/zweb-internal-handlers';
import { useReferenceBundle } from '../../trade';
import { useTranslation } from '../texts';
import { useRecommendedBundles } from '../useRecommendedBundles';
import type { BundleForm } from './useBundleForm';

type RiskRating = NonNullable<ReferenceBundle['risk_rating']>;

/** The higher, the more can be lost. */
export const KycRiskRating: Record<RiskRating, number> = { unknown: 0, low: 1, medium: 2, high: 3 };

export function getRiskRatingNotification({
  kycEquitiesBundlesRiskRating: own,
  referenceBundleRiskRating: bundle,
  t,
}: {
  kycEquitiesBundlesRiskRating: RiskRating | undefined;
  referenceBundleRiskRating: RiskRating | undefined;
  t: Translate<`BUNDLES.TRANSACTION.RISK_RATING.${'HIGHER' | 'LOWER'}_RISK_BUNDLE`>;
}): { text: string } | null {
  // "unknown" is a non-empty string and passes this test, so callers have to filter it out first;
  // otherwise it would rank as 0, below "low".
  if (!own || !bundle || own === bundle) return null;
  // Equal ratings have already left, so whatever isn't higher is lower: high against medium is 3 >
  // 2, low against medium is 1 < 2.
  const isHigher = KycRiskRating[bundle] > KycRiskRating[own];
  return {
    text: t(
      isHigher
        ? 'BUNDLES.TRANSACTION.RISK_RATING.HIGHER_RISK_BUNDLE'
        : 'BUNDLES.TRANSACTION.RISK_RATING.LOWER_RISK_BUNDLE',
    ),
  };
}

/** Of a rating that isn't known there is nothing to say. */
const knownRating = (rating: RiskRating | undefined) =>
  rating && KycRiskRating[rating] ? rating : undefined;

/** Before a bundle of stocks is bought: how its risk compares with what suits the customer. */
export function useRiskRatingNotification({ isBuy, isEquity, bundle }: BundleForm) {
  const { t } = useTranslation();
  const { data: reference } = useReferenceBundle(bundle.asset);
  const { data: recommended } = useRecommendedBundles({ enabled: isBuy && isEquity });
  // For a sale the customer's rating is passed as undefined, so the result is null whatever the
  // bundle's rating is.
  return getRiskRatingNotification({
    kycEquitiesBundlesRiskRating: isBuy ? knownRating(recommended?.risk_rating) : undefined,
    referenceBundleRiskRating: knownRating(reference?.risk_rating),
    t,
  });
}
