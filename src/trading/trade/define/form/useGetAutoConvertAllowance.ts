/*
 * Finds out how much may still be changed between USD and USDG by asking for quote limits with a
 * probe balance and reading the allowance from the refusal. The result is capped by what is held
 * of the spent currency. For other pairs, or with the flag off, the queries are not enabled and
 * the allowance is undefined.
 */
import { data } from '@frontend/cts-core';
import { useBooleanFlag } from '@frontend/monorepo-feature-flags-legacy';
import { isZwebRequestErrorWithAtLeastOneError } from '@frontend/zweb-request';
import { USDG, usePortfolioAssetDetail } from '../../../../markets/markets';

/** Beyond any allowance, so that the backend refuses it and names the real one. */
const PROBE_BALANCE = '100000';

const isDollar = (code: string | undefined) => code === 'USD' || code === USDG;
const toDollar = (code: string | undefined) => ({
  asset: code === USDG ? USDG : 'USD',
  class: 'currency',
});

/** The refusal's field reads "allowance: 250". */
function readAllowance(error: unknown): number | undefined {
  const field = isZwebRequestErrorWithAtLeastOneError(error)
    ? error.zwebErrors[0].field
    : undefined;
  if (!field?.includes('allowance')) return undefined;
  // The number starts two characters after the colon's index, past the colon and the space:
  // "allowance: 250" gives 250.
  const allowance = Number.parseFloat(field.slice(field.indexOf(':') + 2));
  return Number.isFinite(allowance) ? allowance : undefined;
}

/** How much may still be changed between dollars and USDG, where that is limited. */
export function useGetAutoConvertAllowance(spend: string | undefined, receive: string | undefined) {
  const enabled = useBooleanFlag('autoConvertInSell') && isDollar(spend) && isDollar(receive);
  const held = usePortfolioAssetDetail({ asset: spend, assetClass: 'currency', enabled });
  const limits = data.getPtlQuoteLimits.useGetPtlQuoteLimits({
    params: {
      query: {
        spend_asset: toDollar(spend),
        receive_asset: toDollar(receive),
        funding_type: 'balance',
        user_balance: PROBE_BALANCE,
      },
    },
    options: { enabled },
  });
  const allowed = enabled ? readAllowance(limits.error) : undefined;
  const isKnown = held.data !== undefined || held.isSuccess;
  // An unknown balance is infinite, so the allowance alone decides. Once known, the smaller
  // counts: 40 held of 250 allowed gives 40, and a currency without an entry gives 0.
  const available = isKnown
    ? Number(held.data?.avail_trade ?? held.data?.cash_balance ?? 0)
    : Number.POSITIVE_INFINITY;
  return {
    allowance: allowed === undefined ? undefined : Math.min(available, allowed),
    isLoading: held.isLoading || limits.isLoading,
  };
}
