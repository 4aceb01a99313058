/*
 * Holds small hooks for facts about the account: its KYC attributes, the currency of its country
 * and the kind of platform.
 */
import { COUNTRIES, isConsumerOrBixoPlatform } from '../../../core/constants';
import { useGetKycAttributes } from '../../../operations';
import { requestOptions } from '../../../requestOptions';
import { useFundingSDKContext } from '../../context';
import { useAccountSettings } from '../queryGate/useIsFundingQueriesEnabled';
import { getCountryCurrency } from './getCountryCurrency';

type KycAttributesArgs = Parameters<typeof useGetKycAttributes<Record<string, unknown>>>[0];

/**
 * The order of the spreads sets who wins: the SDK's headers override the caller's, but the
 * caller's query options override the defaults given here.
 */
export const useKycAttributes = ({ params, options }: KycAttributesArgs = {}) =>
  useGetKycAttributes({
    params: {
      ...params,
      options: {
        ...params?.options,
        headers: { ...params?.options?.headers, ...requestOptions.headers },
      },
    },
    options: { refetchOnWindowFocus: false, staleTime: 5000, ...options },
  });

export function useUserCountryCurrency() {
  // Until the settings arrive the country counts as US, so the currency may change after the first
  // render.
  const country = useAccountSettings().data?.country ?? COUNTRIES.US;
  return { userCountryCurrency: getCountryCurrency(country) };
}

export function useIsPro(): boolean {
  return !isConsumerOrBixoPlatform(useFundingSDKContext().sdkConfig.platform);
}
