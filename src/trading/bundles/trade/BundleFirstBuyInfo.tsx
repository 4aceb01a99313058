/*
 * Tells a first-time buyer how a bundle is rebalanced, with a link to the FAQ. The symbol is
 * looked up with `useReferenceBundle`; its type and rebalance interval then pick one translation
 * key, and skeleton lines hold the place while the lookup is loading.
 */
import { Layout, Text } from '@frontend/design-system-ui-kit-mobile';
import { trackingPlan } from '@frontend/monorepo-tracking-legacy';
import { memo } from 'react';
import { getBundleType } from '../../../markets/markets';
import { useReferenceBundle } from '../../trade';

import { bundlesInfoService } from '../bundlesInfoService';
import { Trans } from '../texts';

const PREFIX = 'BUNDLES.TRANSACTION.FIRST_BUY_RECURRING_INTERVAL_';

/**
 * `undefined` in the value type makes the compiler demand a fallback for an interval that isn't
 * listed here.
 */
const INTERVALS: Record<
  string,
  'DAILY' | 'WEEKLY' | 'MONTHLY' | 'QUARTERLY' | 'YEARLY' | undefined
> = { day: 'DAILY', week: 'WEEKLY', month: 'MONTHLY', quarter: 'QUARTERLY', year: 'YEARLY' };

/**
 * A tokenized bundle gets its own text whatever its interval. Otherwise "week" gives the WEEKLY
 * key, and an interval that is missing or not listed gives DEFAULT. `as const` keeps the key a
 * literal type, which a plain string would lose.
 */
const firstBuyTextKey = (bundleType: string | undefined, rebalanceInterval = '') =>
  `${PREFIX}${bundleType === 'tokenized' ? 'TOKENIZED' : (INTERVALS[rebalanceInterval] ?? 'DEFAULT')}_INFO` as const;

function learnMore() {
  trackingPlan.elementClicked({
    elementId: 'bundle-first-buy-view-learn-more',
    type: 'Button',
    displayedIn: 'BundleFirstBuy',
  });
  void bundlesInfoService.openBundlesFAQ();
}

/** For a customer who buys a bundle for the first time: how often it changes by itself. */
export const BundleFirstBuyInfo = memo(function BundleFirstBuyInfo({ symbol }: { symbol: string }) {
  const { data: bundle, isLoading } = useReferenceBundle(symbol);
  if (isLoading) {
    return (
      <Layout align="center">
        <Text skeleton skeletonWidth={220} type="body3" />
        <Text skeleton skeletonWidth={220} type="body3" />
        <Text skeleton skeletonWidth={120} type="body3" />
      </Layout>
    );
  }
  // If loading ends without a bundle, both arguments are undefined and the DEFAULT text is shown
  // in place of an error.
  return (
    <Text textAlign="center" tone="neutral" type="body3">
      <Trans
        components={{ Link: <Text onPress={learnMore} tone="brand" type="body3" /> }}
        i18nKey={firstBuyTextKey(bundle && getBundleType(bundle), bundle?.rebalance_interval)}
      />
    </Text>
  );
});
