/*
 * Fits the rewards package's deposit match screens into this app. The wrappers read the route
 * parameters and fill in what the package leaves open, such as illustrations, gradient text and
 * the ways to deposit or transfer. The map at the end connects them to the route names, which are
 * not always the names of the components.
 */
import { CoinsStack, CoinsStackSilver } from '@frontend/design-system-mobile-illustrations';
import { Layout, Text, TransparentVideo } from '@frontend/design-system-ui-kit-mobile';
import * as Package from '@frontend/rewards-mobile';
import { useRouteParams } from '../../../base/navigation';
import { GoldenText, useHasActiveVorlanPlusSubscription } from '../../../customer/membershipStatus';
import { nameDepositMethods, useLocalizedFunding } from '../../../money/funding';
import { useTransferInNavigation } from '../../../trading/equities';

import { NextBestActionList } from '../nextBestAction/NextBestActionList';
import { VorlanPlusItemUpsell } from '../VorlanPlusItemUpsell';
import { useTranslation } from './texts';

/**
 * Serves the route `DepositMatchIncentiveDetailsLegacy`, despite the resemblance to the newer
 * route's name. The optional call in `onDepositPress` makes a press do nothing while there is no
 * funding starter.
 */
function DepositMatchIncentiveDetail() {
  const { incentiveId } = useRouteParams<'DepositMatchIncentiveDetailsLegacy'>();
  const { startLocalizedFunding } = useLocalizedFunding();
  return (
    <Package.DepositMatchIncentiveDetailsLegacy
      GradientText={GoldenText}
      RewardIllustration={
        <TransparentVideo height={100} loop={false} source={CoinsStack} width={100} />
      }
      incentiveId={incentiveId}
      isVorlanPlusSubscriptionActive={useHasActiveVorlanPlusSubscription()}
      onDepositPress={() => startLocalizedFunding?.()}
    />
  );
}

/**
 * The package decides when this appears, by calling `renderPostPayoutSection`, and supplies the
 * name; the route's `incentiveId` is not used for it.
 */
function PostPayoutSection({ incentiveName }: { incentiveName: string }) {
  const { t } = useTranslation();
  return (
    <Layout gap={4} spacingTop={5}>
      <Text accessibilityRole="header" tone="primary" type="heading5">
        {t('DEPOSIT_MATCH_EXPERIMENT.EXPLORE_MORE_WAYS_TO_GROW')}
      </Text>
      <NextBestActionList incentiveName={incentiveName} />
    </Layout>
  );
}

/**
 * Serves `DepositMatchIncentiveDetails`, the route behind the feature flag. Its render props let
 * the package choose the illustration's size and the contents of the upsell, while the components
 * stay this app's own.
 */
function DepositMatchIncentiveDetailsV2Screen() {
  const { incentiveId } = useRouteParams<'DepositMatchIncentiveDetails'>();
  const { navigateToTransferIn } = useTransferInNavigation();
  return (
    <Package.DepositMatchIncentiveDetails
      GradientText={GoldenText}
      incentiveId={incentiveId}
      onACATsTransferPress={navigateToTransferIn}
      renderPostPayoutSection={(incentiveName) => (
        <PostPayoutSection incentiveName={incentiveName} />
      )}
      renderRewardIllustration={(size) => (
        <TransparentVideo {...size} loop={false} source={CoinsStackSilver} />
      )}
      renderVorlanPlusUpsell={(offer) => <VorlanPlusItemUpsell {...offer} />}
    />
  );
}

/**
 * The route parameters are spread whole, so one added to the route's type reaches the package's
 * panel without a change here.
 */
function DepositMatchGracePeriodPanel() {
  const params = useRouteParams<'DepositMatchGracePeriodPanel'>();
  const { navigateToTransferIn } = useTransferInNavigation();
  return (
    <Package.DepositMatchGracePeriodPanel {...params} onTransferPress={navigateToTransferIn} />
  );
}

/**
 * `GradientText` stands after the spread, so a route parameter of that name could not replace it.
 */
const DepositMatchDetailsPanel = () => (
  <Package.DepositMatchDetailsPanel
    {...useRouteParams<'DepositMatchDetailsPanel'>()}
    GradientText={GoldenText}
  />
);

/**
 * Lists the funding methods that the opener put into the route, as the offer screen does with
 * those that qualify; nothing is looked up from a plan here. They pass through
 * `nameDepositMethods` before display. The deposit button never shows as loading, since this panel
 * does not wait for funding methods the way the offer screen does.
 */
function IncentiveEligibleDepositsPanel() {
  const { fundingMethods } = useRouteParams<'IncentiveEligibleDepositsPanel'>();
  const { startLocalizedFunding } = useLocalizedFunding();
  return (
    <Package.IncentiveEligibleDepositMethodsPanel
      fundingMethods={nameDepositMethods(fundingMethods)}
      isDepositLoading={false}
      onDepositPress={startLocalizedFunding}
    />
  );
}

/**
 * The keys have to equal the route names declared in `feature.ts`. `ACATsInfoPanel` needs nothing
 * from this app and is the package's component itself.
 */
export const screens = {
  ACATsInfoPanel: Package.ACATsInfoPanel,
  DepositMatchDetailsPanel,
  DepositMatchGracePeriodPanel,
  DepositMatchIncentiveDetails: DepositMatchIncentiveDetailsV2Screen,
  DepositMatchIncentiveDetailsLegacy: DepositMatchIncentiveDetail,
  IncentiveEligibleDepositsPanel,
};
