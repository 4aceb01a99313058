/*
 * Declares the routes of this step with the parameters that each takes, and registers them
 * together with its flags.
 */
import { defineFeature, screen, sheet, sheets } from '../../../base/registry';
import type { ReviewRouteParams } from '../review/params';
import type { DefineRouteParams } from '../router/params';
import { flags } from './flags';
import type { RecurringIntervalPanelParams } from './schedule/params';

export const routes = {
  root: sheets('HoldexInfoPanel', 'TraditionalStocksInfoPanel'),
  Trade: {
    Define: screen<DefineRouteParams>(),
    PatternDayTraderWarningSheet: sheet<{ onAcknowledgeRouteParams: ReviewRouteParams }>(),
    RecurringIntervalPanel: sheet<RecurringIntervalPanelParams>(),
  },
};

/**
 * The screens are passed as a function, so their module is not loaded until that function is
 * called.
 */
export const feature = defineFeature({ routes, screens: () => import('./screens'), flags });
