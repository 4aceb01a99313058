import { isAuthenticatedSelector } from '@frontend/monorepo-auth-native-legacy';
import { useEffect, useState } from 'react';
import { useSelector } from 'react-redux';
import { openOverTabs, useIsSettledOnHomeTabs } from '../../base/navigation';

import { isInMarginCall } from './loanHealth';
import { useActiveLoans } from './useActiveLoans';

/** Warns a customer whose loan is in margin call, once in each launch. */
export function useMarginCallStartupTrigger(): void {
  const isAuthenticated = useSelector(isAuthenticatedSelector);
  const [hasWarned, setHasWarned] = useState(false);
  // The next one to sign in has loans of their own.
  if (hasWarned && !isAuthenticated) setHasWarned(false);
  const enabled = useIsSettledOnHomeTabs() && !hasWarned;
  const { summary } = useActiveLoans({ enabled });
  const isDue = enabled && isInMarginCall(summary?.margin_summary?.margin_level);

  useEffect(() => {
    if (isDue && openOverTabs('MarginCallSheet', undefined)) setHasWarned(true);
  }, [isDue]);
}
