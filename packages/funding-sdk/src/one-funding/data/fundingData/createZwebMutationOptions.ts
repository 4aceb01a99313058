import { invalidateOperations, sendOnce } from '@frontend/zweb-internal-handlers';
import type { QueryClient, QueryKey, UseMutationOptions } from '@tanstack/react-query';
import * as api from '../../../operations';
import { removeOnce } from '../../../removeOnce';
import { requestOptions } from '../../../requestOptions';
import {
  initiateTravelRuleSatoshiTest,
  submitTravelRuleSelfAttestation,
} from '../travelRuleEligibility/addressVerification';
import { getVerificationMethod } from '../travelRuleEligibility/getFundingSDKTravelRuleEligibility';
import {
  findClaimedAddress,
  findNewDepositAddress,
  findSavedAddress,
  isAddressDeleted,
  isVerified,
  readEligibility,
} from './findOutcome';
import { FUNDING_QUERY_KEYS } from './useInvalidateFundingSDK';

const { ADDRESSES, METHODS, TRAVEL_RULE } = FUNDING_QUERY_KEYS;

type FindOutcome<Variables, Outcome> = (
  variables: Variables,
  queryClient: QueryClient,
) => Promise<Outcome | false | undefined>;

/** What must not be sent twice has `findOutcome`, for a lost answer. */
const mutation =
  <Variables, Result, Outcome = Result>(
    send: (variables: Variables) => Promise<Result>,
    changes: readonly QueryKey[] = [],
    findOutcome?: FindOutcome<Variables, Outcome>,
  ) =>
  (queryClient: QueryClient): UseMutationOptions<Result | Outcome, Error, Variables> => ({
    mutationFn: (variables) =>
      findOutcome
        ? sendOnce(
            () => send(variables),
            () => findOutcome(variables, queryClient),
          )
        : send(variables),
    // The variables may hold a code.
    gcTime: 0,
    // Awaited, so that the next screen finds what was made.
    onSuccess: () => invalidateOperations(queryClient, changes),
    // Nobody may know whether the change was made.
    onError: () => void invalidateOperations(queryClient, changes),
  });

const request = <Request extends object, Result, Outcome = Result>(
  send: (request: Request) => Promise<Result>,
  changes?: readonly QueryKey[],
  findOutcome?: FindOutcome<Request, Outcome>,
) =>
  mutation(
    (variables: Request) => send({ options: requestOptions, ...variables }),
    changes,
    findOutcome,
  );

/** By operation. What moves money is not here: it goes through a money action. */
export const createZwebMutationOptions = {
  activateDepositRequest: request(api.activateDepositRequest),
  createDepositAddress: request(
    api.createDepositAddress,
    [...ADDRESSES, ...METHODS],
    findNewDepositAddress,
  ),
  claimFundingDepositAddressV1: request(
    api.claimFundingDepositAddressV1,
    [...ADDRESSES, ...METHODS],
    findClaimedAddress,
  ),
  encodeDepositRequest: request(api.encodeDepositRequest),
  createWithdrawalAddress: request(api.createWithdrawalAddress, ADDRESSES, findSavedAddress),
  updateWithdrawalAddress: request(api.updateWithdrawalAddress, ADDRESSES, findSavedAddress),
  deleteWithdrawalAddress: request(
    (deletion: Parameters<typeof api.deleteWithdrawalAddress>[0]) =>
      removeOnce(
        () => api.deleteWithdrawalAddress(deletion),
        () => isAddressDeleted(deletion),
      ),
    ADDRESSES,
  ),
  submitAddressVerification: request(
    api.submitAddressVerification,
    TRAVEL_RULE,
    async (_request, queryClient) =>
      (await isVerified(queryClient)) && { data: { result: { whitelisted: true } } },
  ),
  initiateTravelRuleSatoshiTest: mutation(
    initiateTravelRuleSatoshiTest,
    TRAVEL_RULE,
    async (_request, queryClient) =>
      getVerificationMethod(await readEligibility(queryClient), 'satoshi_test')?.payload,
  ),
  submitTravelRuleSelfAttestation: mutation(
    submitTravelRuleSelfAttestation,
    TRAVEL_RULE,
    (_request, queryClient) => isVerified(queryClient),
  ),
};
