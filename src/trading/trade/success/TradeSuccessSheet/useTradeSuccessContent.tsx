/*
 * Gathers what a success host needs: the content type, the body, the buttons and the dismiss
 * handler. Several offer hooks each say whether their offer applies, chooseContentType settles on
 * one of them, and that choice then drives both what is drawn and what happens on closing. The
 * up-sell state is read once at the top and handed down, so the choice, the body and the buttons
 * work from the same values.
 */
import { trackingPlan } from '@frontend/monorepo-tracking-legacy';
import {
  accountProfileTierSelector,
  type StateWithUserAccount,
} from '@frontend/monorepo-user-account-legacy';
import { useSelector } from 'react-redux';
import { useCloseThen } from '../../../../base/navigation';
import type { ProductsUpSellState } from '../ProductsUpSell/useProductsUpSellTradeSuccess';
import { useNavigateToSpinGame, useShowSpinToWin } from '../successOffers/spinToWin';
import { useAppRating } from '../successOffers/useAppRating';
import { useAutoEarnTradeUpsell } from '../successOffers/useAutoEarnTradeUpsell';
import { useProductsUpsell } from '../successOffers/useProductsUpsell';
import { useShowAutoConvert } from '../successOffers/useShowAutoConvert';
import { useShowTradeAssistant } from '../successOffers/useShowTradeAssistant';
import { useTradeSuccessParams } from '../useTradeSuccessParams';
import { chooseContentType, TradeSuccessContentType } from './contentType';
import { TradeSuccessBodyContent } from './TradeSuccessBodyContent';
import { TradeSuccessButtons } from './TradeSuccessButtons';

/**
 * An empty tier counts as unverified, and that holds back the trade assistant below.
 */
const useIsTierUnverified = () =>
  useSelector((state: StateWithUserAccount) => !accountProfileTierSelector(state));

function useTradeSuccessContentType({ productsUpSell }: { productsUpSell: ProductsUpSellState }) {
  const trade = useTradeSuccessParams();
  const autoEarn = useAutoEarnTradeUpsell(trade);
  const { shouldShowSpinToWinCard, spinToWinLoading } = useShowSpinToWin(trade);
  // The amounts are spread on top of the trade, so that spend and receive sit beside its other
  // fields.
  const { showTradeAssistant } = useShowTradeAssistant({ ...trade, ...trade.amounts });
  const isUnverified = useIsTierUnverified();
  // Several entries may be true at once. An enabled up-sell with auto-earn visible sets both
  // AutoEarnSelect and ProductsUpSell, and the first wins by its rank. A loading up-sell already
  // claims its place, which keeps a lower offer from showing and then being replaced. One hook is
  // called inside this literal; the literal is evaluated on each render, so the order of hooks
  // stays the same.
  return chooseContentType(trade, {
    AutoEarnFullScreen: autoEarn.shouldDisplayAutoEarnFullScreen,
    AutoEarnSelect: productsUpSell.isEnabled && productsUpSell.isAutoEarnVisible,
    ProductsUpSell: productsUpSell.isEnabled || productsUpSell.isLoading,
    // A first order nearly always brings a spin, so its card holds its place while we ask.
    SpinToWin: shouldShowSpinToWinCard || (spinToWinLoading && trade.isFirstOrder),
    AutoConvert: Boolean(useShowAutoConvert(trade.amounts)),
    AutoEarn: autoEarn.shouldDisplayAutoEarn,
    TradeAssistant: showTradeAssistant && !isUnverified,
  });
}

function useTradeSuccessDismissHandler(successContentType: TradeSuccessContentType) {
  const closeThen = useCloseThen();
  const openSpinGame = useNavigateToSpinGame();
  const { shouldShowAppRating, showAppRating } = useAppRating();
  return () => {
    // Leaving the select offer is tracked as an exit before the view closes; the other content
    // types send nothing from here.
    if (successContentType === TradeSuccessContentType.AutoEarnSelect)
      trackingPlan.onboardingFeatureUpsellClicked({
        onboardingFeatureUpsell: 'Earn',
        buttonClicked: 'Exit',
      });
    // The next view is handed to closeThen as a callback, so that leaving the success view and
    // opening what follows go through one call.
    closeThen(() => {
      // The rating is asked for only when no spin was on view. The else hangs on the content type,
      // so a missing spin route does not lead to the rating instead.
      if (successContentType === TradeSuccessContentType.SpinToWin) openSpinGame?.();
      else if (shouldShowAppRating) showAppRating();
    });
  };
}

export function useTradeSuccessContent() {
  const productsUpSell = useProductsUpsell();
  const successContentType = useTradeSuccessContentType({ productsUpSell });
  const handleDismiss = useTradeSuccessDismissHandler(successContentType);
  // The same handler goes to the body, to the buttons and back to the host, so each way out has
  // the same tracking and follow-up.
  const shared = { successContentType, productsUpSell, onDismiss: handleDismiss };
  return {
    successContentType,
    successContent: <TradeSuccessBodyContent {...shared} />,
    successButtons: <TradeSuccessButtons {...shared} />,
    handleDismiss,
  };
}
