/*
 * Shows the weighted rate of a bundle in a small badge, or nothing when there is no rate to show.
 */
import { Badge } from '@frontend/design-system-ui-kit-mobile';
import type { ReferenceBundle } from '@frontend/zweb-internal-handlers';
import { tagsTexts, useIsAprToApyEnabled } from '../../markets/earnRates';

import { useBundleWeightedApr } from './useBundleWeightedApr';

const { useTranslation } = tagsTexts;

/** What a bundle earns as a whole. */
export function BundleAprBadge({
  referenceBundleData,
}: {
  referenceBundleData: ReferenceBundle | undefined;
}) {
  const { t } = useTranslation();
  // This picks the text key, `EARN.SHARED_VIEW.APY` or `EARN.SHARED_VIEW.APR`.
  const rate = useIsAprToApyEnabled() ? 'APY' : 'APR';
  const { formattedApr, hasEligibleAssets, isLoading } = useBundleWeightedApr({
    referenceBundleData,
  });
  // It stands below the hooks, since React needs the same hooks to run on every render.
  if (isLoading || !hasEligibleAssets || !formattedApr) return null;
  const text = t(`EARN.SHARED_VIEW.${rate}`, { amount: formattedApr });
  return <Badge emphasis="low" size="sm" text={text} tone="positive" />;
}
