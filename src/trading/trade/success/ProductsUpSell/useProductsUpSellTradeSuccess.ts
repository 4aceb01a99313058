/*
 * Works out what follows a successful trade: turning on auto-earn if selected, then the offer of
 * the customer's variant, then the spin game, and otherwise a step back. The hook gathers
 * eligibility, referral data, available spins and the auto-earn state into one object for the
 * success sheet. Enrolment may run in place or on a separate screen, and both ways call back into
 * the same navigation function with a flag that keeps enrolment from starting again.
 */
import {
  useAutoEarnEligibility,
  useAutoEarnMetadata,
  useAutoEarnStrategies,
} from '@frontend/earn-sdk';
import { trackingPlan } from '@frontend/monorepo-tracking-legacy';
import { useReferrerData } from '@frontend/rewards-mobile';
import { StackActions, useRoute } from '@react-navigation/native';
import { useState } from 'react';
import { useRootNavigation } from '../../../../base/navigation';
import { useAutoEarnOffer } from '../successOffers/useAutoEarnTradeUpsell';
import { showAutoEarnToast, useTurnOnAutoEarn } from '../successOffers/useTurnOnAutoEarn';
import { useInviteCardSeen } from '../tradeBookkeeping';
import { useTradeSuccessParams } from '../useTradeSuccessParams';
import { type UpSellEligibilityInput, useProductsUpSellEnabled } from './eligibility';
import { type RecurringOrderInput, useMakeRecurringOrder } from './useMakeRecurringOrder';
import { useAvailableSpin } from './useProductsUpSellNavigation';

export interface ProductsUpSellState {
  isLoading: boolean;
  isEnabled: boolean;
  /** With `true`, the customer's choice about auto-earn has been carried out already. */
  navigateToNextScreen: (hasEnrolled?: boolean) => void;
  isAutoEarnVisible: boolean;
  /**
   * Both disclaimer flags are set only for the referrals variant; otherwise they are absent, and
   * the reader's own default applies.
   */
  isDisclaimerVisible?: boolean;
  isAutoEarnDisclaimerVisible?: boolean;
  autoEarnSelected: boolean;
  setAutoEarnSelected: (isSelected: boolean) => void;
}

/** Staking alone is turned on in place; a choice among several programmes has its own screen. */
function useEnrolInAutoEarn(receiveAsset: string | undefined) {
  const navigation = useRootNavigation();
  const route = useRoute();
  const { strategies } = useAutoEarnStrategies();
  const { inactiveAutoEarnTypes } = useAutoEarnMetadata();
  const { isPending, turnOn } = useTurnOnAutoEarn();

  async function enrol(onEnrolled: () => void) {
    trackingPlan.onboardingFeatureUpsellClicked({
      onboardingFeatureUpsell: 'Earn',
      buttonClicked: 'Auto Earn Enabled',
      earnAssetUpsell:
        strategies.find(({ asset }) => asset === receiveAsset)?.asset ?? 'not eligible',
    });
    // The caller enrols only when staking is among the inactive types, so a single inactive type
    // must be staking.
    if (inactiveAutoEarnTypes.length === 1) {
      // If turning on doesn't succeed, the customer stays on the success screen and can press
      // again.
      if (await turnOn()) onEnrolled();
      return;
    }
    navigation.navigate('AutoEarnProgramsActivation', {
      accessedFrom: 'EngageFlows/ProductsUpSell/TradeSuccess',
      allowContinueWithoutSelections: true,
      // The flow goes on after any outcome, but the toast appears only when something was
      // enrolled.
      onSuccessEnrollment(outcome) {
        if (outcome === 'enroll') showAutoEarnToast(true);
        // This has to bring back the success screen first, because the next step replaces the
        // current route.
        navigation.dispatch(StackActions.popTo(route.name, route.params));
        // The next step waits for a later turn of the event loop, so that it is dispatched after
        // the return and not in the same call.
        setTimeout(onEnrolled, 0);
      },
    });
  }

  return { enrol, isPending };
}

export function useProductsUpSellTradeSuccess(
  input: UpSellEligibilityInput & RecurringOrderInput,
): ProductsUpSellState {
  const navigation = useRootNavigation();
  const trade = useTradeSuccessParams();
  const variant = useProductsUpSellEnabled(input);
  // The referrer query is blocked unless its data can matter to this variant.
  const referrer = useReferrerData({ blockQuery: variant !== 'referrals' });
  const { hasSeenInviteCard } = useInviteCardSeen();
  const spin = useAvailableSpin(variant !== undefined);
  const { isAutoEarnAvailableToUser, isLoading: isEligibilityLoading } = useAutoEarnEligibility();
  const { inactiveAutoEarnTypes } = useAutoEarnMetadata();
  const isFullScreenOffer = useAutoEarnOffer()(trade) === 'fullScreen';
  const { canMakeItRecurring } = useMakeRecurringOrder(input);
  const { enrol, isPending } = useEnrolInAutoEarn(input.receiveAsset);
  const [autoEarnSelected, setAutoEarnSelected] = useState(false);
  // Shared by both results below, so the switch keeps working in either case.
  const choice = { autoEarnSelected, setAutoEarnSelected };

  // This return stands after all the hooks, since their order must be the same on each render.
  if (!variant)
    return {
      ...choice,
      isLoading: false,
      isEnabled: false,
      isAutoEarnVisible: false,
      navigateToNextScreen: () => navigation.goBack(),
    };

  // Each variant has its own condition: a recurring offer needs a repeatable buy, and a referral
  // offer needs loaded referrer data.
  const hasOffer =
    variant === 'recurring' ? canMakeItRecurring : referrer.isEnabled && Boolean(referrer.data);
  // The switch is tied to staking, while the disclaimer further down appears for any inactive
  // type.
  const isAutoEarnVisible = isAutoEarnAvailableToUser && inactiveAutoEarnTypes.includes('staking');

  // The order of the branches sets the priority. A referrals customer who has already seen the
  // invite card but has a spin goes past the second and third branches to the spin game. The third
  // branch needn't test the variant, because a recurring offer was caught before it. The parameter
  // ends the recursion: the call after enrolment passes true and skips the first branch.
  function navigateToNextScreen(hasEnrolled = false) {
    if (isAutoEarnVisible && autoEarnSelected && !hasEnrolled)
      void enrol(() => navigateToNextScreen(true));
    else if (hasOffer && variant === 'recurring') navigation.replace('RecurringUpSell', trade);
    else if (hasOffer && !hasSeenInviteCard) navigation.replace('ReferralsUpSell');
    else if (spin.isSpinAvailable) navigation.replace('SpinToWinUpSell');
    else navigation.goBack();
  }

  // A pending enrolment counts as loading too, which keeps the continue button busy until it is
  // done. A full-screen auto-earn offer switches this flow off even when there is something to
  // offer.
  return {
    ...choice,
    isLoading: referrer.isLoading || spin.isLoading || isEligibilityLoading || isPending,
    isEnabled:
      (hasOffer || spin.isSpinAvailable || isAutoEarnAvailableToUser) && !isFullScreenOffer,
    isAutoEarnVisible,
    navigateToNextScreen,
    ...(variant === 'referrals' && {
      isDisclaimerVisible: isAutoEarnAvailableToUser && inactiveAutoEarnTypes.length > 0,
      isAutoEarnDisclaimerVisible: isAutoEarnVisible,
    }),
  };
}
