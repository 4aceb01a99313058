/**
 * Decides whether the portfolio fetches answer as failed, from a launch value or, where that is
 * null or undefined, an environment variable.
 */
export type DexPortfolioFailureMode = 'none' | 'apiFailed';

let launchMode: unknown;

/** A test run names the mode in its launch arguments. */
export function setDexPortfolioFailureMode(mode: unknown): void {
  launchMode = mode;
}

export function getDexPortfolioFailureMode(): DexPortfolioFailureMode {
  // An unknown launch value still hides the variable, and gives 'none'.
  const mode = launchMode ?? process.env.EXPO_PUBLIC_DEX_PORTFOLIO_FAILURE_MODE;
  return mode === 'apiFailed' ? mode : 'none';
}

export const shouldFailDexPortfolioSummary = () => getDexPortfolioFailureMode() === 'apiFailed';
export const shouldFailDexPortfolioChart = () => getDexPortfolioFailureMode() === 'apiFailed';
