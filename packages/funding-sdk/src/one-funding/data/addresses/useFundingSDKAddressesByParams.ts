/*
 * Finds the saved addresses for a selection and turns them into the SDK's own address objects. The
 * selection is first resolved to a method record and a flow key, which decide whether to ask at
 * all and which API to ask. The outer hooks add the filter rule for fiat withdrawals and the pick
 * of a single address. Query state travels along with the data through each layer.
 */
import { useMemo } from 'react';
import { FundingMode, preferred_asset_name } from '../../../core/constants';
import type { FundingAddressModel, FundingSDKAddress } from '../../../core/types';
import { getFlowKey, getFundingSDKAddress, v1Helpers } from '../../../core/utils';
import { useGetDepositAddresses, useListWithdrawalAddresses } from '../../../operations';
import { requestOptions } from '../../../requestOptions';
import { useMethodSources } from '../methods/MethodSources';
import { useMethodRecords } from '../methods/useFundingSDKMethodsByParams';
import { type DataOptions, useIsGateOpen } from '../queryGate/useIsFundingQueriesEnabled';
import {
  useQueryResultCombined,
  useQueryResultsRecombined,
} from '../queryGate/useQueryResultCombined';
import type { MethodSelection } from '../selections';
import { getShouldFetchAddresses } from './getShouldFetchAddresses';
import { useFundingAddressesV1 } from './useFundingAddressesV1';

interface AddressConfig extends DataOptions {
  /**
   * The first value ignores a chosen method when listing; the second applies it, and lists across
   * methods where none is chosen.
   */
  filterMode: 'neverFilterByMethod' | 'filterByMethodWhenMethodProvided';
}

/** The newer API lists by method only, so a list across methods always comes from the older. */
export function useFundingSDKAddressesByParamsAndConfig(
  selection: MethodSelection,
  { filterMode, ...options }: AddressConfig,
) {
  const { mode, asset, assetClass } = selection;
  const isOpen = useIsGateOpen(options);
  const assetInfo = useMethodSources().data.assetInfoMap?.get(asset ?? '');
  // The records wait for the asset's info, without which no flow key can be worked out.
  const records = useMethodRecords(selection, isOpen && assetInfo !== undefined).data;
  const methodModel = records?.find(
    (record) => v1Helpers.getMethodName(record) === selection.method,
  );
  // Left undefined until all three are known; an undefined key is not among the flows without
  // addresses, so it doesn't block fetching.
  const flowKey =
    mode && assetInfo && methodModel
      ? getFlowKey({ mode, isFiat: assetInfo.isFiat, methodModel })
      : undefined;
  const method = filterMode === 'neverFilterByMethod' ? undefined : selection.method;
  // Serves as the switch between the APIs from here on: with an id the newer one is asked, without
  // one the older. An ignored method leaves it empty.
  const methodId = method && methodModel && v1Helpers.getMethodId(methodModel);

  // Which generation to ask is known only once the method is.
  const enabled =
    isOpen &&
    Boolean(!method || methodModel) &&
    getShouldFetchAddresses({ mode, asset, flowKey, name: methodModel && selection.method });
  const isDeposit = mode === FundingMode.Deposit;
  // Deposit addresses are asked for by method, so a deposit without a method sends nothing.
  const deposit = useGetDepositAddresses({
    params: {
      query: { asset, asset_class: assetClass, method, preferred_asset_name },
      options: requestOptions,
    },
    options: { enabled: enabled && !methodId && isDeposit && Boolean(method) },
  });
  // This request names neither asset nor method: the whole list arrives and is narrowed in the
  // memo below.
  const withdrawal = useListWithdrawalAddresses({
    params: { query: { preferred_asset_name }, options: requestOptions },
    options: { enabled: enabled && !methodId && !isDeposit },
  });
  const v0 = useQueryResultCombined({ addresses: isDeposit ? deposit : withdrawal }, undefined);
  const v1 = useFundingAddressesV1({ method_id: methodId }, { enabled });

  // A list that is still on its way must not pass for an empty one.
  const listOfV1 = Object.values(v1.queries).every((query) => query?.data) ? v1.data : undefined;
  const sdkAddresses = useMemo(() => {
    // A query that is switched off can still hold cached data, so the conditions are tested again
    // before any of it is used.
    if (!enabled || !mode || !asset) return undefined;
    // Without a method the second test compares an entry's method with itself, so all entries of
    // the asset stay.
    const saved = withdrawal.data?.filter(
      (each) => each.asset === asset && each.method === (method ?? each.method),
    );
    const listOfV0 = isDeposit ? deposit.data : saved;
    // Undefined stays undefined through the mapping, while an empty answer becomes an empty list.
    const models: FundingAddressModel[] | undefined = methodId ? listOfV1 : listOfV0;
    return models?.map((addressModel) =>
      getFundingSDKAddress({ mode, asset, addressModel, methodModel }),
    );
  }, [
    enabled,
    mode,
    asset,
    method,
    methodId,
    methodModel,
    isDeposit,
    deposit.data,
    withdrawal.data,
    listOfV1,
  ]);
  // Only the API in use contributes its state; the idle one would otherwise look like a query
  // still pending.
  return useQueryResultsRecombined([methodId ? v1 : v0], sdkAddresses);
}

/** A bank account is offered whichever method was chosen: choosing it chooses its method. */
export function useFundingSDKAddressesByParams(
  selection: MethodSelection,
  { enabled = true }: DataOptions = {},
) {
  const { assetInfoMap } = useMethodSources().data;
  const isFiatWithdrawal =
    selection.mode === FundingMode.Withdraw && assetInfoMap?.get(selection.asset ?? '')?.isFiat;
  return useFundingSDKAddressesByParamsAndConfig(selection, {
    enabled,
    filterMode: isFiatWithdrawal ? 'neverFilterByMethod' : 'filterByMethodWhenMethodProvided',
  });
}

/**
 * Letter case is ignored, and a missing uid matches nothing.
 */
export const useFundingSelectedSDKAddressV1ByParams = (
  sdkAddresses: readonly FundingSDKAddress[] | undefined,
  uid: string | undefined,
) => sdkAddresses?.find((sdkAddress) => sdkAddress.uid.toLowerCase() === uid?.toLowerCase());

export function useFundingSelectedSDKAddressByParams(
  { address, ...selection }: MethodSelection & { address?: string },
  options?: DataOptions,
) {
  const addresses = useFundingSDKAddressesByParams(selection, { enabled: useIsGateOpen(options) });
  // Undefined data can mean still loading or no match; the list's query state tells which.
  return useQueryResultsRecombined(
    [addresses],
    useFundingSelectedSDKAddressV1ByParams(addresses.data, address),
  );
}
