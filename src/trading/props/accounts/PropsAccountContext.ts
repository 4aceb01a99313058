import { useRequiredContext } from '@frontend/hooks';
import type { PropHolding } from '@frontend/props-trading';
import type { PropAccount } from '@frontend/zweb-internal-handlers';
import { createContext } from 'react';

interface TradedAccount {
  account: PropAccount;
  /** Missing until they are loaded. */
  holdings: readonly PropHolding[] | undefined;
}

/** The account whose screen is open, for the rows of its list. */
export const PropsAccountContext = createContext<TradedAccount | undefined>(undefined);

export const usePropsAccount = () =>
  useRequiredContext(PropsAccountContext, 'No prop account is open');
