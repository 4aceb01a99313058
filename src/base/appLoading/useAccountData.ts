import type { QueryLike } from '@frontend/design-system-ui-kit-mobile';
import {
  type AccountPart,
  accountLoadsSelector,
  accountPreferencesSelector,
  accountProfileSelector,
  accountSettingsSelector,
  type StateWithUserAccount,
} from '@frontend/monorepo-user-account-legacy';
import { useDispatch, useSelector } from 'react-redux';
import { loadAccountData } from './appLoadingSlice';

const PARTS: Record<AccountPart, (state: StateWithUserAccount) => unknown> = {
  settings: accountSettingsSelector,
  preferences: accountPreferencesSelector,
  profile: accountProfileSelector,
};

/**
 * Whether a part of the account is in the store, as a query: for whatever can't do without it, its
 * wait and its failure. The store itself goes on asking.
 */
export function useAccountData(part: AccountPart): QueryLike<true> {
  const dispatch = useDispatch();
  const load = useSelector(accountLoadsSelector)[part];
  const isKnown = useSelector(PARTS[part]) !== undefined;
  return {
    // What was loaded earlier is worth more than the news that it can't be loaded anew.
    data: load === 'loaded' || (load === 'failed' && isKnown) || undefined,
    isError: load === 'failed' && !isKnown,
    refetch: () => dispatch(loadAccountData(true)),
  };
}
