/*
 * Turns the customer's portfolio, valued in the borrow asset, into the options for repaying a
 * loan. The list is built twice: first without limits, to find what would have to be sold, and
 * then with the limits requested for just those assets. The options are held back until that
 * request has answered or failed, so that they don't change their minimums under the customer.
 * With nothing to sell, no limits are requested.
 */
import { queryRequestParam } from '@frontend/app-core';
import { useGetBulkPtlQuoteLimits } from '@frontend/cts-core';
import { createPortfolioDetailQueryOptions } from '@frontend/portfolio-sdk';
import type {
  BulkQuoteLimits,
  PortfolioDetailAsset,
  PtlAsset,
} from '@frontend/zweb-internal-handlers';
import { useQuery } from '@tanstack/react-query';
import { useMemo } from 'react';
import { useSelector } from 'react-redux';
import { ptlAssetsMapSelector } from '../../../base/observables';
import { isDirectRepayAsset } from './repayAmounts';
import type { LoanRepayBalanceOption } from './repayTypes';

const USUAL_DECIMALS = 8;

interface Sources {
  borrowAsset: string;
  held: readonly PortfolioDetailAsset[];
  tradable: Readonly<Record<string, Pick<PtlAsset, 'status' | 'decimals'> | undefined>>;
  limits?: BulkQuoteLimits['asset_limits'];
}

/** What pays directly comes first, then the most valuable. Stocks can't repay a loan. */
function listRepayBalanceOptions({
  borrowAsset,
  held,
  tradable,
  limits = {},
}: Sources): LoanRepayBalanceOption[] {
  // Without the list, the backend decides which can be sold.
  const isListMissing = Object.keys(tradable).length === 0;
  return held
    .filter(({ class: assetClass = 'currency', avail_trade }) => {
      // A holding without a class counts as a currency, and one with nothing available to trade is
      // left out.
      return assetClass === 'currency' && Number(avail_trade) > 0;
    })
    .map(({ asset, class: assetClass = 'currency', avail_trade, avail_trade_value }) => {
      // Direct money is worth its own balance, one for one, whatever value the portfolio gives. It
      // also carries no fee and counts as tradable without a look at the list.
      const isDirect = isDirectRepayAsset(asset, borrowAsset);
      const balance = Number(avail_trade);
      const decimals = tradable[asset]?.decimals ?? USUAL_DECIMALS;
      // Without a limit, the precision and the smallest sale stay undefined, and the amounts code
      // then treats the minimum as 0.
      const limit = limits[asset]?.spendLimits;
      return {
        asset,
        assetClass,
        availableBalance: balance,
        availableValueInBorrowAsset: isDirect ? balance : Number(avail_trade_value ?? 0),
        maxAmountDecimals: decimals,
        quoteAmountDecimals: limit?.precision,
        isDirectRepayAsset: isDirect,
        chargesRepayFee: !isDirect,
        minimumSale: limit && Number(limit.minimum_tradable_amount),
        isTradable: isDirect || isListMissing || tradable[asset]?.status === 'tradable',
      };
    })
    .toSorted(
      (one, other) =>
        Number(other.isDirectRepayAsset) - Number(one.isDirectRepayAsset) ||
        other.availableValueInBorrowAsset - one.availableValueInBorrowAsset,
    );
}

/** What the customer could repay with. */
export function useRepayBalanceOptions(borrowAsset: string) {
  const detail = useQuery(
    createPortfolioDetailQueryOptions({ params: { quoteCurrency: borrowAsset } }),
  );
  const tradable = useSelector(ptlAssetsMapSelector);
  const { data } = detail;
  // Only tradable assets that need a sale are asked about; the direct ones have no use for a
  // limit.
  const sold = useMemo(
    () =>
      listRepayBalanceOptions({ borrowAsset, held: data?.assets ?? [], tradable }).flatMap(
        ({ asset, isDirectRepayAsset: isDirect, isTradable }) =>
          isDirect || !isTradable ? [] : { asset },
      ),
    [borrowAsset, data, tradable],
  );
  const limits = useGetBulkPtlQuoteLimits({
    params: {
      query: queryRequestParam,
      payload: { spend_assets: sold, receive_assets: [{ asset: borrowAsset }] },
    },
    options: { enabled: sold.length > 0 },
  });
  // A failed request counts as known too. The customer then gets options without minimums instead
  // of waiting for good.
  const isKnown = sold.length === 0 || limits.data !== undefined || limits.isError;
  const options = useMemo(
    () =>
      data &&
      listRepayBalanceOptions({
        borrowAsset,
        held: data.assets,
        tradable,
        limits: limits.data?.asset_limits,
      }),
    [borrowAsset, data, tradable, limits.data],
  );
  // The error is the portfolio's alone, as the options can do without the limits.
  return { data: isKnown ? options : undefined, isError: detail.isError, refetch: detail.refetch };
}
