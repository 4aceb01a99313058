/*
 * Declares the payloads of the assistant's two analytics events by extending the global
 * AnalyticsEvents interface.
 */
import type { TradeAssistantOrderType } from './options';

interface AssistantEvent {
  flowId: string;
  orderType: TradeAssistantOrderType;
  asset: string;
}

declare global {
  interface AnalyticsEvents {
    tradeAssistantOpened: AssistantEvent;
    tradeAssistantOptionSelected: AssistantEvent & { percentageChange: number };
  }
}
