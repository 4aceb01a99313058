/*
 * Works out which follow-up orders a buy can offer, and how to open the assistant for each.
 */
import { trackingPlan } from '@frontend/monorepo-tracking-legacy';
import { openRoute } from '../../../base/navigation';
import type { TradeSuccessParams } from '../success/TradeSuccessParams';

export interface TradeAssistantOffer
  extends Pick<TradeSuccessParams, 'amounts' | 'flowId' | 'refId'> {
  showTakeProfit: boolean;
  showStopLoss: boolean;
}

/** The orders that can follow a buy, each with the way to its prices. */
export function getAssistantEntries(offer: TradeAssistantOffer) {
  const { refId, flowId, amounts } = offer;
  // Number() gives 0 for "0" and NaN for a missing or non-numeric amount. Both are falsy, so such
  // a buy gets no entries.
  if (!refId || !Number(amounts.spend.amount) || !Number(amounts.receive.amount)) return [];
  const isShown = { tp: offer.showTakeProfit, sl: offer.showStopLoss };
  const offered = (['tp', 'sl'] as const).filter((orderType) => isShown[orderType]);
  return offered.map((orderType) => ({
    orderType,
    open() {
      trackingPlan.tradeAssistantOpened({ flowId, orderType, asset: amounts.receive.asset });
      // The whole offered list goes along, not just the chosen type, so that the screen can switch
      // between them.
      const params = { orderType, offered, refId, amounts };
      openRoute('Trade', { screen: 'TradeAssistant', params });
    },
  }));
}
