/*
 * Maps route names to the components that draw them. The rows navigate by these keys, such as
 * `ConfirmCancelOrderPanel`, so a renamed key has to change in their `navigate` calls as well.
 */
import { ConfirmCancelOrderPanelView } from './cancel/ConfirmCancelOrderPanelView';
import { ActionDetailsScreen } from './details/ActionDetailsScreen';
import { QueuedEquityOrderDetailsScreen } from './details/QueuedEquityOrderDetailsScreen';
import { ScheduledOrdersScreen } from './list/ScheduledOrdersScreen';
import { ScheduledLimitsReachedView } from './ScheduledLimitsReachedView';

export const screens = {
  ScheduledOrders: ScheduledOrdersScreen,
  ActionDetails: ActionDetailsScreen,
  QueuedEquityOrderDetails: QueuedEquityOrderDetailsScreen,
  ConfirmCancelOrderPanel: ConfirmCancelOrderPanelView,
  ScheduledLimitsReached: ScheduledLimitsReachedView,
};
