/*
 * Lists the perks of an existing subscription, each row leading to the place where the perk is
 * used: a purchase, the asset, earning, the Koinly sheet or the explanation of drops. The benefits
 * of the subscription are resolved first and then handed to `Perks`, which shows a row only for
 * what is resolved or switched on. Any status other than active counts as expired: the rows stay
 * visible, but the list item drops their press handlers. It has to be rendered inside
 * `SubscriptionPlansContextProvider`, since the Koinly values come from the plan in that context.
 */
import { Airdrop, EarnChart, Gift, LogoKoinly, Trade } from '@frontend/design-system-icons';
import { Container, Layout, Text } from '@frontend/design-system-ui-kit-mobile';
import { useFormattedAsset } from '@frontend/formatting-core';
import type { ResolvedSubscriptionBenefits } from '@frontend/zweb-internal-handlers';
import { useRootNavigation } from '../../../base/navigation';
import {
  type UserSubscription,
  useBoostedYieldByAssetName,
  useFormattedBoostedYieldBenefit,
  useIsAirdropBenefitEnabled,
} from '../../../customer/membershipStatus';
import { useIsAprToApyEnabled } from '../../../markets/earnRates';
import { useTradeCallbacks } from '../../../trading/trade';
import { useNavigateToEarn } from '../../earn';

import { SubscriptionPlansBenefitListItem } from '../pieces/SubscriptionPlansBenefitListItem';
import { useTranslation } from '../texts';
import { useFormattedKoinlyBenefitValues, useKoinly } from './koinly';
import { ResolvedBenefits } from './ResolvedBenefits';
import { useIsBoostedStabelcoinBenefitEnabled, useStablecoinBenefits } from './stablecoins';

interface PerksProps {
  subscription: UserSubscription;
}

/**
 * The order of the rows is fixed here and doesn't follow the order of the subscription's benefits.
 */
function Perks({
  subscription: { benefits, price, status },
  resolved,
}: PerksProps & { resolved: ResolvedSubscriptionBenefits }) {
  const { t } = useTranslation();
  const { navigate } = useRootNavigation();
  const { buy } = useTradeCallbacks();
  const openEarn = useNavigateToEarn();
  const free = resolved['ptl/fees_1'];
  // Told in the currency in which the subscription is priced, and rounded down so as not to
  // overstate what remains.
  const amount = useFormattedAsset(free?.remaining, price.currency_code, {
    decimals: 'exact',
    rounding: 'down',
  });
  // USDG has a row of its own, which opens the asset. The stablecoin row further down leaves USDG
  // out, so the same rate isn't offered twice.
  const { boostedYieldByAssetName: usdg } = useBoostedYieldByAssetName({
    assetName: 'USDG',
    benefits,
  });
  const usdgRate = useFormattedBoostedYieldBenefit({
    boostedYieldBenefit: usdg,
    preferApy: useIsAprToApyEnabled(),
  });
  const stablecoins = useStablecoinBenefits(resolved);
  // Holds the benefit itself rather than a plain true, so the row below can read `asset_name` from
  // it without another check. The hook stands on the left of `&&` and therefore runs on every
  // render; on the right it would be called conditionally.
  const hasStablecoins = useIsBoostedStabelcoinBenefitEnabled() && stablecoins.maxRateStablecoin;
  const { isKoinlyConnected, isKoinlyEnabled, isKoinlyLoading } = useKoinly();
  // Read from the plan in the context, not from `resolved`, which belongs to the subscription
  // passed in.
  const koinly = useFormattedKoinlyBenefitValues();
  const hasDrops = useIsAirdropBenefitEnabled().enabled;
  // Besides blocking the press, this changes the fee text: an active member reads about the perk
  // in use, a former one gets the general wording that the benefit list shows to non-members.
  const isExpired = status !== 'active';

  return (
    <>
      {free && (
        <SubscriptionPlansBenefitListItem
          icon={Trade}
          isExpired={isExpired}
          onPress={() => void buy()}
          primaryLabel={t('SUBSCRIPTIONS.PERKS.FEES.TITLE')}
          secondaryLabel={
            free.remaining &&
            t(isExpired ? 'SUBSCRIPTIONS.BENEFITS.FEES.BODY' : 'SUBSCRIPTIONS.PERKS.FEES.BODY', {
              amount,
            })
          }
        />
      )}
      {usdg && (
        <SubscriptionPlansBenefitListItem
          icon={Gift}
          isExpired={isExpired}
          onPress={() => navigate('Asset', { assetName: 'USDG', assetClass: 'currency' })}
          primaryLabel={t('SUBSCRIPTIONS.PERKS.USDG.TITLE')}
          secondaryLabel={t('SUBSCRIPTIONS.PERKS.USDG.BODY', { percent: usdgRate ?? '' })}
        />
      )}
      {hasStablecoins && (
        <SubscriptionPlansBenefitListItem
          icon={EarnChart}
          isExpired={isExpired}
          onPress={openEarn && (() => openEarn())}
          primaryLabel={t('SUBSCRIPTIONS.PERKS.BOOSTED.TITLE')}
          secondaryLabel={t('SUBSCRIPTIONS.PERKS.BOOSTED.BODY', {
            percent: stablecoins.stablecoinAprPercent ?? '',
            asset: hasStablecoins.asset_name,
          })}
        />
      )}
      {isKoinlyEnabled && koinly.koinlyDiscountBenefit && (
        <SubscriptionPlansBenefitListItem
          icon={LogoKoinly}
          isExpired={isExpired}
          isLoading={isKoinlyLoading}
          onPress={() => navigate('KoinlyBenefitSheet')}
          primaryLabel={t('SUBSCRIPTIONS.BENEFITS.KOINLY.TITLE', {
            percent: koinly.koinlyDiscountPercentage,
          })}
          secondaryLabel={
            isKoinlyConnected
              ? t('SUBSCRIPTIONS.KOINLY.CONNECTED')
              : t('SUBSCRIPTIONS.BENEFITS.KOINLY.BODY', {
                  count: koinly.koinlyDiscountTransactions ?? 0,
                })
          }
        />
      )}
      {hasDrops && (
        <SubscriptionPlansBenefitListItem
          icon={Airdrop}
          isExpired={isExpired}
          onPress={() => navigate('HowDropsWork')}
          primaryLabel={t('SUBSCRIPTIONS.BENEFITS.AIRDROPS.TITLE')}
          secondaryLabel={t('SUBSCRIPTIONS.BENEFITS.AIRDROPS.BODY')}
        />
      )}
    </>
  );
}

/** Each benefit with the way to make use of it. */
export function SubscriptionPlansUseYourPerks({ subscription }: PerksProps) {
  const { t } = useTranslation();
  // Worked out here as well as in `Perks`, because the heading is shown outside `ResolvedBenefits`
  // and doesn't wait for the benefits.
  const isExpired = subscription.status !== 'active';
  return (
    <Layout gap={3}>
      <Text accessibilityRole="header" type="heading5">
        {t(isExpired ? 'SUBSCRIPTIONS.PERKS.TITLE_expired' : 'SUBSCRIPTIONS.PERKS.TITLE')}
      </Text>
      <Container horizontalPaddingSize="md" verticalPaddingSize="none">
        <ResolvedBenefits benefits={subscription.benefits}>
          {(resolved) => <Perks resolved={resolved} subscription={subscription} />}
        </ResolvedBenefits>
      </Container>
    </Layout>
  );
}
