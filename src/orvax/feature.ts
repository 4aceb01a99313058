/*
 * Registers the chat's route, its `orvax` link, its flags and the forgetConversations$ effect, and
 * leaves its screens to a dynamic import.
 */
import { defineFeature, screen } from '../registry';
import { flags } from './flags';
import { forgetConversations$ } from './runtime/sessionStorage';

export const routes = {
  root: {
    /** Sends the `message` when there is one. */
    Orvax: screen<{ message?: string } | undefined>({ address: '/orvax' }),
  },
};

export const feature = defineFeature({
  routes,
  screens: () => import('./screens'),
  links: { orvax: { route: 'Orvax' } },
  flags,
  effects: { orvaxEffects: [forgetConversations$] },
});
