/*
 * Maps the route name "Trade" to the component that renders it.
 */
import { TradeRouter } from './router/TradeRouter';

export const screens = { Trade: TradeRouter };
