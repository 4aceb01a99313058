import type { QueryLike } from '@frontend/design-system-ui-kit-mobile';
import {
  accountPreferencesLoadedSelector,
  accountProfileLoadedSelector,
  accountSettingsLoadedSelector,
} from '@frontend/monorepo-user-account-legacy';
import { useDispatch, useSelector } from 'react-redux';
import { accountDataRetryCountSelector, loadAccountData } from './appLoadingSlice';

const IS_LOADED = {
  settings: accountSettingsLoadedSelector,
  preferences: accountPreferencesLoadedSelector,
  profile: accountProfileLoadedSelector,
};

/**
 * Whether a part of the account is in the store, as a query: for whatever can't do without it, its
 * wait and its failure. The store itself goes on asking.
 */
export function useAccountData(part: keyof typeof IS_LOADED): QueryLike<true> {
  const dispatch = useDispatch();
  const isLoaded = useSelector(IS_LOADED[part]);
  const hasTried = useSelector(accountDataRetryCountSelector) > 0;
  return {
    data: isLoaded || undefined,
    isError: !isLoaded && hasTried,
    refetch: () => dispatch(loadAccountData(true)),
  };
}
