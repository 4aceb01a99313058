/*
 * Loads the addresses of one scope from two endpoints and joins them into a single list. Both
 * queries share one switch, and their states are combined under the operations' names, by which a
 * caller can look at each.
 */
import { type FundingAddressScope, selectData } from '@frontend/zweb-internal-handlers';
import { useQuery } from '@tanstack/react-query';
import { useMemo } from 'react';
import {
  listFundingClaimedAddressesV1,
  listFundingClaimedAddressesV1CacheKeys,
  useListFundingAddressesV1,
} from '../../../operations';
import { requestOptions } from '../../../requestOptions';
import type { DataOptions } from '../queryGate/useIsFundingQueriesEnabled';
import { useQueryResultCombined } from '../queryGate/useQueryResultCombined';

/**
 * Limits the listed addresses only; the claimed ones are asked for without a limit.
 */
const MOST_ADDRESSES = 500;

/** The claimed addresses of a scope, then the listed ones. */
export function useFundingAddressesV1(
  address_scope: FundingAddressScope | undefined,
  options: DataOptions = {},
) {
  // A scope without a method id keeps both queries off, whatever the caller wants.
  const enabled = (options.enabled ?? true) && Boolean(address_scope?.method_id);
  const listed = useListFundingAddressesV1({
    params: { query: { address_scope, limit: MOST_ADDRESSES }, options: requestOptions },
    options: { enabled },
  });
  const payload = address_scope ?? {};
  const claimed = useQuery({
    queryKey: listFundingClaimedAddressesV1CacheKeys({ payload }),
    queryFn: () => listFundingClaimedAddressesV1({ payload, options: requestOptions }),
    select: selectData,
    enabled,
  });
  // Either half may be missing: with 2 claimed and the listed still loading this gives 2 entries,
  // so the length alone doesn't show that the list is complete.
  const addresses = useMemo(
    () => [...(claimed.data?.addresses ?? []), ...(listed.data?.items ?? [])],
    [claimed.data, listed.data],
  );
  return useQueryResultCombined(
    { listFundingAddressesV1: listed, listFundingClaimedAddressesV1: claimed },
    addresses,
  );
}
