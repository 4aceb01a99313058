import { useEarnApyPercent } from '../../../../markets/earnRates';
import { USDG, useUSDGAutoConvert } from '../../../../markets/markets';

import type { TradeSuccessParams } from '../TradeSuccessParams';

/** What USDG earns, for somebody who has just turned dollars into it. */
export function useShowAutoConvert({ spend, receive }: TradeSuccessParams['amounts']) {
  const { isAutoConvertInTradeEnabled } = useUSDGAutoConvert();
  const apr = useEarnApyPercent(USDG);
  return isAutoConvertInTradeEnabled && spend.asset === 'USD' && receive.asset === USDG && apr;
}
