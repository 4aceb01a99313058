import { openOverTabs, useOncePerCustomer } from '../../../../base/navigation';

import { findUnsettledOrder } from './unsettledOrders';

function tellOfUnsettledOrder() {
  const kind = findUnsettledOrder();
  return !kind || openOverTabs('UnsettledOrderSheet', { kind });
}

/** Tells a customer, once after a launch or a sign-in, of an order that was not seen to end. */
export function Startup() {
  useOncePerCustomer(tellOfUnsettledOrder);
  return null;
}
