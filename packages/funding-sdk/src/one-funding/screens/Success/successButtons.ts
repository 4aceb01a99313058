/**
 * Chooses the buttons of the success screen from a few flags and returns them as plain data: a
 * text key, an action and an emphasis. Flags may be set together, and the first matching branch of
 * getSuccessButtons decides, so the order of its checks is the rule for which flag wins.
 */
export interface SuccessCase {
  isMoneyGramCashPickup?: boolean;
  isProDepositPending?: boolean;
  isProEnhancedSuccess?: boolean;
  hasTradeOffer?: boolean;
  hasApprovalRequest?: boolean;
  isSingleTransaction?: boolean;
  isWeb?: boolean;
  variant?: string;
}

export type SuccessAction = 'findLocations' | 'view' | 'explore' | 'convert' | 'buyBitcoin' | 'buy';

/**
 * Key is generic so that each text key keeps its literal type and isn't widened to string.
 */
const button = <Key extends string>(
  key: Key,
  action: SuccessAction,
  emphasis: 'medium' | 'high',
) => ({
  key,
  action,
  emphasis,
});

const BUY_BITCOIN = button('OneFunding.Success.BuyBitcoin', 'buyBitcoin', 'high');

export function getSuccessButtons(success: SuccessCase) {
  const view = button(
    `Common.General.${success.isSingleTransaction ? 'ViewTransaction' : 'ViewTransactions'}`,
    'view',
    'medium',
  );
  if (success.isMoneyGramCashPickup) {
    return [button('OneFunding.MoneyGram.Success.FindLocations', 'findLocations', 'high')];
  }
  if (success.isProDepositPending) {
    const what = success.isWeb ? 'ExploreMarkets' : 'ExploreAllFeatures';
    return [view, button(`OneFunding.Success.${what}`, 'explore', 'high')];
  }
  if (success.isProEnhancedSuccess) {
    return [button('OneFunding.Success.Convert', 'convert', 'medium'), BUY_BITCOIN];
  }
  // Without an offer one button is left. An approval request changes its text, but the action
  // stays 'view'.
  if (!success.hasTradeOffer) {
    return [
      success.hasApprovalRequest ? button('Common.General.ViewRequest', 'view', 'medium') : view,
    ];
  }
  const buyNow = button('OneFunding.Success.BuyNow', 'buy', 'high');
  // Any variant other than 'variant_b', undefined included, gets Buy now.
  return [view, success.variant === 'variant_b' ? BUY_BITCOIN : buyNow];
}
