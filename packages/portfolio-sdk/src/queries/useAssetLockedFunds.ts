import { selectResult } from '@frontend/zweb-internal-handlers';
import { useCallback } from 'react';
import { withInitiator } from '../initiator';
import { type AssetLockedFunds, getAssetLockedFundsFromPortfolioDetail } from '../utils/holdings';
import type { PortfolioDetailAnswer, PortfolioQueryParams } from './portfolioQueryOptions';
import { usePortfolioDetail } from './usePortfolio';

interface LockedFundsArgs<Selected> {
  params: PortfolioQueryParams & { asset: string };
  options?: {
    enabled?: boolean;
    select?: (lockedFunds: AssetLockedFunds) => Selected;
    /** The part of the app that asks; one named in the request's own headers wins. */
    xInitiatedThrough?: string;
    subscribed?: boolean;
  };
}

/** What the customer owns of one asset but cannot trade; an error where they own none. */
export function useAssetLockedFundsFromPortfolioDetail<Selected = AssetLockedFunds>({
  params: { asset, accountId, options: requestOptions },
  options: { enabled = true, select, xInitiatedThrough, subscribed } = {},
}: LockedFundsArgs<Selected>) {
  const selectLockedFunds = useCallback(
    (answer: PortfolioDetailAnswer) => {
      const entry = selectResult(answer)?.assets?.find((held) => held.asset === asset);
      if (!entry) throw new Error('Asset not found in getPortfolioDetail');
      const lockedFunds = getAssetLockedFundsFromPortfolioDetail(entry);
      return (select ? select(lockedFunds) : lockedFunds) as Selected;
    },
    [asset, select],
  );
  return usePortfolioDetail({
    params: { accountId, options: withInitiator(requestOptions, xInitiatedThrough) },
    options: { enabled, subscribed, select: selectLockedFunds },
  });
}
