import { invalidateOperations } from '@frontend/zweb-internal-handlers';
import type { QueryClient, QueryKey, UseMutationOptions } from '@tanstack/react-query';
import * as api from '../../../operations';
import { requestOptions } from '../../../requestOptions';
import {
  initiateTravelRuleSatoshiTest,
  submitTravelRuleSelfAttestation,
} from '../travelRuleEligibility/addressVerification';
import { FUNDING_QUERY_KEYS } from './useInvalidateFundingSDK';

const { ADDRESSES, METHODS, TRAVEL_RULE } = FUNDING_QUERY_KEYS;

const mutation =
  <Variables, Result>(
    send: (variables: Variables) => Promise<Result>,
    changes: readonly QueryKey[] = [],
  ) =>
  (queryClient: QueryClient): UseMutationOptions<Result, Error, Variables> => ({
    mutationFn: (variables) => send(variables),
    // Offline it has to fail, and not be sent once the customer has left.
    networkMode: 'always',
    // The variables may hold a code.
    gcTime: 0,
    // Awaited, so that the next screen finds what was made.
    onSuccess: () => invalidateOperations(queryClient, changes),
    // The change may have been made, and only its answer lost.
    onError: () => void invalidateOperations(queryClient, changes),
  });

const request = <Request extends object, Result>(
  send: (request: Request) => Promise<Result>,
  changes?: readonly QueryKey[],
) => mutation((variables: Request) => send({ options: requestOptions, ...variables }), changes);

/** By operation. What moves money is not here: it goes through a money action. */
export const createZwebMutationOptions = {
  activateDepositRequest: request(api.activateDepositRequest),
  createDepositAddress: request(api.createDepositAddress, [...ADDRESSES, ...METHODS]),
  claimFundingDepositAddressV1: request(api.claimFundingDepositAddressV1, [
    ...ADDRESSES,
    ...METHODS,
  ]),
  encodeDepositRequest: request(api.encodeDepositRequest),
  createWithdrawalAddress: request(api.createWithdrawalAddress, ADDRESSES),
  updateWithdrawalAddress: request(api.updateWithdrawalAddress, ADDRESSES),
  deleteWithdrawalAddress: request(api.deleteWithdrawalAddress, ADDRESSES),
  submitAddressVerification: request(api.submitAddressVerification, TRAVEL_RULE),
  initiateTravelRuleSatoshiTest: mutation(initiateTravelRuleSatoshiTest, TRAVEL_RULE),
  submitTravelRuleSelfAttestation: mutation(submitTravelRuleSelfAttestation, TRAVEL_RULE),
};
