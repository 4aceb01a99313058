/*
 * Registers the beta sheet and the socket log as root routes, with their screens loaded through a
 * dynamic import.
 */
import { getBooleanFlag } from '@frontend/monorepo-feature-flags-legacy';
import { defineFeature, screen, sheet } from '../registry';
import { flags } from './flags';

export const routes = {
  root: {
    BetaTestingBottomSheet: sheet({ access: 'everybody' }),
    WebSocketDebug: screen({
      access: 'everybody',
      // A function, so the flag is read when the route is asked for and not when this module
      // loads.
      when: () => getBooleanFlag('enableWebSocketDebugScreen'),
    }),
  },
};

export const feature = defineFeature({ routes, screens: () => import('./screens'), flags });
