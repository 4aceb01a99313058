/*
 * Maps route names to the portfolio screen and the introduction panels; a panel named Portfolio
 * would replace the screen, as it is spread last.
 */
import { introPanels } from './introductions/panels';
import { PortfolioScreen } from './PortfolioScreen';

export const screens = { Portfolio: PortfolioScreen, ...introPanels };
