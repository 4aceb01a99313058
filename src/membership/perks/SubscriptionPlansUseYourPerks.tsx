/*
 * Lists the perks of a subscription as rows, each drawn only if its own condition holds and each
 * leading to where the perk is used. Hooks at the top resolve the benefits and format their
 * amounts and percentages, and the markup then tests them one after another. A subscription that
 * isn't active keeps its rows, which are told that it has expired. The heading is drawn even if no
 * row follows.
 */
import { Airdrop, EarnChart, Gift, LogoKoinly, Trade } from '@frontend/design-system-icons';
import { Container, Layout, Text } from '@frontend/design-system-ui-kit-mobile';
import { useFormattedAsset } from '@frontend/formatting-core';
import { useIsAirdropBenefitEnabled } from '../../discoverCards/experiments';
import { useIsAprToApyEnabled } from '../../earn/useIsAprToApyEnabled';
import { useNavigateToEarn } from '../../earn/useNavigateToEarn';
import { useRootNavigation } from '../../navigation';
import { useTradeCallbacks } from '../../trade/router';
import {
  useBoostedYieldByAssetName,
  useFormattedBoostedYieldBenefit,
  useResolvedSubscriptionBenefits,
} from '../benefits';
import { SubscriptionPlansBenefitListItem } from '../pieces/SubscriptionPlansBenefitListItem';
import { useTranslation } from '../texts';
import type { UserSubscription } from '../useUserSubscription';
import { useFormattedKoinlyBenefitValues, useKoinly } from './koinly';
import { useIsBoostedStabelcoinBenefitEnabled, useStablecoinBenefits } from './stablecoins';

/** Each benefit with the way to make use of it. */
export function SubscriptionPlansUseYourPerks({
  subscription: { benefits, price, status },
}: {
  subscription: UserSubscription;
}) {
  const { t } = useTranslation();
  const { navigate } = useRootNavigation();
  const { buy } = useTradeCallbacks();
  const openEarn = useNavigateToEarn();
  // Only the trading row waits for this loading flag. It is drawn as loading at first, and goes
  // away again if the resolved benefits turn out to lack its entry.
  const { data, isLoading } = useResolvedSubscriptionBenefits({ benefits });
  // The row depends on this entry being there and not on what remains of it, so a remaining amount
  // of 0 still leaves the row in the list.
  const free = data?.['ptl/fees_1'];
  // The remaining amount is shown in the currency of the subscription's price. Hooks can't be
  // skipped, so this one also runs while there is no benefit yet, with undefined as its amount.
  const amount = useFormattedAsset(free?.remaining, price.currency_code, { decimals: 'none' });
  // This reads the subscription's own benefits and not the resolved data above, which is why its
  // row is tested without the loading flag.
  const { boostedYieldByAssetName: usdg } = useBoostedYieldByAssetName({
    assetName: 'USDG',
    benefits,
  });
  // The rate may come back undefined, in which case the row is still drawn, with a blank in place
  // of the percentage.
  const usdgRate = useFormattedBoostedYieldBenefit({
    boostedYieldBenefit: usdg,
    preferApy: useIsAprToApyEnabled(),
  });
  const stablecoins = useStablecoinBenefits(data);
  // This holds the coin itself and not just true, because && yields its right-hand side, and the
  // row reads the coin's asset_name from it. The hook has to stay on the left: behind the && it
  // would be called on some renders and skipped on others, which React forbids.
  const hasStablecoins = useIsBoostedStabelcoinBenefitEnabled() && stablecoins.maxRateStablecoin;
  const { isKoinlyConnected, isKoinlyEnabled, isKoinlyLoading } = useKoinly();
  const koinly = useFormattedKoinlyBenefitValues();
  const hasDrops = useIsAirdropBenefitEnabled().enabled;
  // Any status other than active counts as expired, so a status that is added later is treated
  // that way too unless it gets a case here.
  const isExpired = status !== 'active';

  return (
    <Layout gap={3}>
      <Text accessibilityRole="header" type="heading5">
        {t('SUBSCRIPTIONS.PERKS.TITLE')}
      </Text>
      <Container horizontalPaddingSize="md" verticalPaddingSize="none">
        {(isLoading || free) && (
          <SubscriptionPlansBenefitListItem
            icon={Trade}
            isExpired={isExpired}
            isLoading={isLoading}
            onPress={() => void buy()}
            primaryLabel={t('SUBSCRIPTIONS.PERKS.FEES.TITLE')}
            secondaryLabel={t('SUBSCRIPTIONS.PERKS.FEES.BODY', { amount })}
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
      </Container>
    </Layout>
  );
}
