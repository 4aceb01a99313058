import { openOverTabs, useOncePerCustomer } from '../../../base/navigation';

import { unsettledDexOrder } from './unsettledDexOrder';

const tellOfUnsettledOrder = () =>
  unsettledDexOrder.get() === null || openOverTabs('UnsettledDexOrderSheet', undefined);

/** Tells a customer, once after a launch or a sign-in, of an order that was not seen to end. */
export function Startup() {
  useOncePerCustomer(tellOfUnsettledOrder);
  return null;
}
