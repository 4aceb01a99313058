import { getKey } from '@frontend/trade-foundation';
import { portfolioDetailByAsset$ } from '../../../../markets/markets';

const PATIENCE_MS = 10_000;

/** Waits until what was bought shows in the portfolio. */
export const instantBalanceWatcher = {
  waitForAssetBalanceChange: (
    asset: string,
    minimumBalance: number,
    timeoutMs = PATIENCE_MS,
  ): Promise<{ success: boolean }> =>
    new Promise((resolve) => {
      const held$ = portfolioDetailByAsset$(getKey({ asset, asset_class: 'currency' }));
      const isThere = () => (held$.peek()?.total_cash_balance ?? 0) >= minimumBalance;
      if (isThere()) return resolve({ success: true });
      const end = (success: boolean) => {
        clearTimeout(timer);
        unsubscribe();
        resolve({ success });
      };
      const timer = setTimeout(() => end(false), timeoutMs);
      const unsubscribe = held$.subscribe(() => isThere() && end(true));
      // What follows it may have asked anew, and been answered, as the subscription began.
      if (isThere()) end(true);
    }),
};
