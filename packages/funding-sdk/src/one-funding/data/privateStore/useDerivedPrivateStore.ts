/*
 * Derives the private store from the public selections, each step building on the one before. The
 * asset and its methods come first, then the selected method, then the addresses, travel rule and
 * payment method that go with them. The queries' states are gathered into one result beside the
 * data. The store is memoised as a whole, so its identity changes only when one of its parts does.
 */
import { useCallback, useMemo } from 'react';
import type { FundingSDKPrivateStore, FundingSDKPublicState } from '../../../core/types';
import { getSDKGroupedListItemsByMode } from '../../../core/utils';
import { useFundingSDKContext } from '../../context';
import { getSDKGroupedInfoItemsByMode } from '../../info';
import {
  useFundingSDKAddressesByParams,
  useFundingSelectedSDKAddressV1ByParams,
} from '../addresses/useFundingSDKAddressesByParams';
import { useFundingApiV1MigrationGates } from '../fundingData/useFundingApiV1MigrationGates';
import { useFundingLastUsedSDKMethodName } from '../fundingData/useFundingStatuses';
import { useMethodSources } from '../methods/MethodSources';
import { useIsGateOpen } from '../queryGate/useIsFundingQueriesEnabled';
import {
  useQueryResultCombined,
  useQueryResultsRecombined,
} from '../queryGate/useQueryResultCombined';
import { useFundingSDKTravelRuleEligibilityByParams } from '../travelRuleEligibility/useFundingSDKTravelRuleEligibilityByParams';
import {
  useInstantMethodsByParams,
  useSelectedSDKPaymentMethodByParams,
} from '../useInstantMethodsByParams';
import { usePortfolioWideHolds } from './usePortfolioWideHolds';
import { useSelectedAssetAndMethods } from './useSelectedAssetAndMethods';
import { useSelectedSDKMethod } from './useSelectedSDKMethod';

/** All that screens read, from the selections. Nothing of an earlier selection shows through. */
export function useDerivedPrivateStore(publicState: FundingSDKPublicState): FundingSDKPrivateStore {
  const { sdkConfig, sdkTranslateFn: translateFn } = useFundingSDKContext();
  const { mode, asset, method, address, flowSpecific } = publicState;
  const apiMigrationGates = useFundingApiV1MigrationGates();
  const { formatAmountFn } = useMethodSources().data;

  const lists = useSelectedAssetAndMethods(publicState);
  const { selectedSDKAsset, sdkMethods } = lists.data;
  // The name is looked up in the current asset's list, so a method left over from another asset,
  // if not offered here, selects nothing.
  const selected = useSelectedSDKMethod(
    sdkMethods?.find(({ name }) => name === method),
    publicState,
  );
  const selectedSDKMethod = selected.data;

  const selection = { mode, asset, assetClass: selectedSDKAsset?.assetClass, method };
  // The selection takes its class from the asset. Without this wait, a first request could go out
  // with the class undefined and a second one once it is known.
  const ofAsset = { enabled: useIsGateOpen() && selectedSDKAsset !== undefined };
  const addresses = useFundingSDKAddressesByParams(selection, ofAsset);
  // The chosen address is resolved against the addresses just loaded, and the eligibility check
  // below takes the resolved one, not the raw selection.
  const selectedSDKAddress = useFundingSelectedSDKAddressV1ByParams(addresses.data, address);
  const lastUsed = useFundingLastUsedSDKMethodName(selection, ofAsset);
  const holds = usePortfolioWideHolds(selectedSDKAsset);
  const eligibility = useFundingSDKTravelRuleEligibilityByParams(publicState, {
    selectedSDKAddress,
    selectedSDKAsset,
  });
  // This puts the eligibility query under a name, the form in which the list of results below is
  // recombined.
  const travelRule = useQueryResultCombined(
    { travelRuleEligibility: eligibility },
    eligibility.data,
  );
  const instantMethods = useInstantMethodsByParams({ selectedSDKMethod });
  const sdkPaymentMethodForAsset = useSelectedSDKPaymentMethodByParams({
    asset,
    flowSpecific,
    selectedSDKMethod,
    instantMethods: instantMethods.data,
  });

  // The data is left undefined on purpose, since the store carries each result's data in a field
  // of its own; this object tells only how the queries stand. A new query whose loading or failure
  // screens should notice has to be added to the list.
  const sdkQueries = useQueryResultsRecombined(
    [lists, selected, addresses, lastUsed, travelRule, instantMethods],
    undefined,
  );
  // A function and not a finished list, because the grouping is known only when a screen asks. It
  // gets a new identity when its inputs change, which tells a screen that memoises on it to ask
  // again.
  const getSDKGroupedListItems = useCallback<FundingSDKPrivateStore['getSDKGroupedListItems']>(
    (grouping) =>
      getSDKGroupedListItemsByMode(grouping, {
        sdkMethods,
        selectedSDKMethod,
        userInputs: publicState,
        translateFn,
      }),
    [sdkMethods, selectedSDKMethod, publicState, translateFn],
  );
  // The caller's options are spread last, so for one call they override the derived values of the
  // same name.
  const getSDKGroupedInfoItems = useCallback<FundingSDKPrivateStore['getSDKGroupedInfoItems']>(
    (grouping, options) =>
      getSDKGroupedInfoItemsByMode(grouping, {
        selectedSDKAsset,
        selectedSDKMethod,
        holds,
        translateFn,
        formatAmountFn,
        sdkConfig,
        ...options,
      }),
    [selectedSDKAsset, selectedSDKMethod, holds, translateFn, formatAmountFn, sdkConfig],
  );

  // A field added to the store must be added to the dependencies too, or it would keep its old
  // value until some other part changes. The fields of `lists.data` are spread first, so the ones
  // named after them win.
  return useMemo(
    () => ({
      ...lists.data,
      basePublicStore: publicState,
      selectedSDKMethod,
      selectedSDKAddress,
      sdkAddressesOfMethod: addresses.data,
      sdkPaymentMethodForAsset,
      sdkTravelRuleEligibility: travelRule.data,
      lastUsedSDKMethodName: lastUsed.data,
      sdkQueries,
      getSDKGroupedListItems,
      getSDKGroupedInfoItems,
      formatAmountFn,
      apiMigrationGates,
    }),
    [
      lists.data,
      publicState,
      selectedSDKMethod,
      selectedSDKAddress,
      addresses.data,
      sdkPaymentMethodForAsset,
      travelRule.data,
      lastUsed.data,
      sdkQueries,
      getSDKGroupedListItems,
      getSDKGroupedInfoItems,
      formatAmountFn,
      apiMigrationGates,
    ],
  );
}
