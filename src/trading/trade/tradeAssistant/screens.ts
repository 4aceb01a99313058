/*
 * Pairs the `TradeAssistant` route with the component that draws it.
 */
import { TradeAssistant } from './TradeAssistant';

export const screens = { TradeAssistant };
