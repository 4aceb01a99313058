/*
 * Builds the react-query options for each funding change that isn't a movement of money.
 * `mutation` wraps a sender with its settings and waits for a query client; `request` does the
 * same for API operations and adds the shared request options. After a success the result is
 * either laid over the cached lists by `show` or the `changes` are invalidated; after a failure
 * they are invalidated in any case. Where an answer may get lost, `findOutcome` reads from the
 * backend whether the change was made.
 */
import { watchCustomer } from '@frontend/storage';
import {
  invalidateOperations,
  removeOnce,
  selectData,
  selectResult,
  sendOnce,
  unlessGone,
} from '@frontend/zweb-internal-handlers';
import type { QueryClient, QueryKey, UseMutationOptions } from '@tanstack/react-query';
import * as api from '../../../operations';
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
import { showClaimedAddress, showDepositAddress, showSavedAddress } from './showAddress';
import { FUNDING_QUERY_KEYS } from './useInvalidateFundingSDK';

const { ADDRESSES, METHODS, TRAVEL_RULE } = FUNDING_QUERY_KEYS;

/**
 * A falsy outcome means that the change wasn't made. Where that can't be told, the function has to
 * throw, as `findNewAddress` does.
 */
type FindOutcome<Variables, Outcome> = (
  variables: Variables,
  queryClient: QueryClient,
) => Promise<Outcome | false | undefined>;

interface Settings<Variables, Result, Outcome> {
  /** What is read anew afterwards. */
  changes?: readonly QueryKey[];
  /** For a lost answer to what must not be sent twice. */
  findOutcome?: FindOutcome<Variables, Outcome>;
  /** Shows at once what was made, where a list may lag behind. */
  show?: (queryClient: QueryClient, made: Result | Outcome, variables: Variables) => Promise<void>;
}

/**
 * What `onMutate` returns reaches `onSuccess` as `hasCustomerLeft`, so the watch starts before the
 * request is sent. On success `show` runs in place of the invalidation, not besides it: it has to
 * see to all that `changes` names, as `showDepositAddress` does by rereading the methods. If the
 * customer has left meanwhile, nothing of the answer is put into the cache.
 */
const mutation =
  <Variables, Result, Outcome = Result>(
    send: (variables: Variables) => Promise<Result>,
    { changes = [], findOutcome, show }: Settings<Variables, Result, Outcome> = {},
  ) =>
  (
    queryClient: QueryClient,
  ): UseMutationOptions<Result | Outcome, Error, Variables, () => boolean> => ({
    mutationFn: (variables) =>
      findOutcome
        ? sendOnce(
            () => send(variables),
            () => findOutcome(variables, queryClient),
          )
        : send(variables),
    // The variables may hold a code.
    gcTime: 0,
    onMutate: watchCustomer,
    // Awaited, so that the next screen finds what has changed.
    onSuccess: (made, variables, hasCustomerLeft) =>
      show && !hasCustomerLeft()
        ? show(queryClient, made, variables)
        : invalidateOperations(queryClient, changes),
    // Nobody may know whether the change was made.
    onError: () => void invalidateOperations(queryClient, changes),
  });

/**
 * The variables are spread last, so a caller's own `options` win over the shared ones.
 */
const request = <Request extends object, Result, Outcome = Result>(
  send: (request: Request) => Promise<Result>,
  settings?: Settings<Request, Result, Outcome>,
) => mutation((variables: Request) => send({ options: requestOptions, ...variables }), settings);

/** By operation. What moves money is not here: it goes through a money action. */
export const createZwebMutationOptions = {
  activateDepositRequest: request(api.activateDepositRequest),
  createDepositAddress: request(api.createDepositAddress, {
    changes: [...ADDRESSES, ...METHODS],
    findOutcome: findNewDepositAddress,
    // `made` may be the real answer or the one from `findNewDepositAddress`, which wraps its row
    // in `data.result` so that `selectResult` reads both.
    show: (client, made, { payload }) => showDepositAddress(client, payload, selectResult(made)),
  }),
  claimFundingDepositAddressV1: request(api.claimFundingDepositAddressV1, {
    changes: [...ADDRESSES, ...METHODS],
    findOutcome: findClaimedAddress,
    // Here the address is `data` itself, with no `result` around it; `findClaimedAddress` builds
    // its outcome in the same way.
    show: (client, made, { payload }) =>
      showClaimedAddress(client, payload.method_id, selectData(made)),
  }),
  encodeDepositRequest: request(api.encodeDepositRequest),
  createWithdrawalAddress: request(api.createWithdrawalAddress, {
    changes: ADDRESSES,
    findOutcome: findSavedAddress,
    show: (client, made, { payload }) => showSavedAddress(client, payload, selectResult(made)),
  }),
  updateWithdrawalAddress: request(
    (update: Parameters<typeof api.updateWithdrawalAddress>[0]) => {
      const { asset, method } = update.payload;
      // The list is asked by asset and method, which an update carries in its payload and not in a
      // query.
      return unlessGone(
        () => api.updateWithdrawalAddress(update),
        () => isAddressDeleted({ path: update.path, query: { asset, method } }),
      );
    },
    {
      changes: ADDRESSES,
      findOutcome: findSavedAddress,
      // An update may rename. With `a` in the path and `b` as the payload's name, the former
      // address has to be `a`, so the path's id overwrites the name; otherwise the entry under `a`
      // would stay in the list.
      show: (client, made, { path, payload }) =>
        showSavedAddress(client, { ...payload, name: String(path.id) }, selectResult(made)),
    },
  ),
  deleteWithdrawalAddress: request(
    (deletion: Parameters<typeof api.deleteWithdrawalAddress>[0]) =>
      removeOnce(
        () => api.deleteWithdrawalAddress(deletion),
        () => isAddressDeleted(deletion),
      ),
    {
      changes: ADDRESSES,
      // No third argument: that is how `showSavedAddress` knows that the entry goes away.
      show: (client, _made, { path, query }) =>
        showSavedAddress(client, { ...query, name: String(path.id) }),
    },
  ),
  submitAddressVerification: request(api.submitAddressVerification, {
    changes: TRAVEL_RULE,
    // The eligibility only tells yes or no, so the answer is put together here. A `false` passes
    // through as "not made".
    findOutcome: async (_request, queryClient) =>
      (await isVerified(queryClient)) && { data: { result: { whitelisted: true } } },
  }),
  initiateTravelRuleSatoshiTest: mutation(initiateTravelRuleSatoshiTest, {
    changes: TRAVEL_RULE,
    // A test that was started shows as a method with a payload; without one the outcome is
    // undefined, thus not made.
    findOutcome: async (_request, queryClient) =>
      getVerificationMethod(await readEligibility(queryClient), 'satoshi_test')?.payload,
  }),
  submitTravelRuleSelfAttestation: mutation(submitTravelRuleSelfAttestation, {
    changes: TRAVEL_RULE,
    findOutcome: (_request, queryClient) => isVerified(queryClient),
  }),
};
