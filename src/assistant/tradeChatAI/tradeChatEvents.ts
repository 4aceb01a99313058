/*
 * Reports button clicks in the chat and its terms to the tracking plan. The click helper takes the
 * place and the element up front and returns a function, so nothing is reported until that is
 * called.
 */
import { trackingPlan } from '@frontend/monorepo-tracking-legacy';

const click = (displayedIn: string, elementId: string) => () =>
  trackingPlan.elementClicked({ type: 'Button', displayedIn, elementId });

export const tradeChatEvents = {
  acceptTerms: click('TradeChatAITerms', 'Accept TradeChatAI Terms'),
  closeTerms: click('TradeChatAITerms', 'Close TradeChatAI Terms'),
  actionButton: click('TradeChat', 'ActionButton'),
  messageCopied: click('TradeChat', 'Copy Chat'),
  chatStarted: click('TradeChat', 'ChatStarted'),
  newQuestionTyped: click('TradeChat', 'ChatNewQuestionTyped'),
  newQuestionFollowUp: click('TradeChat', 'ChatFollowUp'),
  conversationStarter: click('TradeChat', 'ChatConversationStarter'),
};
