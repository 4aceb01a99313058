/*
 * Asks for the account balance and reads from it the list of assets ever held. The options creator
 * can be used without React, and the hook runs it through useQuery and narrows the result to what
 * a list needs.
 */
import { queryRequestParam } from '@frontend/app-core';
import { selectResult, type ZwebOperationRequest } from '@frontend/zweb-internal-handlers';
import { type UseQueryOptions, useQuery } from '@tanstack/react-query';
import { withInitiator } from '../initiator';
import { createGetAccountBalanceQueryOptions, type getAccountBalance } from '../operations';

type AccountBalanceAnswer = Awaited<ReturnType<typeof getAccountBalance>>;

interface AllAssetsArgs {
  params?: Pick<ZwebOperationRequest, 'options'>;
  options?: Omit<UseQueryOptions<AccountBalanceAnswer>, 'queryKey' | 'queryFn' | 'select'>;
}

/** The account's balance lists every asset that it has ever held, the empty ones too. */
const selectAllAssets = (answer: AccountBalanceAnswer) => selectResult(answer);

/**
 * Of the caller's request options only the headers are passed on, with the initiator added. The
 * selection is set last, so it cannot be replaced.
 */
export const createAllAssetsEverOwnedQueryOptions = ({ params, options }: AllAssetsArgs = {}) =>
  createGetAccountBalanceQueryOptions({
    params: {
      query: queryRequestParam,
      options: { headers: withInitiator(params?.options).headers },
    },
    options: { ...options, select: selectAllAssets } as const,
  });

/**
 * The settings are not consulted here, so callers must decide themselves when to enable it.
 */
export function useAllAssetsEverOwned({ enabled }: { enabled: boolean }) {
  const { data: assets, isLoading } = useQuery(
    createAllAssetsEverOwnedQueryOptions({ options: { enabled } }),
  );
  return { assets, isLoading };
}
