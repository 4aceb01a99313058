/*
 * Registers the screens and sheets for orders, each typed by the params that it takes, along with
 * the feature's flags. The screens come through a dynamic import, so that declaring the routes
 * does not load their code.
 */
import type { SanitizedScheduledAction } from '@frontend/cts-core';
import { defineFeature, screen, sheet } from '../../../base/registry';
import { flags } from './flags';
import type { ConfirmCancelParams, QueuedEquityOrderParams, ScheduledOrdersParams } from './params';

export const routes = {
  root: {
    ScheduledOrders: screen<ScheduledOrdersParams | undefined>({ address: '/orders' }),
    ActionDetails: screen<{ action: SanitizedScheduledAction }>(),
    QueuedEquityOrderDetails: screen<QueuedEquityOrderParams>(),
    ConfirmCancelOrderPanel: sheet<ConfirmCancelParams>(),
    ScheduledLimitsReached: sheet(),
  },
};

export const feature = defineFeature({ routes, screens: () => import('./screens'), flags });
