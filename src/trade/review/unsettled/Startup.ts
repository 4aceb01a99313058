import { userHashSelector } from '@frontend/monorepo-user-account-legacy';
import { useEffect, useRef } from 'react';
import { useSelector } from 'react-redux';
import { useIsSettledOnHomeTabs } from '../../../home/startup/useIsSettledOnHomeTabs';
import { openOverTabs } from '../../../navigation';
import { findUnsettledOrder } from './unsettledOrders';

/** Tells a customer, once after a launch or a sign-in, of an order that was not seen to end. */
export function Startup() {
  const customer = useSelector(userHashSelector);
  const isSettled = useIsSettledOnHomeTabs();
  const checkedCustomer = useRef<string>(undefined);

  useEffect(() => {
    if (!customer) checkedCustomer.current = undefined;
    if (!isSettled || !customer || customer === checkedCustomer.current) return;
    const kind = findUnsettledOrder();
    if (!kind || openOverTabs('UnsettledOrderSheet', { kind })) checkedCustomer.current = customer;
  }, [isSettled, customer]);
  return null;
}
