/*
 * Maps the route name Portfolio to the component that renders it.
 */
import { PortfolioScreen } from './PortfolioScreen';

export const screens = { Portfolio: PortfolioScreen };
