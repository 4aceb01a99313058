import type { PaymentMethods } from '@frontend/cts-core';
import { chooseDefaultMethod, currencyOf } from '../../../trading/trade';

import type { ToolArgs } from '../tools/schemas';
import type { OrvaxActionResult } from '../tools/types';

/** What the agent may know of a trade's payment: its kind and its limit, but no account. */
export function describeTradeInfo(
  { data: methods, isError }: { data: PaymentMethods | undefined; isError: boolean },
  { side, asset, requestedFields }: ToolArgs<'request_trade_info'>,
): OrvaxActionResult {
  const method =
    methods &&
    (side === 'sell'
      ? methods.balance.get(asset)
      : chooseDefaultMethod(methods, { buying: asset }));
  // What couldn't be loaded may hold one, and the agent would send the customer for money.
  if (!method && isError) return { outcome: 'failed', detail: 'payment_methods_not_loaded' };
  if (!method) return { outcome: 'unavailable', detail: 'no_payment_method' };
  const currency = currencyOf(method);
  const maximum = method.type === 'balance' ? method.balance : method.max;
  const known = Object.entries({
    paymentMethod: { type: method.type, asset: currency },
    paymentLimits: { asset: currency, maximum },
  });
  const asked = known.filter(([field]) => requestedFields.includes(field));
  return { outcome: 'completed', detail: JSON.stringify(Object.fromEntries(asked)) };
}
