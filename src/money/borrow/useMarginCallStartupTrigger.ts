import { userHashSelector } from '@frontend/monorepo-user-account-legacy';
import { useEffect, useState } from 'react';
import { useSelector } from 'react-redux';
import { openOverTabs, useIsSettledOnHomeTabs } from '../../base/navigation';

import { isInMarginCall } from './loanHealth';
import { useActiveLoans } from './useActiveLoans';

/** Warns a customer whose loan is in margin call, once in each launch. */
export function useMarginCallStartupTrigger(): void {
  const customer = useSelector(userHashSelector);
  const [warnedCustomer, setWarnedCustomer] = useState<string>();
  const enabled = useIsSettledOnHomeTabs() && customer !== undefined && customer !== warnedCustomer;
  const { summary } = useActiveLoans({ enabled });
  const isDue = enabled && isInMarginCall(summary?.margin_summary?.margin_level);

  useEffect(() => {
    if (isDue && openOverTabs('MarginCallSheet', undefined)) setWarnedCustomer(customer);
  }, [isDue, customer]);
}
