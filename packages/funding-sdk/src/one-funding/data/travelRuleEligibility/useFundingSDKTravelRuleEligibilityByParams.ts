/*
 * Asks the backend whether the current withdrawal needs a travel rule verification, and keeps
 * asking while a test transfer is pending. toQuery derives the query from the public inputs and
 * the selected address and asset; without a query the request is disabled. The answer is then
 * converted to the SDK's shape and combined with the state of the request.
 */
import { useQueryResultOptimized } from '@frontend/hooks';
import { useMemo } from 'react';
import { FundingMode } from '../../../core/constants';
import type { FundingSDKPrivateStore, FundingSDKPublicState } from '../../../core/types';
import { useGetTravelRuleEligibility } from '../../../operations';
import { requestOptions } from '../../../requestOptions';
import {
  getFundingSDKTravelRuleEligibility,
  isSatoshiTestPending,
} from './getFundingSDKTravelRuleEligibility';

const POLL_INTERVAL_MS = 3000;

type Inputs = Pick<FundingSDKPublicState, 'travelRuleEligibilityId' | 'network' | 'inputAmount'>;
type Selected = Pick<FundingSDKPrivateStore, 'selectedSDKAddress' | 'selectedSDKAsset'>;

function toQuery(
  { travelRuleEligibilityId, network, inputAmount }: Inputs,
  { selectedSDKAddress, selectedSDKAsset }: Selected,
) {
  // A known id takes precedence and is sent alone, so it works without a selected address or
  // asset.
  if (travelRuleEligibilityId) return { eligibility_id: travelRuleEligibilityId };
  const isCryptoWithdrawal =
    selectedSDKAsset?.mode === FundingMode.Withdraw && !selectedSDKAsset.isFiat;
  // Without an id, the check applies to crypto withdrawals that have both an address and a
  // network. A deposit or a fiat withdrawal gives no query.
  if (!selectedSDKAddress || !isCryptoWithdrawal || !network) return undefined;
  return {
    amount: inputAmount,
    address: selectedSDKAddress.copyValue,
    network,
    asset: selectedSDKAsset.asset,
    asset_class: selectedSDKAsset.assetClass,
  };
}

export function useFundingSDKTravelRuleEligibilityByParams(inputs: Inputs, selected: Selected) {
  const query = toQuery(inputs, selected);
  const result = useGetTravelRuleEligibility({
    params: { query, options: requestOptions },
    options: {
      enabled: query !== undefined,
      // An answer from before a test deposit was begun would say that there is nothing to verify.
      gcTime: 0,
      // Evaluated on the raw cached response, hence the double data. While a test is pending the
      // next request follows after 3000 ms; the value false stops the polling, as happens once the
      // address is verified.
      refetchInterval: ({ state }) =>
        isSatoshiTestPending(state.data?.data.result) && POLL_INTERVAL_MS,
    },
  });
  const id = inputs.travelRuleEligibilityId;
  // Rebuilt only for a new id or answer, so the object keeps its identity over other renders.
  const eligibility = useMemo(
    () => getFundingSDKTravelRuleEligibility(id, result.data),
    [id, result.data],
  );
  return useQueryResultOptimized(result, eligibility);
}
