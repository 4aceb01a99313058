import { userHashSelector } from '@frontend/monorepo-user-account-legacy';
import { useEffect, useRef } from 'react';
import { useSelector } from 'react-redux';
import { useIsSettledOnHomeTabs } from './useIsSettledOnHomeTabs';

/** Runs `check` on the tabs after a launch or a sign-in, and again until it says that it is done. */
export function useOncePerCustomer(check: () => boolean): void {
  const customer = useSelector(userHashSelector);
  const isSettled = useIsSettledOnHomeTabs();
  const checkedCustomer = useRef<string>(undefined);
  useEffect(() => {
    if (!customer) checkedCustomer.current = undefined;
    if (!isSettled || !customer || customer === checkedCustomer.current) return;
    if (check()) checkedCustomer.current = customer;
  }, [isSettled, customer, check]);
}
