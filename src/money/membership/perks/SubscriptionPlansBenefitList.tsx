/*
 * Turns a plan's benefit ids into rows of icon, title and explanation, without any action on them.
 * The ids are first resolved by `ResolvedBenefits`, then `Rows` builds a table of the benefits it
 * can describe and walks the ids through it. Airdrops are the exception: they hang on a switch of
 * their own, not on an id in the plan, and come last.
 */
import type { SpacingProps } from '@frontend/design-system-core';
import { Airdrop, EarnChart, LogoKoinly, Trade } from '@frontend/design-system-icons';
import { Container, Layout } from '@frontend/design-system-ui-kit-mobile';
import { useFormattedAsset, usePercentFormatter } from '@frontend/formatting-core';
import type { ResolvedSubscriptionBenefits } from '@frontend/zweb-internal-handlers';
import {
  useFormattedBoostedYieldBenefit,
  useIsAirdropBenefitEnabled,
  useUserHasSubscription,
} from '../../../customer/membershipStatus';
import { useIsAprToApyEnabled } from '../../../markets/earnRates';

import {
  SubscriptionPlansBenefitListItem,
  type SubscriptionPlansBenefitListItemProps,
} from '../pieces/SubscriptionPlansBenefitListItem';
import { useTranslation } from '../texts';
import { toKoinlyDiscount, useKoinly } from './koinly';
import { ResolvedBenefits } from './ResolvedBenefits';
import { findMaxRate } from './stablecoins';

interface BenefitsProps {
  benefits: readonly string[];
  /** In which amounts are told. */
  preferCurrency: string;
}

interface SubscriptionPlansBenefitListProps extends BenefitsProps, SpacingProps {
  /** On a surface of its own. */
  isRevamped?: boolean;
}

type Row = Pick<SubscriptionPlansBenefitListItemProps, 'icon' | 'primaryLabel' | 'secondaryLabel'>;

/**
 * All hooks run on every render, whether or not the benefit in question was resolved, so they are
 * given undefined rather than being skipped.
 */
function Rows({
  benefits,
  preferCurrency,
  resolved,
}: BenefitsProps & { resolved: ResolvedSubscriptionBenefits }) {
  const { t } = useTranslation();
  const hasDrops = useIsAirdropBenefitEnabled().enabled;
  const { hasActiveSubscriptionPlan: isMember } = useUserHasSubscription();
  const { isKoinlyEnabled } = useKoinly();
  const formatPercent = usePercentFormatter({ decimals: 'flex' });
  const free = resolved['ptl/fees_1'];
  // Rounded down so that the text never promises more than is left.
  const amount = useFormattedAsset(free?.remaining, preferCurrency, {
    decimals: 'exact',
    rounding: 'down',
  });
  // USDG competes here with the other assets, unlike in `useStablecoinBenefits`, which filters it
  // out before looking for the best rate.
  const best = findMaxRate(resolved['earn/boosted_yield'] ?? []);
  const rate = useFormattedBoostedYieldBenefit({
    boostedYieldBenefit: best,
    preferApy: useIsAprToApyEnabled(),
  });
  const koinly = resolved['koinly/discount_1'];
  // Keyed by benefit id. An entry is undefined when its benefit was not resolved or, for Koinly,
  // when the feature is off. To support another benefit, add its entry here; the loop below needs
  // no change.
  const rows: Record<string, Row | undefined> = {
    'ptl/fees_1': free && {
      icon: Trade,
      primaryLabel: t('SUBSCRIPTIONS.BENEFITS.FEES.TITLE'),
      // A member may have used a part of it.
      secondaryLabel:
        free.remaining &&
        t(isMember ? 'SUBSCRIPTIONS.PERKS.FEES.BODY' : 'SUBSCRIPTIONS.BENEFITS.FEES.BODY', {
          amount,
        }),
    },
    'earn/boosted_yield': best && {
      icon: EarnChart,
      primaryLabel: t('SUBSCRIPTIONS.BENEFITS.BOOSTED_YIELD.TITLE', { percent: rate ?? '' }),
      secondaryLabel: t('SUBSCRIPTIONS.BENEFITS.BOOSTED_YIELD.BODY', { asset: best.asset_name }),
    },
    'koinly/discount_1':
      isKoinlyEnabled && koinly
        ? {
            icon: LogoKoinly,
            primaryLabel: t('SUBSCRIPTIONS.BENEFITS.KOINLY.TITLE', {
              percent: formatPercent(toKoinlyDiscount(koinly.discount_percent)),
            }),
            secondaryLabel: t('SUBSCRIPTIONS.BENEFITS.KOINLY.BODY', {
              count: koinly.transaction_count,
            }),
          }
        : undefined,
  };
  return (
    <>
      {benefits.map((id) => {
        // The order comes from the plan, not from the table. With the ids koinly/discount_1,
        // something/new and ptl/fees_1, the Koinly row comes first, the unknown id yields
        // undefined and draws nothing, and the fees row follows.
        const row = rows[id];
        return row && <SubscriptionPlansBenefitListItem key={id} {...row} />;
      })}
      {hasDrops && (
        <SubscriptionPlansBenefitListItem
          icon={Airdrop}
          primaryLabel={t('SUBSCRIPTIONS.BENEFITS.AIRDROPS.TITLE')}
          secondaryLabel={t('SUBSCRIPTIONS.BENEFITS.AIRDROPS.BODY')}
        />
      )}
    </>
  );
}

/** What the membership gives, in words. A benefit that this version doesn't know is left out. */
export function SubscriptionPlansBenefitList({
  benefits,
  preferCurrency,
  isRevamped = false,
  ...spacing
}: SubscriptionPlansBenefitListProps) {
  // Built once and wrapped below, so both looks share the same rows and loading behaviour; only
  // the wrapper and its padding differ.
  const list = (
    <ResolvedBenefits benefits={benefits}>
      {(resolved) => (
        <Rows benefits={benefits} preferCurrency={preferCurrency} resolved={resolved} />
      )}
    </ResolvedBenefits>
  );
  // The caller's spacing is spread last and so overrides the default padding of the container.
  return isRevamped ? (
    <Container horizontalPaddingSize="md" verticalPaddingSize="none" {...spacing}>
      {list}
    </Container>
  ) : (
    <Layout {...spacing}>{list}</Layout>
  );
}
