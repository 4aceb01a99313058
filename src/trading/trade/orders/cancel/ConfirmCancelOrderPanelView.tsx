/*
 * Picks the question to ask before an order is cancelled, judging by the shape of the route's
 * params. Stock orders and pre-orders are known by a key of their own; the rest carry an `action`,
 * whose kind decides.
 */
import {
  isSanitizedCustomAction,
  isSanitizedQueuedOrderAction,
  isSanitizedRecurringAction,
} from '@frontend/cts-core';
import { BottomSheet } from '@frontend/design-system-ui-kit-mobile';
import { useRouteParams } from '../../../../base/navigation';
import {
  ConfirmCancelCustomOrder,
  ConfirmCancelIpoPreOrder,
  ConfirmCancelQueuedEquityOrder,
  ConfirmCancelQueuedOrder,
  ConfirmCancelRecurringOrder,
} from './cancelBodies';

export function ConfirmCancelOrderPanelView() {
  const params = useRouteParams<'ConfirmCancelOrderPanel'>();
  // These two checks must come first, since their params have no `action` to examine below.
  if ('queuedEquityOrder' in params) return <ConfirmCancelQueuedEquityOrder {...params} />;
  if ('ipoId' in params) return <ConfirmCancelIpoPreOrder {...params} />;
  if (isSanitizedRecurringAction(params.action)) return <ConfirmCancelRecurringOrder {...params} />;
  if (isSanitizedCustomAction(params.action)) return <ConfirmCancelCustomOrder {...params} />;
  if (isSanitizedQueuedOrderAction(params.action)) return <ConfirmCancelQueuedOrder {...params} />;
  // An action of another kind gets an empty sheet, with nothing to confirm.
  return <BottomSheet isScreensPanel>{null}</BottomSheet>;
}
