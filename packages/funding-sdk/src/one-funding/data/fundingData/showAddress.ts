/*
 * Puts a created, changed or deleted address into the cached lists, so that screens show it before
 * the backend's lists do. Each exported function hands `showChange` an updater that picks the
 * lists concerned and edits them through `withEntry`. A saved withdrawal address goes into the
 * lists of both API generations, a deposit or claimed one into its own list, with the methods
 * reread as well.
 */
import {
  type FundingAddressScope,
  invalidateOperations,
  operationKeyPrefix,
  showChange,
  type WithdrawalAddress,
} from '@frontend/zweb-internal-handlers';
import type { ZwebResponse } from '@frontend/zweb-request';
import type { QueryClient } from '@tanstack/react-query';
import { FundingMode } from '../../../core/constants';
import type { DepositAddress, FundingAddressV1, FundingMethodV1 } from '../../../core/types';
import { v1Helpers } from '../../../core/utils';
import * as api from '../../../operations';
import { FUNDING_QUERY_KEYS } from './useInvalidateFundingSDK';

// What a change of an address has answered, laid over the lists of both generations of the API.

type Details = Partial<Record<string, string>>;

/**
 * Only the fields of `details` count: `all` may have more, and empty `details` match anything.
 */
const hasDetails = (all: Details, details: Details) =>
  Object.entries(details).every(([field, value]) => all[field] === value);

/** With `entry` in the place of the former one, unless the list knows it already and so tells it best. */
function withEntry<Entry>(
  list: readonly Entry[],
  entry: Entry | undefined,
  isEntry: (each: Entry) => boolean,
  isFormer = isEntry,
): Entry[] {
  // The first former entry gives the place. Nothing before it is filtered out, so the index still
  // holds in `entries`: replacing `b` in `a, b, c` gives `a, new, c`. Without a former one the
  // entry goes to the end.
  const place = list.findIndex(isFormer);
  const entries = list.filter((each) => !isFormer(each));
  // Looked up in the unfiltered `list`, since a known entry is usually among the former ones.
  // Whatever `isEntry` matches, `isFormer` has to match too, or the entry would be listed twice.
  const shown = entry && (list.find(isEntry) ?? entry);
  if (shown) entries.splice(place < 0 ? entries.length : place, 0, shown);
  return entries;
}

interface SavedAddress {
  name: string;
  asset?: unknown;
  method?: unknown;
}

/** The newer API lists by a method's id, which requests to the older one don't name. */
function findMethodId(queryClient: QueryClient, { asset, method }: SavedAddress) {
  const path = { direction: FundingMode.Withdraw };
  const queryKey = operationKeyPrefix(api.listFundingMethodsV1CacheKeys({ path }));
  // Reads the cache only, so the id is undefined as long as no list of withdrawal methods with
  // this one has been loaded.
  return queryClient
    .getQueriesData<ZwebResponse<{ items?: FundingMethodV1[] }>>({ queryKey })
    .flatMap(([, answer]) => answer?.data.items ?? [])
    .find((each) => each.name === method && each.asset.name === asset)?.method_id;
}

/** Without `saved`, the former address has been deleted. */
export function showSavedAddress(
  queryClient: QueryClient,
  former: SavedAddress,
  saved?: WithdrawalAddress,
): Promise<void> {
  const { id = '', verified, info = {} } = saved ?? {};
  // After a rename, a list may still have the old name or already the new one.
  const names = [former.name, id];
  // Not awaited: the returned promise is that of the newer API's list alone.
  void showChange(queryClient, api.listWithdrawalAddresses, (list) =>
    withEntry(
      list,
      saved,
      (each) => each.asset === former.asset && each.id === id && hasDetails(each.info, info),
      (each) => each.asset === former.asset && names.includes(each.id),
    ),
  );

  const methodId = findMethodId(queryClient, former);
  const entry: FundingAddressV1 | undefined = saved && {
    address_id: id,
    name: id,
    verified,
    // `v1Helpers` reads a wallet's from here too.
    address_details: { fiat: info },
  };
  return showChange(queryClient, api.listFundingAddressesV1, (answer, { address_scope }) => {
    // Lists are cached by scope. Those of other methods stay as they are, and so do all of them if
    // the id isn't known.
    if (!methodId || (address_scope as FundingAddressScope)?.method_id !== methodId) return answer;
    const items = withEntry(
      answer.items ?? [],
      entry,
      (each) => each.name === id && hasDetails(v1Helpers.getAddressInfoFields(each), info),
      (each) => names.includes(each.name ?? ''),
    );
    return { ...answer, items };
  });
}

/** A method's record counts its addresses. */
const rereadMethods = (queryClient: QueryClient) =>
  void invalidateOperations(queryClient, FUNDING_QUERY_KEYS.METHODS);

export function showDepositAddress(
  queryClient: QueryClient,
  { asset, method }: { asset: string; method: string },
  made: DepositAddress,
): Promise<void> {
  rereadMethods(queryClient);
  // Two records are the same deposit address if these details agree, whatever else differs between
  // them.
  const details = v1Helpers.getAddressInfoFields(made);
  // `asked` is the query that a cached list was loaded with; only that of this asset and method
  // gets the address.
  return showChange(queryClient, api.getDepositAddresses, (list, asked) =>
    asked.asset === asset && asked.method === method
      ? withEntry(list, made, (each) => hasDetails(v1Helpers.getAddressInfoFields(each), details))
      : list,
  );
}

export function showClaimedAddress(
  queryClient: QueryClient,
  method_id: string,
  made: FundingAddressV1,
): Promise<void> {
  rereadMethods(queryClient);
  // Claimed addresses have an id of their own, so no details need comparing.
  const isMade = ({ address_id }: FundingAddressV1) => address_id === made.address_id;
  return showChange(queryClient, api.listFundingClaimedAddressesV1, (answer, asked) =>
    asked.method_id === method_id
      ? { ...answer, addresses: withEntry(answer.addresses ?? [], made, isMade) }
      : answer,
  );
}
