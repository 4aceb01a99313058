import type { QueryLike } from '@frontend/design-system-ui-kit-mobile';
import { type AccountPart, accountLoadsSelector } from '@frontend/monorepo-user-account-legacy';
import { useDispatch, useSelector } from 'react-redux';
import { loadAccountData } from './appLoadingSlice';

/**
 * Whether a part of the account is in the store, as a query: for whatever can't do without it, its
 * wait and its failure. The store itself goes on asking.
 */
export function useAccountData(part: AccountPart): QueryLike<true> {
  const dispatch = useDispatch();
  const load = useSelector(accountLoadsSelector)[part];
  return {
    data: load === 'loaded' || undefined,
    isError: load === 'failed',
    refetch: () => dispatch(loadAccountData(true)),
  };
}
