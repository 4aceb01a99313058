/*
 * Picks the picture that goes with a trade, letting the order type decide before the side of the
 * trade does.
 */
import {
  Cash,
  FundAccountSmiley,
  Steps,
  Success,
  TargetPrice,
} from '@frontend/design-system-mobile-illustrations';
import type { TradeSuccessParams } from '../TradeSuccessParams';

const ILLUSTRATIONS = {
  buy: FundAccountSmiley,
  convert: Success,
  recurring_buy: Steps,
  sell: Cash,
  target_buy: TargetPrice,
};

export function getIllustrationSource({
  orderType,
  type,
}: Pick<TradeSuccessParams, 'orderType' | 'type'>) {
  // A convert with a target price also ends here, since type is not looked at yet.
  if (orderType.type === 'custom') return ILLUSTRATIONS.target_buy;
  return ILLUSTRATIONS[orderType.type === 'recurring' ? 'recurring_buy' : type];
}
