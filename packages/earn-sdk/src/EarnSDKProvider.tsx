import { useRequiredContext } from '@frontend/hooks';
import {
  accountIibanSelector,
  accountLoadsSelector,
  loadAccountSettings,
} from '@frontend/monorepo-user-account-legacy';
import { createContext, type ReactNode } from 'react';
import { useDispatch, useSelector } from 'react-redux';

interface EarnSettings {
  isAuthenticated: boolean;
  /** The currency in which the customer reads values. */
  displayCurrency: string;
}

const EarnContext = createContext<EarnSettings | undefined>(undefined);

export const EarnSDKProvider = ({
  isAuthenticated,
  displayCurrency,
  children,
}: EarnSettings & { children: ReactNode }) => (
  <EarnContext value={{ isAuthenticated, displayCurrency }}>{children}</EarnContext>
);

function useEarnSettings(): EarnSettings {
  return useRequiredContext(EarnContext, 'An earn hook needs an EarnSDKProvider above it');
}

export const useIsAuthenticated = () => useEarnSettings().isAuthenticated;
export const useDisplayCurrency = () => useEarnSettings().displayCurrency;

/** The given account, else the customer's own; null while that is not known. */
export function useAccountId(accountId?: string | null): string | null {
  const ownAccountId = useSelector(accountIibanSelector);
  return accountId ?? ownAccountId ?? null;
}

/** Nothing is asked for before it is known whose it is: where that can't be learnt, this has failed. */
export function useFailureOfAccount<Query extends { error: unknown; refetch: () => unknown }>(
  query: Query,
): Query {
  const dispatch = useDispatch();
  const isUnknown = useAccountId() === null;
  const { settings } = useSelector(accountLoadsSelector);
  if (!isUnknown || settings !== 'failed') return query;
  const error = new Error('The account is not known');
  return { ...query, isError: true, error, refetch: async () => dispatch(loadAccountSettings()) };
}
