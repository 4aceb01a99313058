/*
 * Asks the backend to check the names on linked bank accounts. The query hook gathers the names
 * and builds a payload only when every needed part is there; the payload's presence then decides
 * whether the request runs. The second hook fills in the parameters from the selected method and
 * turns the check on by an experiment's variant.
 */
import { useQueryResultOptimized } from '@frontend/hooks';
import { useQuery } from '@tanstack/react-query';
import { FundingFlowKey, FundingMode, preferred_asset_name } from '../../../core/constants';
import type { PlaidBankInfo } from '../../../core/types';
import { useExperimentVariantWithTracking } from '../../../core/utils';
import { checkFundingAccountNames, checkFundingAccountNamesCacheKeys } from '../../../operations';
import { requestOptions } from '../../../requestOptions';
import { useFundingSelectedSDKMethod } from '../../context';

interface NameValidationParams {
  asset?: string;
  assetClass?: string;
  methodName?: string;
  banksFullInfo?: readonly PlaidBankInfo[];
  enabled?: boolean;
}

/** Whether the holders of the linked accounts are the customer. */
export function usePlaidUSAccountNameValidationQuery({
  asset,
  assetClass,
  methodName,
  banksFullInfo = [],
  enabled = false,
}: NameValidationParams) {
  // A name held by several accounts is sent once. For an account without a name, the empty array
  // is flattened away.
  const names = [
    ...new Set(
      banksFullInfo.flatMap(({ accounts }) => accounts.flatMap(({ full_name }) => full_name || [])),
    ),
  ];
  // If the asset, its class, the method or the names are missing, there is no payload, and so no
  // request.
  const payload =
    enabled && asset && assetClass && methodName && names.length > 0
      ? {
          method: {
            asset,
            asset_class: assetClass,
            direction: FundingMode.Deposit,
            method: methodName,
          },
          names,
        }
      : undefined;
  const query = { preferred_asset_name };
  const result = useQuery({
    queryKey: checkFundingAccountNamesCacheKeys({ query, payload }),
    // A manual `refetch` ignores `enabled`, so the payload is tested here again before the API is
    // called.
    queryFn: async () =>
      payload && (await checkFundingAccountNames({ query, payload, options: requestOptions })).data,
    select: (body) => body?.result?.result,
    enabled: payload !== undefined,
    staleTime: 300_000,
    gcTime: 600_000,
  });
  return useQueryResultOptimized(result, result.data);
}

export function usePlaidUSAccountNameValidation(isReactive = true) {
  const sdkMethod = useFundingSelectedSDKMethod(isReactive);
  const { variant } = useExperimentVariantWithTracking('plaid_us_bad_name_account_linking_v1', {
    autoStartExperiment: false,
  });
  // The check needs both the variant and the deposit flow; when an RTP withdrawal is selected it
  // stays off.
  return usePlaidUSAccountNameValidationQuery({
    asset: sdkMethod?.asset,
    assetClass: sdkMethod?.assetClass,
    methodName: sdkMethod?.name,
    banksFullInfo: sdkMethod?.flowSpecificInfo.PlaidUSDeposit?.banksFullInfo?.data,
    enabled: variant === 'varianta' && sdkMethod?.flowKey === FundingFlowKey.PlaidUSDeposit,
  });
}
