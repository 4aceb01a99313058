import { zendeskMessagingEffects } from '@frontend/support-center-mobile';
import { defineFeature, modal } from '../registry';
import { flags } from './flags';

export const routes = { root: { RestrictedAccountLocked: modal() } };

export const feature = defineFeature({
  routes,
  screens: () => import('./screens'),
  flags,
  effects: { zendeskMessagingEffects },
});
